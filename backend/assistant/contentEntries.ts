import type { AssistantResult } from '@zelto/wire/assistant'
import type { RecipeItem } from '@zelto/wire/foods'
import { timeOf } from '../content/collections'
import { inGrams, makeFoods } from '../content/foods'
import { contentIn, contentInAllLanguages, type ContentItem, textsInAllLanguages } from '../content/library'
import type { Locale } from '../content/Locale'
import { makeOutsideRecipes } from '../content/outsideRecipes'
import type { SearchEntry } from './SearchEntry'

/** Converts a recipe of the programme to the form of recipes from other websites. The amounts are those of one serving. */
const toRecipeItem = ({ id, title, picture, recipe }: ContentItem): RecipeItem => {
  const { servingSize, carbohydrates, protein, fat, calories, totalTime, servings } = recipe!
  const { amount, unit } = servingSize
  return {
    baseFoodData: { id, name: title, picture },
    nutritionalInformation: {
      carbohydrate: inGrams(carbohydrates),
      protein: inGrams(protein),
      fat: inGrams(fat),
      calories,
      servingSize: { amount, unit: { label: unit?.label, abbreviation: unit?.abbreviation } },
    },
    recipeData: { totalTime, servings },
  }
}

const toResult = (item: ContentItem): AssistantResult => {
  if (item.recipe) return { type: 'recipe', subType: 'sanity-recipe', recipeContentItem: toRecipeItem(item) }
  const { amount, unit } = timeOf(item)
  return {
    type: 'article',
    articleContentItem: {
      id: item.id,
      title: item.title,
      slug: item.slug,
      previewText: item.preview,
      totalReadingTime: { amount, unit: { label: unit.label, abbreviation: unit.abbreviation } },
      imageUrl: item.picture,
    },
  }
}

/** The articles and recipes of the programme in the person's language. A word in the other language finds them, too. */
export const contentEntries = (locale: Locale): SearchEntry[] => {
  const translations = contentInAllLanguages(locale)
  return contentIn(locale).map(item => ({
    texts: textsInAllLanguages(item, translations),
    result: toResult(item),
  }))
}

/** The recipes of other websites. */
export const outsideRecipeEntries = (locale: Locale): SearchEntry[] =>
  makeOutsideRecipes(locale).map(recipe => ({
    texts: [recipe.baseFoodData.name],
    result: { type: 'recipe', subType: 'outside-recipe', recipeContentItem: recipe },
  }))

export const foodEntries = (locale: Locale): SearchEntry[] =>
  makeFoods(locale).map(({ kind, item }) => ({
    texts: [item.baseFoodData.name, item.brandData?.brandName ?? ''],
    result: { type: 'food', foodContentItem: { [kind]: item } },
  }))
