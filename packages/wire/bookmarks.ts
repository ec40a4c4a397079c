export type BookmarkType = 'sanity_article' | 'sanity_recipe' | 'community_post' | 'food'

export interface Bookmark {
  bookmarkId: number
  /** Only in the list of all bookmarks. */
  zeltoId?: string
  createdOnUtc: string | null
  contentType: BookmarkType
  contentId: string
  title: string
  description: string | null
}

/** Query GetAllBookmarks */
export interface AllBookmarksData {
  bookmarks: { bookmarks: Bookmark[] } | null
}

/** Query GetBookmarkByContentTypeAndContentId */
export interface BookmarkData {
  bookmark: Bookmark | null
}

/** Mutation CreateBookmark */
export interface CreateBookmarkData {
  createBookmark: { bookmark: Bookmark | null } | null
}

/** Mutation DeleteBookmarks */
export interface DeleteBookmarksData {
  deleteBookmarks: { deletedBookmarkIds: number[] } | null
}
