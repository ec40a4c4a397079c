/*
 * Fills the shared task card with what a video needs: a player in an overlay behind the primary
 * button and a half-transparent poster behind the texts.
 */
import { Sizes } from '@zelto/theme/sizes'
import { StyleSheet } from 'react-native'
import BackgroundImage from '../../../components/pictures/BackgroundImage'
import { navigateToVideoOverlay } from '../../../navigation/overlays'
import { TaskCard, type TaskProps } from './TaskCard'

const styles = StyleSheet.create({ picture: { borderRadius: Sizes.CARD_RADIUS } })

/** A task to watch a video. The primary button plays it, and the secondary one completes the task. */
export const VideoTaskCard = ({ task, complete }: TaskProps) => {
  // Either address may be missing. Without a video, `onPrimaryPress` is undefined, which TaskCard
  // takes as the sign to disable the button.
  const { videoSourceURL: uri, videoPosterURL: poster } = task
  return (
    <TaskCard
      task={task}
      onPrimaryPress={uri ? () => void navigateToVideoOverlay({ source: { uri } }) : undefined}
      onSecondaryPress={complete}
    >
      {!!poster && (
        <BackgroundImage
          aria-hidden
          source={{ uri: poster, width: 600, height: 300 }}
          opacity={0.5}
          showActivityIndicator={false}
          imageStyle={styles.picture}
        />
      )}
    </TaskCard>
  )
}
