import { trackClickedBookmarkCard, trackViewBookmarksPage } from '@zelto/components/bookmarks/bookmarkEvents'
import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { Callout } from '@zelto/components/notices/Callout'
import { EmptyContentFallback } from '@zelto/components/notices/EmptyContentFallback'
import { Spinner } from '@zelto/components/progress/Spinner'
import { BookmarkIcon } from '@zelto/icons/svgIconsIndex'
import { useAppeared } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { getAllBookmarks } from '@zelto/utils/bookmarks'
import { useContext, useEffect, useState } from 'react'
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native'
import { type OpenContent } from './ContentItem'
import { ContentList } from './ContentList'
import { itemOfBookmark } from './itemOfBookmark'
import { ListCard } from './ListCard'
import { readItems } from './readItems'

const styles = StyleSheet.create({
  page: { flex: 1 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  empty: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  notice: { margin: 20 },
})

interface Props {
  screenName: string
  handleOpenContent: OpenContent
  isCompact?: boolean
}

/** All that somebody has bookmarked. */
export const BookmarksPage = ({ screenName, handleOpenContent, isCompact = false }: Props) => {
  const { gqlClient, analyticsClient } = useContext(ZeltoContextComponents)
  useEffect(() => {
    if (analyticsClient) trackViewBookmarksPage({ analyticsClient, screenName })
  }, [analyticsClient, gqlClient, screenName])
  const { data, isLoading, hasFailed, tryAgain } = useLoad(
    async () => readItems(await getAllBookmarks(gqlClient!), itemOfBookmark),
    gqlClient,
  )
  // Something may have been bookmarked elsewhere meanwhile.
  useAppeared(() => {
    if (!isLoading) tryAgain()
  })
  const [isPulled, setPulled] = useState(false)
  if (isPulled && !isLoading) setPulled(false)

  if (!data && isLoading)
    return (
      <View style={styles.center}>
        <Spinner size="large" />
      </View>
    )
  const refreshControl = (
    <RefreshControl
      refreshing={isPulled}
      onRefresh={() => {
        setPulled(true)
        tryAgain()
      }}
    />
  )
  const notice = hasFailed && (
    <Callout
      title={messages.contentFetchErrorMessage}
      primaryActionProps={{ labelMessage: messages.tryAgain, onPress: tryAgain }}
      style={styles.notice}
    />
  )
  if (!data?.length)
    return (
      <ScrollView refreshControl={refreshControl} style={styles.page} contentContainerStyle={styles.empty}>
        {notice || (
          <EmptyContentFallback
            image={
              <BookmarkIcon color="#AA3630" secondColor="#FDD7DC" width={32} height={64} strokeWidth={1} />
            }
            mainText={messages.noBookmarks}
            subText={messages.bookmarksWillBeHere}
          />
        )}
      </ScrollView>
    )
  return (
    <ContentList
      items={data}
      renderCard={(item, index) => (
        <ListCard
          item={item}
          index={index}
          isCompact={isCompact}
          analyticsClient={analyticsClient}
          onOpenContent={(...content) => {
            if (analyticsClient)
              trackClickedBookmarkCard({ analyticsClient, screenName, contentType: item.type })
            handleOpenContent(...content)
          }}
        />
      )}
      ListHeaderComponent={notice || null}
      refreshControl={refreshControl}
    />
  )
}
