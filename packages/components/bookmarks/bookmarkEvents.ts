// What the analytics learn about the use of bookmarks.

import { type AnalyticsClient } from '../context/clients'

interface EventSource {
  analyticsClient: AnalyticsClient
  screenName: string
}

/**
 * `logClick` passes these on under the same names, so renaming a field also renames what the
 * analytics receive.
 */
interface ContentDetails {
  contentId?: string
  contentType?: string
  bookmarkTitle?: string
}

/**
 * The id is kept apart because a bookmark that is just being created has none yet.
 */
interface BookmarkDetails extends ContentDetails {
  bookmarkId?: number
}

const screenProperties = (screenName: string) => ({ screen_name: screenName, screen_path: screenName })

export const trackViewBookmarksPage = ({ analyticsClient, screenName }: EventSource) =>
  analyticsClient.logViewEvent('Bookmarks Page', screenProperties(screenName))

/**
 * Takes out the client and the screen's name, so that `details` holds what remains to be logged.
 */
const logClick = (
  element: string,
  { analyticsClient, screenName, ...details }: EventSource & BookmarkDetails,
) => analyticsClient.logClickEvent(element, { ...screenProperties(screenName), ...details })

export const trackClickedBookmarkCard = (event: EventSource & BookmarkDetails) =>
  logClick('Bookmark Card', event)
/**
 * `useBookmark` logs this, like the deletion, before it sends the request. The event therefore
 * counts presses, including those whose request fails.
 */
export const trackClickedCreateBookmark = (event: EventSource & ContentDetails) =>
  logClick('Create Bookmark', event)
export const trackClickedDeleteBookmark = (event: EventSource & BookmarkDetails) =>
  logClick('Delete Bookmark', event)
