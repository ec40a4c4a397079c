import { type BookmarkType } from '@zelto/wire/bookmarks'

const ARTICLE = { bookmarkType: 'sanity_article', contentType: 'article', name: 'Article' } as const
const RECIPE = { bookmarkType: 'sanity_recipe', contentType: 'recipe', name: 'Recipe' } as const
const POST = { bookmarkType: 'community_post', contentType: 'communityPost', name: 'Community Post' } as const
/** Whatever isn't in one of the other rows. */
const FOOD = { bookmarkType: 'food', contentType: 'food', name: 'Food' } as const

const ROWS = [ARTICLE, RECIPE, POST]

const ofBookmark = (type: string) => ROWS.find(({ bookmarkType }) => bookmarkType === type) ?? FOOD

export const contentTypeToBookmarkType = (type: string): BookmarkType =>
  (ROWS.find(({ contentType }) => contentType === type) ?? FOOD).bookmarkType

export const bookmarkTypeToContentType = (type: string) => ofBookmark(type).contentType

export const bookmarkTypeToContentName = (type: string) => ofBookmark(type).name
