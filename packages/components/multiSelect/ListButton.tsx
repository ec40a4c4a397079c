import { UpDownArrowsIcon } from '@zelto/icons/svgIconsIndex'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { keepsFocus } from '@zelto/ui-kit/behaviour/keepsFocus'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, View } from 'react-native'
import { useMessageText } from '../text/useMessageText'

const styles = StyleSheet.create({
  button: { flex: 1, justifyContent: 'center' },
  arrows: { position: 'absolute', right: designTokens.primitives.space4 },
})

interface Props {
  isListOpen: boolean
  disabled: boolean
  onPress: () => void
}

/** The button with two arrows that opens and closes the list of a `MultiSelect`. */
export const ListButton = ({ isListOpen, disabled, onPress }: Props) => (
  <PressTarget
    testID="updown-arrows"
    accessibilityLabel={useMessageText(messages.showOptions)}
    aria-expanded={isListOpen}
    disabled={disabled}
    {...keepsFocus}
    // The Tab key skips the button, because the text field opens the list, too.
    tabIndex={-1}
    onPress={onPress}
    style={styles.button}
  >
    <View style={styles.arrows}>
      <UpDownArrowsIcon />
    </View>
  </PressTarget>
)
