import type { ContentType } from '@zelto/wire/collections'
import type { ArticleContent, RecipeContent } from '@zelto/wire/content'
import type { PlanDefinitionName } from '@zelto/wire/patientUser'
import type { Language } from '../language'
import type { Article } from './Article'
import { awayFromHome } from './articles/awayFromHome'
import { beforeTreatment } from './articles/beforeTreatment'
import { careTeam } from './articles/careTeam'
import { firstSteps } from './articles/firstSteps'
import { guides } from './articles/guides'
import { meals } from './articles/meals'
import { readings } from './articles/readings'
import { wellbeing } from './articles/wellbeing'
import { type Locale, makeLocale, pictureUrl } from './Locale'
import { learnAboutZeltolife } from './longArticles/learnAboutZeltolife'
import { readAFoodLabel } from './longArticles/readAFoodLabel'
import { whatKetonesTellYou } from './longArticles/whatKetonesTellYou'
import { grams, minutes, type Recipe } from './Recipe'
import { makeRecipes } from './recipes'

/** An article or a recipe of the programme in one language, with what lists show of it. */
export interface ContentItem {
  /** The slug and the language: "five-quick-dinners-es". */
  id: string
  /** The same in all languages. A search by the slug finds the item in the reader's language. */
  slug: string
  /** Older names that links may still use instead of the slug. */
  otherNames: string[]
  language: Language
  type: ContentType
  title: string
  preview: string
  picture?: string
  minutes: number
  plans: PlanDefinitionName[]
  content: ArticleContent | RecipeContent
  recipe?: Recipe
}

const ARTICLES = [
  beforeTreatment,
  firstSteps,
  meals,
  awayFromHome,
  readings,
  wellbeing,
  careTeam,
  guides,
  learnAboutZeltolife,
  whatKetonesTellYou,
  readAFoodLabel,
]

const ALL_PLANS: PlanDefinitionName[] = [
  'reversal',
  'diabetes-management',
  'diabetes-management-non-clinical',
]

/** The fields that articles and recipes have in common. */
const toSharedFields = (locale: Locale, { slug, title, preview, picture }: Article | Recipe) => ({
  id: `${slug}-${locale.language}`,
  slug,
  language: locale.language,
  title,
  preview,
  picture: picture && pictureUrl(locale, picture),
})

const toArticleItem = (locale: Locale, article: Article): ContentItem => {
  const item = toSharedFields(locale, article)
  return {
    ...item,
    otherNames: article.otherNames ?? [],
    type: article.kind ?? 'article',
    minutes: article.minutes,
    plans: article.plans ?? ALL_PLANS,
    content: {
      _id: item.id,
      _type: 'article',
      title: item.title,
      previewText: item.preview,
      heroImage: { imageUrl: item.picture, altText: '', caption: '' },
      body: article.body,
    },
  }
}

const toRecipeItem = (locale: Locale, recipe: Recipe): ContentItem => {
  const item = toSharedFields(locale, recipe)
  return {
    ...item,
    otherNames: [],
    type: 'recipe',
    minutes: recipe.totalTime,
    plans: ALL_PLANS,
    recipe,
    content: {
      _id: item.id,
      _type: 'recipe',
      name: item.title,
      previewText: item.preview,
      heroImage: { imageUrl: item.picture, altText: '', caption: '' },
      prepTime: minutes(recipe.prepTime ?? 0),
      totalTime: minutes(recipe.totalTime),
      nutritionFacts: {
        servingSize: recipe.servingSize,
        servingCount: recipe.servings,
        calorieCount: recipe.calories,
        carbohydrates: grams(recipe.carbohydrates),
        fiber: grams(recipe.fiber ?? 0),
        protein: grams(recipe.protein),
        fat: grams(recipe.fat),
      },
      nutritionNotes: recipe.notes,
      ingredients: recipe.ingredients,
      instructions: recipe.instructions,
    },
  }
}

/** All articles and recipes of the programme in one language. */
export const contentIn = (locale: Locale): ContentItem[] => [
  ...ARTICLES.flatMap(make => make(locale)).map(article => toArticleItem(locale, article)),
  ...makeRecipes(locale).map(recipe => toRecipeItem(locale, recipe)),
]

/** All articles and recipes twice: in English and in Spanish. */
export const contentInAllLanguages = (locale: Locale) =>
  (['en', 'es'] as const).flatMap(language => contentIn(makeLocale(language, locale)))

/** Finds an item by its slug or another name, in the reader's language, or by its id in any language. */
export const findContent = (locale: Locale, name: string) =>
  contentIn(locale).find(({ slug, otherNames }) => slug === name || otherNames.includes(name)) ??
  contentInAllLanguages(locale).find(({ id }) => id === name)

/**
 * The texts in which a search looks for an item: its own first, then its translations. So a Spanish word also finds the English
 * item. `items` contains the items of all languages.
 */
export const textsInAllLanguages = (item: ContentItem, items: ContentItem[]) => [
  item.title,
  item.preview,
  ...items.filter(({ slug }) => slug === item.slug).flatMap(({ title, preview }) => [title, preview]),
]
