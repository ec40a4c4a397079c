import { captureException } from '@zelto/platform/crashReporter'
import { rememberFocus } from '@zelto/platform/keyboardFocus'
import { createBookmark, deleteBookmarks } from '@zelto/utils/bookmarks'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { useEffect, useRef, useState } from 'react'
import { type AnalyticsClient } from '../context/clients'
import { trackClickedCreateBookmark, trackClickedDeleteBookmark } from './bookmarkEvents'
import { contentTypeToBookmarkType } from './bookmarkTypes'

export interface BookmarkedContent {
  contentType: 'article' | 'recipe' | 'food' | 'communityPost'
  contentId: string
  title: string
  description: string
}

interface Options {
  /** The bookmark that there is already. */
  savedId?: number
  gqlClient: GraphQLClient
  analyticsClient?: AnalyticsClient
  onSaved?: () => void
}

/** Adds and removes the bookmark of a piece of content. Shows the change at once, and takes it back if it fails. */
export const useBookmark = (
  { contentType, contentId, title, description }: BookmarkedContent,
  { savedId, gqlClient, analyticsClient, onSaved }: Options,
) => {
  const [{ bookmarkId, isSubmitting }, setState] = useState({ bookmarkId: savedId, isSubmitting: false })
  const event = analyticsClient && {
    analyticsClient,
    screenName: contentType,
    contentId,
    contentType,
    bookmarkTitle: title,
  }

  const remove = async (id: number) => {
    if (event) trackClickedDeleteBookmark({ ...event, bookmarkId: id })
    const deletedIds = await deleteBookmarks(gqlClient, [id])
    return deletedIds.length ? undefined : id
  }
  const add = async () => {
    if (event) trackClickedCreateBookmark(event)
    const type = contentTypeToBookmarkType(contentType)
    const bookmark = await createBookmark(gqlClient, type, contentId, title, description)
    if (bookmark) onSaved?.()
    return bookmark?.bookmarkId
  }

  // A browser takes the focus from a button that can't be pressed.
  const returnFocus = useRef(noop)
  const toggle = async () => {
    returnFocus.current = rememberFocus()
    setState({ bookmarkId, isSubmitting: true })
    const change = bookmarkId === undefined ? add() : remove(bookmarkId)
    const newId = await change.catch(thrown => {
      captureException(thrown)
      return bookmarkId
    })
    setState({ bookmarkId: newId, isSubmitting: false })
  }
  useEffect(() => {
    if (!isSubmitting) returnFocus.current()
  }, [isSubmitting])

  const isSaved = bookmarkId !== undefined
  return { isBookmarked: isSubmitting ? !isSaved : isSaved, isSubmitting, toggle }
}
