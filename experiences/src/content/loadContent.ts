import { type RestClient } from '@zelto/components/context/clients'
import { formatResponse } from '@zelto/utils/keyCase'
import { isEmpty } from '@zelto/utils/values'
import { type ArticleContent, type RecipeContent } from '@zelto/wire/content'
import { type FoodItem, type RecipeItem } from '@zelto/wire/foods'
import { convertEdamamItemToContent } from './convertEdamamItemToContent'
import { withoutGaps } from './withoutGaps'

/** Says which content to load. If there are several identifiers, the first one in the order of `QUERY_KEYS` is used. */
export interface ContentIdentifiers {
  contentId?: string | null
  contentSlug?: string | null
  wordpressId?: string | null
  wordpressSlug?: string | null
  foodId?: string | null
  recipeId?: string | null
  /** The name of a food or a recipe on the card that the person has pressed. It replaces the name in the response. */
  title?: string
}

/** Each identifier, and what the back end calls it. */
const QUERY_KEYS = [
  { name: 'contentId', queryKey: 'contentId' },
  { name: 'contentSlug', queryKey: 'sanitySlug' },
  { name: 'wordpressId', queryKey: 'wordpressId' },
  { name: 'wordpressSlug', queryKey: 'wordpressSlug' },
  { name: 'foodId', queryKey: 'foodId' },
  { name: 'recipeId', queryKey: 'recipeId' },
] as const

/** Picks the identifiers from the properties of a screen. */
export const pickIdentifiers = (props: ContentIdentifiers): ContentIdentifiers => ({
  ...Object.fromEntries(QUERY_KEYS.map(({ name }) => [name, props[name]])),
  title: props.title,
})

interface FoodContent {
  _type: 'food'
  foodId: string
  data: FoodItem
}

export type Content = ArticleContent | RecipeContent | FoodContent

/** Replaces the name of a food or a recipe, unless the new name is empty. */
export const withName = <Item extends FoodItem | RecipeItem>(item: Item, name?: string): Item =>
  name ? { ...item, baseFoodData: { ...item.baseFoodData, name } } : item

/** A food or a recipe of the nutrition-data service. Throws if there is nothing to show, or no name for it. */
const readItem = <Item extends FoodItem | RecipeItem>(response: Item, title?: string) => {
  const item = withName(response, title)
  if (isEmpty(response) || !item.baseFoodData) throw new Error('The food is incomplete')
  return item
}

/** An article or a recipe of the programme can be shown if it has one of these fields. */
const MAIN_FIELDS = ['title', 'name', 'body', 'ingredients', 'instructions']

/** Throws if the response is empty, or of a type that the app doesn't know. */
const readContent = (response: ArticleContent | RecipeContent) => {
  if (MAIN_FIELDS.some(field => field in response)) {
    if (response._type === 'article') return { ...response, body: response.body ?? [] }
    if (response._type === 'recipe') return { ...response, nutritionFacts: response.nutritionFacts ?? {} }
  }
  throw new Error('The content can not be shown')
}

/**
 * Loads an article, a recipe or a food. The promise rejects if the request fails, or if the response can't be shown. A request
 * without any identifier is sent as well, and the back end refuses it.
 */
export const loadContent = async (client: RestClient, identifiers: ContentIdentifiers): Promise<Content> => {
  const used = QUERY_KEYS.find(({ name }) => identifiers[name])
  const query = used ? `?${used.queryKey}=${encodeURIComponent(identifiers[used.name]!)}` : ''
  const response = withoutGaps(formatResponse(await client.get(`/api/v1/content${query}`)))

  if (used?.name === 'foodId')
    return {
      _type: 'food',
      foodId: identifiers.foodId!,
      data: readItem(response as FoodItem, identifiers.title),
    }
  if (used?.name === 'recipeId')
    return convertEdamamItemToContent(readItem(response as RecipeItem, identifiers.title))
  return readContent(response as ArticleContent | RecipeContent)
}
