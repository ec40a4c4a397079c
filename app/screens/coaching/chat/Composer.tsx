import { marketing } from '@zelto/platform/marketing'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendChatMessage } from '../../../actions/chat/sendChatMessage'
import { sessionCheck } from '../../../actions/sessionCheck'
import FooterBar from '../../../components/layout/FooterBar'
import { MAX_CONTENT_WIDTH } from '../../../components/layout/ScreenWidth'
import { useFlags } from '../../../flags/useFlags'
import { useDispatch, useSelector } from '../../../store/hooks'
import { type RootState } from '../../../store/rootReducer'
import { selectChatRows } from '../../../store/slices/chat'
import ChatInput, { type ChatInputProps } from '../input/ChatInput'
import { isWaitingForChoice } from './dialogs'

const styles = StyleSheet.create({
  footer: { justifyContent: 'center' },
  input: { flex: 1, maxWidth: MAX_CONTENT_WIDTH },
})

const FLAGS = {
  blocksInput: ['block_chatinput_when_user_is_prompted', 'getBooleanFlag'],
} as const

const selectIsWaitingForChoice = (state: RootState) => isWaitingForChoice(selectChatRows(state).at(-1))

/**
 * The bar below the chat, in which the person writes a message. If a flag says so, they can't write while the last message asks
 * them to choose an option.
 *
 * Not rendered again for each new message, because that would slow down typing and sending.
 */
export const Composer = memo(({ displayCoachBanner }: Pick<ChatInputProps, 'displayCoachBanner'>) => {
  const dispatch = useDispatch()
  const { blocksInput } = useFlags(FLAGS).flags
  const isWaiting = useSelector(selectIsWaitingForChoice)

  const send: ChatInputProps['sendChatMessage'] = async (...message) => {
    const isSameSession = dispatch((_dispatch, getState) => sessionCheck(getState))
    const isSent = await dispatch(sendChatMessage(...message))
    // After a logout it would count for the next person.
    if (isSameSession())
      void marketing.logCustomEvent(isSent ? 'Message sent to coach' : 'Message failed to send to coach')
  }
  return (
    <FooterBar style={styles.footer}>
      <View style={styles.input}>
        <ChatInput
          disabled={blocksInput && isWaiting}
          displayCoachBanner={displayCoachBanner}
          sendChatMessage={send}
        />
      </View>
    </FooterBar>
  )
})
