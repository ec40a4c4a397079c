import { captureException } from '@zelto/platform/crashReporter'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { getBookmarkByContentTypeAndContentId } from '@zelto/utils/bookmarks'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { useContext } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { type AnalyticsClient } from '../context/clients'
import { ZeltoContextComponents } from '../context/ZeltoContext'
import { BookmarkToggle } from './BookmarkToggle'
import { contentTypeToBookmarkType } from './bookmarkTypes'
import { type BookmarkableContent } from './useBookmark'

interface Props extends BookmarkableContent {
  /** The fallback for websites whose `ZeltoContext` has no GraphQL client. Otherwise ignored. */
  newGqlClient?: GraphQLClient
  /** The fallback for websites whose `ZeltoContext` has no analytics client. Otherwise ignored. */
  newAnalyticsClient?: AnalyticsClient
  /** Called when a new bookmark was saved. */
  showBookmarkToast?: () => void
}

/**
 * A button that bookmarks an article, a recipe, a food or a post, and removes the bookmark again.
 *
 * The button first asks the server whether there is a bookmark. Until the answer arrives, and for good if the request fails, an
 * empty placeholder takes its place: without the answer, a press might add a second bookmark.
 */
export const BookmarkButton = ({
  newGqlClient: fallbackGqlClient,
  newAnalyticsClient: fallbackAnalyticsClient,
  showBookmarkToast,
  ...content
}: Props) => {
  const { contentType, contentId } = content
  const { gqlClient = fallbackGqlClient, analyticsClient = fallbackAnalyticsClient } =
    useContext(ZeltoContextComponents)

  const findBookmark = async () => {
    if (!gqlClient) return undefined
    try {
      const bookmarkType = contentTypeToBookmarkType(contentType)
      const bookmark = await getBookmarkByContentTypeAndContentId(gqlClient, bookmarkType, contentId)
      return { id: bookmark?.bookmarkId }
    } catch (error) {
      captureException(error)
      return undefined
    }
  }
  // A new key starts another search: for other content, and when the client becomes available. Until that ends, `found` is
  // undefined again.
  const searchKey = [contentType, contentId, !!gqlClient].join()
  const { data: found } = useLoad(findBookmark, searchKey)

  return (
    <View style={contentType !== 'communityPost' && placement(contentType)}>
      {found && gqlClient ? (
        <BookmarkToggle
          key={searchKey}
          content={content}
          initialBookmarkId={found.id}
          gqlClient={gqlClient}
          analyticsClient={analyticsClient}
          onBookmarkCreated={showBookmarkToast}
        />
      ) : (
        <View style={styles.placeholder} />
      )}
    </View>
  )
}

const placement = (contentType: Props['contentType']): ViewStyle => ({
  alignItems: contentType === 'article' ? 'flex-start' : 'center',
  marginBottom: contentType === 'recipe' ? 32 : 16,
})

const styles = StyleSheet.create({ placeholder: { height: 32 } })
