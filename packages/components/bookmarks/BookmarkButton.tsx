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
  /** For websites whose `ZeltoContext` has no GraphQL client. */
  newGqlClient?: GraphQLClient
  /** For websites whose `ZeltoContext` has no analytics client. */
  newAnalyticsClient?: AnalyticsClient
  /** Called when a new bookmark was saved. */
  showBookmarkToast?: () => void
}

/**
 * A button that bookmarks an article, a recipe, a food or a post, and removes the bookmark again.
 *
 * The server says first whether there is a bookmark. Until then, and for good if that request fails, an empty placeholder takes
 * the button's place: a press couldn't tell whether to add a bookmark or to remove one.
 */
export const BookmarkButton = ({
  newGqlClient,
  newAnalyticsClient,
  showBookmarkToast,
  ...content
}: Props) => {
  const { contentType, contentId } = content
  const { gqlClient = newGqlClient, analyticsClient = newAnalyticsClient } =
    useContext(ZeltoContextComponents)

  const findBookmark = async () => {
    if (!gqlClient) return false
    try {
      const bookmarkType = contentTypeToBookmarkType(contentType)
      const bookmark = await getBookmarkByContentTypeAndContentId(gqlClient, bookmarkType, contentId)
      return { id: bookmark?.bookmarkId }
    } catch (error) {
      captureException(error)
      return false
    }
  }
  // Searches again for other content, and once there is a client.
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
