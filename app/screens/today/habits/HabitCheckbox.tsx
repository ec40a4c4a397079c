import { Space } from '@zelto/theme/space'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, View } from 'react-native'
import AnimatedCheckbox from '../../../components/inputs/AnimatedCheckbox'

const styles = StyleSheet.create({
  checkbox: { justifyContent: 'center', paddingRight: Space[4] },
  sending: { opacity: 0.4 },
})

interface Props {
  /** The title of the habit, which is the name of the checkbox for screen readers. */
  title: string
  /** Says to screen readers what a press does. */
  hint: string
  isChecked: boolean
  /** Whether the last press is still being sent. The checkbox is pale and disabled meanwhile. */
  isSending: boolean
  onPress: () => void
}

/** The checkbox in front of a habit. */
export const HabitCheckbox = ({ title, hint, isChecked, isSending, onPress }: Props) => (
  <PressTarget
    accessibilityRole="checkbox"
    accessibilityLabel={title}
    accessibilityHint={hint}
    aria-checked={isChecked}
    aria-busy={isSending}
    disabled={isSending}
    hitSlop={Space[4]}
    onPress={onPress}
    style={[styles.checkbox, isSending && styles.sending]}
  >
    {/* Hidden from screen readers, because `AnimatedCheckbox` calls itself a checkbox as well. */}
    <View aria-hidden>
      <AnimatedCheckbox isChecked={isChecked} />
    </View>
  </PressTarget>
)
