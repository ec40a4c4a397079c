import { BookmarkIcon } from '@zelto/icons/handDrawn/controls'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { getBookmarkByContentTypeAndContentId } from '@zelto/utils/bookmarks'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { useContext } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Button } from '../buttons/Button'
import { type AnalyticsClient } from '../context/clients'
import { ZeltoContextComponents } from '../context/ZeltoContext'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'
import { contentTypeToBookmarkType } from './bookmarkTypes'
import { type BookmarkedContent, useBookmark } from './useBookmark'

const styles = StyleSheet.create({
  placeholder: { height: 32 },
  button: { paddingVertical: 4, paddingHorizontal: 16 },
  post: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 4, marginHorizontal: 10 },
  bold: { fontWeight: 'bold' },
})

interface Props extends BookmarkedContent {
  /** These two are used where the library's context has none. */
  newGqlClient?: GraphQLClient
  newAnalyticsClient?: AnalyticsClient
  showBookmarkToast?: () => void
}

type Bookmark = ReturnType<typeof useBookmark>

/** Stands in a row of buttons below a post. */
const PostButton = ({ isBookmarked, isSubmitting, toggle }: Bookmark) => {
  const theme = useTheme()
  const color = isBookmarked ? theme.buttonSecondaryBackgroundColor : theme.textBaseColor
  return (
    <PressTarget aria-pressed={isBookmarked} disabled={isSubmitting} onPress={toggle} style={styles.post}>
      <BookmarkIcon color={color} secondColor={isBookmarked ? color : 'none'} />
      <Base message={messages.bookmark} style={[styles.bold, { color }]} />
    </PressTarget>
  )
}

const ContentButton = ({ isBookmarked, isSubmitting, toggle }: Bookmark) => {
  const { buttonSecondaryBackgroundColor: color } = useTheme()
  return (
    <Button
      size="small"
      width="narrow"
      appearance="outline"
      intent="secondary"
      labelMessage={isBookmarked ? messages.bookmarked : messages.bookmark}
      iconBefore={
        <BookmarkIcon width={12} height={15} color={color} secondColor={isBookmarked ? color : 'none'} />
      }
      disabled={isSubmitting}
      onPress={toggle}
      style={styles.button}
    />
  )
}

interface LoadedProps extends Props {
  gqlClient: GraphQLClient
  savedId?: number
}

const LoadedButton = ({
  savedId,
  gqlClient,
  newAnalyticsClient,
  showBookmarkToast,
  ...content
}: LoadedProps) => {
  const { analyticsClient = newAnalyticsClient } = useContext(ZeltoContextComponents)
  const bookmark = useBookmark(content, { savedId, gqlClient, analyticsClient, onSaved: showBookmarkToast })
  return content.contentType === 'communityPost' ? (
    <PostButton {...bookmark} />
  ) : (
    <ContentButton {...bookmark} />
  )
}

/** Keeps a piece of content under the person's bookmarks. As long as it isn't known whether it is there, its room is empty. */
export const BookmarkButton = (props: Props) => {
  const { contentType, contentId, newGqlClient } = props
  const { gqlClient = newGqlClient } = useContext(ZeltoContextComponents)
  const subject = [contentType, contentId, !!gqlClient].join()
  const { data } = useLoad(async () => {
    if (!gqlClient) return false
    const type = contentTypeToBookmarkType(contentType)
    const search = getBookmarkByContentTypeAndContentId(gqlClient, type, contentId)
    return search.then(bookmark => ({ savedId: bookmark?.bookmarkId })).catch(captureException)
  }, subject)
  const place: ViewStyle = {
    alignItems: contentType === 'article' ? 'flex-start' : 'center',
    marginBottom: contentType === 'recipe' ? 32 : 16,
  }
  return (
    <View style={contentType !== 'communityPost' && place}>
      {data && gqlClient ? (
        <LoadedButton key={subject} {...props} gqlClient={gqlClient} savedId={data.savedId} />
      ) : (
        <View style={styles.placeholder} />
      )}
    </View>
  )
}
