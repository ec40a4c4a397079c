// Turns foods and recipes that the assistant has found into the cards of its list. The texts are English in every language.
//
// A card has one line that says what it shows, and `brandName` is the text of that line: the brand of a food, or the time and
// the website of a recipe. Without a `brandName`, the card writes the line itself, from the type of the item.

import { getNutritionPerServing } from '@zelto/components/content/food/nutritionPerServing'
import { amountText, mapAmount } from '@zelto/utils/amounts'
import { compact } from '@zelto/utils/collections'
import { unitWord } from '@zelto/utils/unitWord'
import { hostFromUrl } from '@zelto/utils/urls'
import { type FoodItem, type FoodQuantity, type RecipeItem } from '@zelto/wire/foods'
import { type ContentItem } from '../discover/ContentItem'
import { cutText } from './cutText'

/** An item without an id gets a random one: the list needs an id for each of its cards. */
const idOf = (id: string | null) => id || `no-id-${Math.random()}`

/** "12 g", or "" for an unknown amount. */
const wholeGrams = (amount: number | undefined) => amountText(mapAmount(amount, Math.round), 'g')

/** Foods of a brand count as restaurant food, whatever `type` says. */
export const mapFood = (
  { baseFoodData, nutritionalInformation, brandData }: FoodItem,
  type: 'food' | 'restaurant',
): ContentItem => {
  const { weight, carbohydrates, protein } = getNutritionPerServing(nutritionalInformation)
  return {
    id: idOf(baseFoodData.id),
    type: brandData?.brandName ? 'restaurant' : type,
    title: baseFoodData.name,
    previewText: '',
    heroImage: baseFoodData.picture ?? '',
    timeToComplete: '',
    brandName: brandData?.brandName ?? '',
    // Without the weight of a serving, nothing is known about its carbs, and "0 g" would be wrong.
    ...(weight && {
      servingSize: wholeGrams(weight),
      carbs: wholeGrams(carbohydrates.amount),
      protein: wholeGrams(protein.amount),
    }),
  }
}

/** The programme's own recipes have the amounts for one serving. */
const nutritionOfOwnRecipe = ({ nutritionalInformation }: RecipeItem) => {
  const { servingSize, carbohydrate, protein } = nutritionalInformation ?? {}
  const servingUnit = unitWord(servingSize?.amount ?? 0, servingSize?.unit ?? {})
  return {
    servingSize: amountText(servingSize?.amount, cutText(servingUnit, { maxLength: 15, keptLength: 12 })),
    carbs: amountText(carbohydrate?.amount, carbohydrate?.unit?.abbreviation),
    protein: amountText(protein?.amount, protein?.unit?.abbreviation),
  }
}

/**
 * Recipes of other websites have the amounts for the whole recipe, also under `servingSize`. If the number of servings is
 * unknown, so are all amounts for one, and the card shows none.
 */
const nutritionOfOutsideRecipe = ({ nutritionalInformation, recipeData }: RecipeItem) => {
  const { servingSize, carbohydrate, protein } = nutritionalInformation ?? {}
  const servings = recipeData?.servings || undefined
  const gramsPerServing = (total: FoodQuantity | null | undefined) =>
    amountText(servings && mapAmount(total?.amount, amount => Math.round(amount / servings)), 'g')
  return {
    servingSize: gramsPerServing(servingSize),
    carbs: gramsPerServing(carbohydrate),
    protein: gramsPerServing(protein),
  }
}

/** Recipes of the programme have the type "recipe", those of other websites "thirdPartyRecipe". */
export const mapRecipe = (recipe: RecipeItem, type: 'recipe' | 'thirdPartyRecipe'): ContentItem => {
  const { baseFoodData, recipeData } = recipe
  const { totalTime, url, servingDescription } = recipeData ?? {}
  // "45 mins · kitchen.example"
  const timeAndWebsite = compact([totalTime && `${totalTime} mins`, hostFromUrl(url ?? '')]).join(' · ')
  const nutrition = type === 'recipe' ? nutritionOfOwnRecipe(recipe) : nutritionOfOutsideRecipe(recipe)
  return {
    id: idOf(baseFoodData.id),
    type,
    title: baseFoodData.name,
    previewText: '',
    heroImage: baseFoodData.picture ?? '',
    timeToComplete: '',
    brandName: timeAndWebsite || 'Recipe',
    ...nutrition,
    servingSize: servingDescription || nutrition.servingSize,
  }
}
