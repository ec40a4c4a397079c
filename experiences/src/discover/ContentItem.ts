import { type ContentType } from '@zelto/wire/collections'

/** A card in the lists of Discover, the search, the bookmarks and the assistant. */
export interface ContentItem {
  id: string
  type: ContentType
  title: string
  previewText: string
  /** The address of the picture, or "". */
  heroImage: string
  /** How long it takes to read or watch, such as "5 min", or "". */
  timeToComplete: string
  /** The line that the card shows instead of the type and the time, such as the brand of a food. */
  brandName?: string
  servingSize?: string
  carbs?: string
  protein?: string
  /** For a chat message: whether the care team wrote it to the patient, or the patient to the care team. */
  subType?: 'toUser' | 'fromUser'
  coachName?: string
}

export interface ContentCollection {
  id: string
  name: string
  title: string
  description: string
  /** Each item has another id. */
  contents: ContentItem[]
}

/** Opens a piece of content. Cards in carousels and collections pass only the id. */
export type OpenContent = (id: string, type?: ContentType, title?: string) => void
