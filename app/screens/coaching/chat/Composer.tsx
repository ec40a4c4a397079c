import { marketing } from '@zelto/platform/marketing'
import { memo, useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendChatMessage } from '../../../actions/chat/sendChatMessage'
import FooterBar from '../../../components/layout/FooterBar'
import { MAX_CONTENT_WIDTH } from '../../../components/layout/ScreenWidth'
import { useDispatch } from '../../../store/hooks'
import ChatInput, { type ChatInputProps } from '../input/ChatInput'

const styles = StyleSheet.create({
  footer: { justifyContent: 'center' },
  input: { flex: 1, maxWidth: MAX_CONTENT_WIDTH },
})

/** The bar below the messages. A new message doesn't draw it anew, since that would make typing and sending slow. */
export const Composer = memo(
  ({ disabled, displayCoachBanner }: Pick<ChatInputProps, 'disabled' | 'displayCoachBanner'>) => {
    const dispatch = useDispatch()
    const send = useCallback<ChatInputProps['sendChatMessage']>(
      async (...message) => {
        const isSent = await dispatch(sendChatMessage(...message))
        void marketing.logCustomEvent(isSent ? 'Message sent to coach' : 'Message failed to send to coach')
      },
      [dispatch],
    )
    return (
      <FooterBar style={styles.footer}>
        <View style={styles.input}>
          <ChatInput {...{ disabled, displayCoachBanner }} sendChatMessage={send} />
        </View>
      </FooterBar>
    )
  },
)
