/*
 * Draws a question mark in a circle, either as a button of its own or as mere decoration. Both
 * forms share the mark and the circle, and `onPress` alone decides between them.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const styles = StyleSheet.create({
  circle: {
    width: Sizes.INFO_BTN_SIZE,
    height: Sizes.INFO_BTN_SIZE,
    borderRadius: Sizes.INFO_BTN_SIZE,
    borderWidth: 1.5,
    borderColor: Colors.oxygenBlue700,
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: { ...FontWeight.semibold, fontSize: FontSize[4], color: Colors.oxygenBlue700 },
})

const QUESTION_MARK = '?'

interface Props {
  /** Without it this is only a mark, for something that is pressed as a whole. */
  onPress?: () => void
  /**
   * Applied after the circle's own style, so it can override size and colours as well as add
   * margins.
   */
  style?: StyleProp<ViewStyle>
}

const HelpButton = ({ onPress, style }: Props) => {
  const label = useMessageText(messages.help)
  // The circle has a fixed size, so the mark must not grow with the phone's font size.
  const mark = (
    <AppText allowFontScaling={false} style={styles.mark}>
      {QUESTION_MARK}
    </AppText>
  )
  // The decoration is hidden from screen readers, as it can't be pressed itself. The button takes
  // presses up to 20 points outside its small circle.
  return onPress ? (
    <PressTarget
      accessibilityLabel={label}
      hitSlop={20}
      pressedOpacity={0.6}
      onPress={onPress}
      style={[styles.circle, style]}
    >
      {mark}
    </PressTarget>
  ) : (
    <View aria-hidden style={[styles.circle, style]}>
      {mark}
    </View>
  )
}

export default HelpButton
