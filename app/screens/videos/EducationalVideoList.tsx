/*
 * Shows the videos page as a single scrolling list, with the current video and a heading as its
 * header. `useVideos` supplies the data and the states, and `LoadedPage` gets the loading state,
 * the error text and the retry. Marking a video as watched goes out as a store action, and the
 * result comes back through the same hook.
 */
import { LegendList } from '@legendapp/list/react-native'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { AppText } from '@zelto/theme/AppText'
import { Separator } from '@zelto/theme/Separator'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { RefreshControl, StyleSheet, View } from 'react-native'
import { completedWatchingVideo } from '../../actions/videos'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { useDispatch } from '../../store/hooks'
import { EducationalVideo } from './EducationalVideo'
import { EducationalVideoListHeader } from './EducationalVideoListHeader'
import { useVideos } from './useVideos'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { paddingBottom: Space[8] },
  row: { alignItems: 'center' },
  column: { paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  heading: { paddingVertical: Space[6] },
})

/** The video to watch now, and below it all videos. */
export const EducationalVideoList = () => {
  const dispatch = useDispatch()
  // `isLoading` replaces the whole page, while `isBusy` just reaches the button in the header. So
  // the list stays in place while a video is being marked as watched. `reload` does nothing while
  // videos are busy, so a pull during a load starts no second one.
  const { videos, current, isBusy, error, isLoading, reload } = useVideos()
  // Over a fast connection, the second press of a double press would already mark the next video as watched.
  const markAsWatched = useSinglePress((id: number) => void dispatch(completedWatchingVideo(id)))
  // Videos without an address are filtered out before the list counts them, because their tile
  // would be empty but its separator would still show. If the first of three videos has no
  // address, the second gets index 0 and therefore no separator above it. If the filter leaves
  // nothing, the text for an empty list appears, still below the header. The list isn't rendered
  // at all during an error, even if older videos are in the store. `refreshing` stays false, so
  // the pull indicator doesn't follow the progress of a reload.
  return (
    <View style={styles.page}>
      <LoadedPage isLoading={isLoading} hasFailed={!!error} errorMessage={error} tryAgain={reload}>
        {!error && !isLoading && (
          <LegendList
            {...scrollBehavior()}
            // People can scroll the list by keyboard.
            tabIndex={0}
            data={videos.filter(({ videoUrl }) => videoUrl)}
            keyExtractor={({ phaseContentSequenceId }) => String(phaseContentSequenceId)}
            renderItem={({ item, index }) => (
              <View style={styles.row}>
                <ScreenWidth>
                  {index > 0 && <Separator margin={Space[6]} inset={Sizes.GUTTER_SIZE_LARGE} />}
                  <EducationalVideo {...item} containerStyle={styles.column} />
                </ScreenWidth>
              </View>
            )}
            estimatedItemSize={300}
            recycleItems={false}
            refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
            ListHeaderComponent={
              <>
                <EducationalVideoListHeader
                  video={current.data}
                  isLoading={isBusy}
                  onComplete={markAsWatched}
                  videoBlockedByTasks={current.videoBlockedByTasks}
                />
                <View style={styles.row}>
                  <ScreenWidth style={[styles.column, styles.heading]}>
                    <AppText type="h3" message={messages.allVideos} />
                  </ScreenWidth>
                </View>
              </>
            }
            ListEmptyComponent={
              <View style={styles.row}>
                <ScreenWidth style={styles.column}>
                  <AppText message={messages.noVideos} />
                </ScreenWidth>
              </View>
            }
            style={styles.page}
            contentContainerStyle={styles.content}
          />
        )}
      </LoadedPage>
    </View>
  )
}
