import { ProgressCircle } from '@zelto/components/progress/ProgressCircle'
import { StyleSheet, View } from 'react-native'
import { getIconFromUrl } from './getIconFromUrl'
import { DONE_COLOR, OPEN_COLOR } from './timelinePath'

const styles = StyleSheet.create({
  circle: { transform: [{ rotate: '-3deg' }] },
  // Undoes the rotation of the circle.
  picture: { transform: [{ rotate: '3deg' }] },
})

interface Props {
  /** In points. */
  radius: number
  /** The URL of the stage's picture. */
  picture: string | undefined
  /** How much of the circle is filled. */
  percent: number
  /** How long the circle takes to fill, in milliseconds. */
  fillTime: number
}

/** The picture of a stage, in a circle that shows the patient's progress. Hidden from screen readers: the texts beside it say the same. */
export const StageCircle = ({ radius, picture, percent, fillTime }: Props) => (
  <View aria-hidden>
    <ProgressCircle
      radius={radius}
      percent={percent}
      color={DONE_COLOR}
      shadowColor={OPEN_COLOR}
      bgColor="white"
      animationTime={fillTime}
      style={styles.circle}
    >
      <View style={styles.picture}>{getIconFromUrl(picture)}</View>
    </ProgressCircle>
  </View>
)
