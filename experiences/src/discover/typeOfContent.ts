import { type ContentType } from '@zelto/wire/collections'
import { type ContentItem } from './ContentItem'

const ICONS: Record<ContentType, string> = {
  article: 'read',
  podcast: 'listen',
  video: 'watch',
  recipe: 'recipe',
  thirdPartyRecipe: 'recipe',
  grocery: 'grocery',
  food: 'food',
  restaurant: 'restaurant',
  communityPost: 'community',
  bookmark: 'bookmark',
  chatMessage: 'chatMessage',
}

/** The name of the icon on a card. */
export const getIcon = (type: ContentType): string | undefined => ICONS[type]

const NAMES: Partial<Record<ContentType, string>> = {
  food: 'Food',
  grocery: 'Food',
  recipe: 'Recipe',
  article: 'Article',
}

/** The line of a card that says what the content is, or how long it takes. English in every language. */
export const getTypeInfo = ({ brandName, timeToComplete, type }: ContentItem) => {
  if (brandName) return brandName
  if (timeToComplete) return type === 'article' ? `Article · ${timeToComplete}` : timeToComplete
  return NAMES[type] ?? ''
}
