import { type RestClient } from '@zelto/components/context/clients'
import { formatResponse } from '@zelto/utils/keyCase'
import { isEmpty } from '@zelto/utils/values'
import { type ArticleContent, type RecipeContent } from '@zelto/wire/content'
import { type FoodItem, type RecipeItem } from '@zelto/wire/foods'
import { convertEdamamItemToContent } from './convertEdamamItemToContent'
import { withoutGaps } from './withoutGaps'

/** The first that is given counts, in the order of `QUERY_KEYS`. */
export interface ContentIdentifiers {
  contentId?: string | null
  contentSlug?: string | null
  wordpressId?: string | null
  wordpressSlug?: string | null
  foodId?: string | null
  recipeId?: string | null
  /** The name of a food or a recipe as the person has already seen it. */
  title?: string
}

const QUERY_KEYS = [
  ['contentId', 'contentId'],
  ['contentSlug', 'sanitySlug'],
  ['wordpressId', 'wordpressId'],
  ['wordpressSlug', 'wordpressSlug'],
  ['foodId', 'foodId'],
  ['recipeId', 'recipeId'],
] as const

/** Only these of what a link or another screen hands over. */
export const identifiersOf = (props: ContentIdentifiers): ContentIdentifiers => ({
  ...Object.fromEntries(QUERY_KEYS.map(([name]) => [name, props[name]])),
  title: props.title,
})

interface FoodContent {
  _type: 'food'
  foodId: string
  data: FoodItem
}

export type Content = ArticleContent | RecipeContent | FoodContent

/** With the name that the person already knows, if there is one. */
export const withName = <Item extends FoodItem | RecipeItem>(item: Item, name?: string): Item =>
  name ? { ...item, baseFoodData: { ...item.baseFoodData, name } } : item

/** Those of which one is enough to show an article or a recipe. */
const PARTS = ['title', 'name', 'body', 'ingredients', 'instructions']

/** Fails for whatever can't be shown. What has gaps is shown without them. */
export const loadContent = async (client: RestClient, identifiers: ContentIdentifiers): Promise<Content> => {
  const [identifier, key] = QUERY_KEYS.find(([name]) => identifiers[name]) ?? []
  const query = identifier ? `?${key}=${encodeURIComponent(identifiers[identifier]!)}` : ''
  const answer = withoutGaps(formatResponse(await client.get(`/api/v1/content${query}`)))
  if (identifier === 'foodId' || identifier === 'recipeId') {
    const item = withName(answer as FoodItem | RecipeItem, identifiers.title)
    // Otherwise an empty answer would show the name that the person already knows, above empty rows.
    if (isEmpty(answer) || !item.baseFoodData) throw new Error('The food is incomplete')
    return identifier === 'foodId'
      ? { _type: 'food', foodId: identifiers.foodId!, data: item }
      : convertEdamamItemToContent(item as RecipeItem)
  }
  const content = answer as ArticleContent | RecipeContent
  if (PARTS.some(part => part in content)) {
    if (content._type === 'article') return { ...content, body: content.body ?? [] }
    if (content._type === 'recipe') return { ...content, nutritionFacts: content.nutritionFacts ?? {} }
  }
  throw new Error('The content can not be shown')
}
