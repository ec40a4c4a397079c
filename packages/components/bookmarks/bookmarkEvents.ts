import { type AnalyticsClient } from '../context/clients'

interface Given {
  analyticsClient: AnalyticsClient
  screenName: string
}

interface Content {
  contentId?: string
  contentType?: string
  bookmarkTitle?: string
}

const place = (screenName: string) => ({ screen_name: screenName, screen_path: screenName })

export const trackViewBookmarksPage = ({ analyticsClient, screenName }: Given) =>
  analyticsClient.logViewEvent('Bookmarks Page', place(screenName))

const clicked =
  <Facts extends Content>(element: string) =>
  ({ analyticsClient, screenName, ...facts }: Given & Facts) =>
    analyticsClient.logClickEvent(element, { ...place(screenName), ...facts })

export const trackClickedBookmarkCard = clicked<Content & { bookmarkId?: number }>('Bookmark Card')
export const trackClickedCreateBookmark = clicked<Content>('Create Bookmark')
export const trackClickedDeleteBookmark = clicked<Content & { bookmarkId?: number }>('Delete Bookmark')
