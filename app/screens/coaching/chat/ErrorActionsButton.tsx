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

/** Does what a long press on the message does, also by keyboard and screen reader. */
export const ErrorActionsButton = ({ message }: { message: ChatRow }) => {
  const dispatch = useDispatch()
  const open = useSinglePress(() => dispatch(showErrorActions(message)))
  const resendLabel = isUnsent(message) ? messages.chatResendOrDelete : messages.chatResend
  return (
    <PressTarget hitSlop={Space[3]} pressedOpacity={0.5} onPress={open}>
      <AppText message={canResend(message) ? resendLabel : messages.delete} style={styles.label} />
    </PressTarget>
  )
}
