import { captureException } from '@zelto/platform/crashReporter'
import { rememberFocus } from '@zelto/platform/keyboardFocus'
import { createBookmark, deleteBookmarks } from '@zelto/utils/bookmarks'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { useEffect, useRef, useState } from 'react'
import { type AnalyticsClient } from '../context/clients'
import { trackClickedCreateBookmark, trackClickedDeleteBookmark } from './bookmarkEvents'
import { contentTypeToBookmarkType } from './bookmarkTypes'

export interface BookmarkableContent {
  contentType: 'article' | 'recipe' | 'food' | 'communityPost'
  contentId: string
  title: string
  description: string
}

export interface BookmarkOptions {
  /** The bookmark that the content has when the component mounts. Later values are ignored. */
  initialBookmarkId?: number
  gqlClient: GraphQLClient
  /** Without one no analytics events are logged. */
  analyticsClient?: AnalyticsClient
  /** Called when the server has saved a new bookmark. */
  onBookmarkCreated?: () => void
}

/**
 * The state of a bookmark button, and `toggleBookmark` for its press. The button shows the new state at once, and returns to
 * the old one if the request fails, without an error for the person. Disable the button while `isSubmitting`, since each call sends a request.
 *
 * Give the component a new `key` for other content, so that it starts with the bookmark of that.
 */
export const useBookmark = (
  { contentType, contentId, title, description }: BookmarkableContent,
  { initialBookmarkId, gqlClient, analyticsClient, onBookmarkCreated }: BookmarkOptions,
) => {
  const [bookmarkId, setBookmarkId] = useState(initialBookmarkId)
  const [isSubmitting, setIsSubmitting] = useState(false)

  const event = analyticsClient && {
    analyticsClient,
    screenName: contentType,
    contentId,
    contentType,
    bookmarkTitle: title,
  }

  /** Returns the new bookmark's id, or `undefined` if the server has created none. */
  const create = async () => {
    if (event) trackClickedCreateBookmark(event)
    const bookmarkType = contentTypeToBookmarkType(contentType)
    const bookmark = await createBookmark(gqlClient, bookmarkType, contentId, title, description)
    if (bookmark) onBookmarkCreated?.()
    return bookmark?.bookmarkId
  }

  /** Returns `undefined`, or the same id if the server has kept the bookmark. */
  const remove = async (id: number) => {
    if (event) trackClickedDeleteBookmark({ ...event, bookmarkId: id })
    const deletedIds = await deleteBookmarks(gqlClient, [id])
    return deletedIds.length > 0 ? undefined : id
  }

  // Browsers take the focus from a button that gets disabled, so we return it when the button is enabled again.
  const restoreFocus = useRef(noop)
  useEffect(() => {
    if (!isSubmitting) restoreFocus.current()
  }, [isSubmitting])

  const toggleBookmark = async () => {
    restoreFocus.current = rememberFocus()
    setIsSubmitting(true)
    try {
      setBookmarkId(bookmarkId === undefined ? await create() : await remove(bookmarkId))
    } catch (error) {
      captureException(error)
    }
    setIsSubmitting(false)
  }

  const hasBookmark = bookmarkId !== undefined
  // While a request is pending, the button shows the state that the request is to bring about.
  const isBookmarked = isSubmitting ? !hasBookmark : hasBookmark
  return { isBookmarked, isSubmitting, toggleBookmark }
}
