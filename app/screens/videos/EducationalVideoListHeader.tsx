/*
 * Shows the current video in a dark band, with either a button to confirm that it was watched or a
 * text about open tasks. It holds no state: a press passes the id of the video up, and the next
 * video arrives as a new prop. `memo` skips the render while the props are unchanged.
 */
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { type VideoRecord } from '../../store/slices/content'
import { EducationalVideo } from './EducationalVideo'

const styles = StyleSheet.create({
  band: { alignItems: 'center', backgroundColor: Colors.calciumBlue900 },
  column: { gap: Space[5], paddingHorizontal: Sizes.GUTTER_SIZE_LARGE, paddingVertical: Space[7] },
  text: { color: Colors.white },
})

interface Props {
  /**
   * Null, or a record without an address, removes the whole band, so its heading never stands
   * there without a video.
   */
  video: VideoRecord | null
  /** Whether videos are loading, or the current one is being marked as watched. Then the next video isn't known yet. */
  isLoading: boolean
  onComplete: (phaseContentSequenceId: number) => void
  /**
   * Overrides the record's own `locked`, because it is passed after the spread. If left out, it
   * counts as false: the tile can be pressed and the button is shown.
   */
  videoBlockedByTasks?: boolean
}

/** The video that the patient should watch now. */
export const EducationalVideoListHeader = memo(
  ({ video, isLoading, onComplete, videoBlockedByTasks = false }: Props) =>
    video?.videoUrl ? (
      <View style={styles.band}>
        <ScreenWidth style={styles.column}>
          <AppText type="h3" color="white" message={messages.watchNow} />
          <EducationalVideo {...video} locked={videoBlockedByTasks} titleStyle={styles.text} />
          {videoBlockedByTasks ? (
            <AppText color="white" message={messages.videoBlockedByTasks} />
          ) : (
            <AppButton
              labelMessage={messages.videoWatched}
              isLoading={isLoading}
              onPress={() => onComplete(video.phaseContentSequenceId)}
            />
          )}
        </ScreenWidth>
      </View>
    ) : null,
)
