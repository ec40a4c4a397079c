import {
  bookmarkTypeToContentName,
  bookmarkTypeToContentType,
} from '@zelto/components/bookmarks/bookmarkTypes'
import { calculateTimeSinceDate } from '@zelto/utils/timeDistances'
import { type Bookmark } from '@zelto/wire/bookmarks'
import { type ContentItem } from './ContentItem'

/** Converts a bookmark into a card, which says what was saved and when. These texts are English in every language. */
export const itemFromBookmark = (bookmark: Bookmark): ContentItem => {
  const { contentId, contentType, createdOnUtc, title, description } = bookmark
  const name = bookmarkTypeToContentName(contentType)
  const age = calculateTimeSinceDate(createdOnUtc)
  return {
    id: contentId,
    type: bookmarkTypeToContentType(contentType),
    title,
    brandName: age ? `${name} · Saved ${age} ago` : name,
    previewText: description ?? '',
    heroImage: '',
    timeToComplete: '',
  }
}
