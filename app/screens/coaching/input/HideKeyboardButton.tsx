/*
 * Draws an icon button that asks the platform to hide the keyboard, inside a frame that takes an
 * animated style. It keeps no state: `ChatInput` passes the style, and swaps the button for the
 * camera once the keyboard counts as hidden.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { hideKeyboard } from '@zelto/platform/keyboard'
import { messages } from '@zelto/translations/messages'
import { IconButton } from '@zelto/ui-kit/components/button/IconButton'
import { type ComponentProps } from 'react'
import { Animated } from 'react-native'
import { barStyles } from './barStyles'

/** Takes the place of the camera button while the keyboard is open. */
const HideKeyboardButton = ({ style }: Pick<ComponentProps<typeof Animated.View>, 'style'>) => (
  <Animated.View style={[barStyles.button, style]}>
    <IconButton
      testID="keyboard-button"
      accessibilityLabel={useMessageText(messages.hideKeyboard)}
      name="keyboard-dismiss"
      size="small"
      variant="outline"
      onPress={hideKeyboard}
    />
  </Animated.View>
)

export default HideKeyboardButton
