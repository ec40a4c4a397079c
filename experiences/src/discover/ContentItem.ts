import { type ContentType } from '@zelto/wire/collections'

/** A piece of content in any list: of Discover, the search, the bookmarks and the assistant. */
export interface ContentItem {
  id: string
  type: ContentType
  title: string
  previewText: string
  /** The address of its picture, or "". */
  heroImage: string
  /** Such as "5 min", or "". */
  timeToComplete: string
  /** Stands in place of the kind and the time. */
  brandName?: string
  servingSize?: string
  carbs?: string
  protein?: string
  /** For a chat message: who got it. */
  subType?: 'toUser' | 'fromUser'
  coachName?: string
}

export interface ContentCollection {
  id: string
  name: string
  title: string
  description: string
  /** Without any twice. */
  contents: ContentItem[]
}

/** Opens a piece of content. Cards of carousels and collections give only its id. */
export type OpenContent = (id: string, type?: ContentType, title?: string) => void
