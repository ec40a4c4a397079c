/*
 * Shows an underlined label below a message with an error, and a press dispatches
 * `showErrorActions` for that message. The label names what the dialog will offer, so it rests on
 * the same `canResend` as the dialog's buttons. `MessageFooter` only renders it if
 * `hasErrorActions` holds.
 */
import { AppText } from '@zelto/theme/AppText'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { StyleSheet } from 'react-native'
import { useDispatch } from '../../../store/hooks'
import { type ChatRow, isUnsent } from '../../../store/unsentMessages'
import { canResend, showErrorActions } from './errorActions'

const styles = StyleSheet.create({
  label: {
    fontSize: Sizes.CHAT_MSG_ERROR_TEXT_SIZE,
    color: Theme.linkColor,
    textDecorationLine: 'underline',
  },
})

/** Opens the same dialog as a long press on the message, which isn't possible by keyboard or screen reader. */
export const ErrorActionsButton = ({ message }: { message: ChatRow }) => {
  const dispatch = useDispatch()
  const openDialog = useSinglePress(() => dispatch(showErrorActions(message)))
  // Only counts if `canResend` holds. An unsent message that answers a dialog can't be sent again
  // from here, so its label is "delete" alone.
  const resendLabel = isUnsent(message) ? messages.chatResendOrDelete : messages.chatResend
  return (
    <PressTarget hitSlop={Space[3]} pressedOpacity={0.5} onPress={openDialog}>
      <AppText message={canResend(message) ? resendLabel : messages.delete} style={styles.label} />
    </PressTarget>
  )
}
