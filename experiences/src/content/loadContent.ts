import { type RestClient } from '@zelto/components/context/clients'
import { formatResponse } from '@zelto/utils/keyCase'
import { withoutNulls } from '@zelto/utils/values'
import { type ArticleContent, type RecipeContent } from '@zelto/wire/content'
import { type FoodItem, type RecipeItem } from '@zelto/wire/foods'
import { convertEdamamItemToContent } from './convertEdamamItemToContent'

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
  data: FoodItem
}

export type Content = ArticleContent | RecipeContent | FoodContent

/** With the name that the person already knows, if there is one. */
export const withName = <Item extends FoodItem | RecipeItem>(item: Item, name?: string): Item =>
  name ? { ...item, baseFoodData: { ...item.baseFoodData, name } } : item

/** Fails for whatever can't be shown. */
export const loadContent = async (client: RestClient, identifiers: ContentIdentifiers): Promise<Content> => {
  const [identifier, key] = QUERY_KEYS.find(([name]) => identifiers[name]) ?? []
  const query = identifier ? `?${key}=${encodeURIComponent(identifiers[identifier]!)}` : ''
  // The editors' system sends null for what they left empty.
  const answer = withoutNulls(await client.get(`/api/v1/content${query}`))
  const { title } = identifiers
  if (identifier === 'foodId') {
    const data = formatResponse<FoodItem>(answer)
    if (!data.baseFoodData || !data.nutritionalInformation) throw new Error('The food is incomplete')
    return { _type: 'food', data: withName(data, title) }
  }
  if (identifier === 'recipeId')
    return convertEdamamItemToContent(withName(formatResponse<RecipeItem>(answer), title))
  const content = formatResponse<ArticleContent | RecipeContent>(answer)
  const isWhole =
    content._type === 'article' ? !!content.body : content._type === 'recipe' && !!content.nutritionFacts
  if (!isWhole) throw new Error('The content can not be shown')
  return content
}
