/*
 * Draws the circle of a radio button, filled and with a dot in its middle when checked. It keeps
 * no state and handles no presses.
 */
import { Colors } from '@zelto/theme/colors'
import { keepColors } from '@zelto/theme/keepColors'
import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const SIZE = Sizes.ACCESSORY_SIZE
/**
 * Two fifths of the circle: a `SIZE` of 20 would give a dot of 8.
 */
const DOT = 0.4 * SIZE

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE,
    borderWidth: Sizes.ACCESSORY_BORDER_WIDTH,
    borderColor: Theme.inputBorderColor,
    backgroundColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: {
    ...keepColors,
    backgroundColor: Theme.accessoryCheckedBg,
    borderColor: Theme.accessoryCheckedBg,
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT, backgroundColor: Colors.white },
})

interface Props {
  isChecked?: boolean
  /**
   * Comes last in the array, so it also overrides the colours of the checked state.
   */
  style?: StyleProp<ViewStyle>
}

const RadioButton = ({ isChecked = false, style }: Props) => (
  <View style={[styles.circle, isChecked && styles.checked, style]}>
    {isChecked && <View style={styles.dot} />}
  </View>
)

export default RadioButton
