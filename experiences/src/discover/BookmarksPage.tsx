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
import { itemFromBookmark } from './itemFromBookmark'
import { ListCard } from './ListCard'
import { readItems } from './readItems'

const styles = StyleSheet.create({
  page: { flex: 1 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  empty: { flexGrow: 1, justifyContent: 'center', padding: 20 },
  notice: { margin: 20 },
})

interface Props {
  /** The name of the surrounding screen in analytics events. */
  screenName: string
  handleOpenContent: OpenContent
  isCompact?: boolean
}

/** The person's bookmarks, which they can refresh by pulling the list down. */
export const BookmarksPage = ({ screenName, handleOpenContent, isCompact = false }: Props) => {
  const { gqlClient, analyticsClient } = useContext(ZeltoContextComponents)
  // Another `gqlClient` loads the list below anew, which counts as another view.
  useEffect(() => {
    if (analyticsClient) trackViewBookmarksPage({ analyticsClient, screenName })
  }, [analyticsClient, gqlClient, screenName])

  const { data, isLoading, hasFailed, tryAgain } = useLoad(
    async () => readItems(await getAllBookmarks(gqlClient!), itemFromBookmark),
    gqlClient,
  )
  // Whether the person has started the last load by pulling the list down. Only such a load shows the spinner of the list.
  const [isPulled, setPulled] = useState(false)
  const reload = () => {
    setPulled(false)
    tryAgain()
  }
  const reloadByPulling = () => {
    setPulled(true)
    tryAgain()
  }
  // Since the last time, the person may have added or removed bookmarks on other screens.
  useAppeared(() => {
    if (!isLoading) reload()
  })

  if (!data && isLoading)
    return (
      <View style={styles.center}>
        <Spinner size="large" />
      </View>
    )

  const refreshControl = <RefreshControl refreshing={isPulled && isLoading} onRefresh={reloadByPulling} />
  const errorNotice = hasFailed && (
    <Callout
      title={messages.contentFetchErrorMessage}
      primaryActionProps={{ labelMessage: messages.tryAgain, onPress: reload }}
      // The page without bookmarks has a margin of its own.
      style={!!data?.length && styles.notice}
    />
  )
  if (!data?.length)
    return (
      <ScrollView refreshControl={refreshControl} style={styles.page} contentContainerStyle={styles.empty}>
        {errorNotice || (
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
      ListHeaderComponent={errorNotice || null}
      refreshControl={refreshControl}
    />
  )
}
