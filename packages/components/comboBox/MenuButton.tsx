import { UpDownArrowsIcon } from '@zelto/icons/svgIconsIndex'
import { messages } from '@zelto/translations/messages'
import { keepsFocus } from '@zelto/ui-kit/behaviour/keepsFocus'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet } from 'react-native'
import { useMessageText } from '../text/useMessageText'

export const MENU_BUTTON_WIDTH = 30

interface Props {
  isOpen: boolean
  disabled: boolean
  onPress: () => void
}

/**
 * The arrows at the right end of a `ComboBox`, which open and close its options. A keyboard does that with the arrow keys in
 * the text field, so the Tab key skips the button.
 */
export const MenuButton = ({ isOpen, disabled, onPress }: Props) => (
  <PressTarget
    testID="menubutton"
    accessibilityLabel={useMessageText(messages.showOptions)}
    aria-expanded={isOpen}
    disabled={disabled}
    onPress={onPress}
    {...keepsFocus}
    tabIndex={-1}
    style={styles.button}
  >
    <UpDownArrowsIcon />
  </PressTarget>
)

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 0,
    width: MENU_BUTTON_WIDTH,
    height: '100%',
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
