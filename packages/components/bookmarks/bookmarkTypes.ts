// Each kind of content that people can bookmark has three names: `bookmarkType` on the server, `contentType` in the
// properties of components, and `name` in the list of bookmarks.

import { type BookmarkType } from '@zelto/wire/bookmarks'

const ARTICLE = { bookmarkType: 'sanity_article', contentType: 'article', name: 'Article' } as const
const RECIPE = { bookmarkType: 'sanity_recipe', contentType: 'recipe', name: 'Recipe' } as const
const POST = { bookmarkType: 'community_post', contentType: 'communityPost', name: 'Community Post' } as const
/** The fallback for all other types, such as "grocery" and "restaurant". */
const FOOD = { bookmarkType: 'food', contentType: 'food', name: 'Food' } as const

const KINDS = [ARTICLE, RECIPE, POST]

const findByBookmarkType = (type: string) => KINDS.find(({ bookmarkType }) => bookmarkType === type) ?? FOOD

const findByContentType = (type: string) => KINDS.find(({ contentType }) => contentType === type) ?? FOOD

export const contentTypeToBookmarkType = (type: string): BookmarkType => findByContentType(type).bookmarkType

export const bookmarkTypeToContentType = (type: string) => findByBookmarkType(type).contentType

export const bookmarkTypeToContentName = (type: string) => findByBookmarkType(type).name
