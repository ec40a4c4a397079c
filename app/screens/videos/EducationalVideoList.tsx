import { LegendList } from '@legendapp/list/react-native'
import { scrollBehavior } from '@zelto/platform/keyboard'
import { useAppeared } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Separator } from '@zelto/theme/Separator'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useState } from 'react'
import { RefreshControl, StyleSheet, View } from 'react-native'
import { completedWatchingVideo, fetchContentVideos, fetchCurrentVideo } from '../../actions/videos'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectAllVideos, selectAreVideosChanging, selectCurrentVideo } from '../../store/slices/content'
import { EducationalVideo } from './EducationalVideo'
import { EducationalVideoListHeader } from './EducationalVideoListHeader'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingBottom: Space[8] },
  row: { alignItems: 'center' },
  column: { paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  heading: { paddingVertical: Space[6] },
})

/** The video to watch now, and below it all videos. */
export const EducationalVideoList = () => {
  const dispatch = useDispatch()
  const all = useSelector(selectAllVideos)
  const current = useSelector(selectCurrentVideo)
  const areChanging = useSelector(selectAreVideosChanging)
  const [hasAppeared, setAppeared] = useState(false)

  const load = (force: boolean) => {
    void dispatch(fetchContentVideos(force))
    void dispatch(fetchCurrentVideo(force))
  }
  useAppeared(() => {
    load(false)
    setAppeared(true)
  })
  const reload = () => {
    if (!areChanging) load(true)
  }
  // On a fast line the next video is there before the second press of a double one.
  const complete = useSinglePress((id: number) => void dispatch(completedWatchingVideo(id)))

  // Later, the list stays while the video to watch now is asked for again.
  const [haveLoadsEnded, setLoadsEnded] = useState(false)
  if (!haveLoadsEnded && hasAppeared && !areChanging) setLoadsEnded(true)

  const error = all.error || current.error
  const isComplete = all.data.length > 0 && (!!current.data || haveLoadsEnded)
  const isLoading = !isComplete && (areChanging || !hasAppeared)
  const videos = all.data.filter(({ videoUrl }) => videoUrl)
  return (
    <View style={styles.page}>
      <LoadedPage isLoading={isLoading} hasFailed={!!error} errorMessage={error} tryAgain={reload}>
        {!error && !isLoading && (
          <LegendList
            {...scrollBehavior()}
            // The keyboard can scroll it.
            tabIndex={0}
            data={videos}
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
                  isLoading={areChanging}
                  onComplete={complete}
                  videoBlockedByTasks={current.videoBlockedByTasks}
                />
                <View style={styles.row}>
                  <ScreenWidth style={[styles.column, styles.heading]}>
                    <AppText type="h1" message={messages.allVideos} />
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
