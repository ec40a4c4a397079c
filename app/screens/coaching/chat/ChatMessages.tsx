import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { StyleSheet, View } from 'react-native'
import { retryFailedLoad } from '../../../actions/chat/openChat'
import { useFlags } from '../../../flags/useFlags'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectChatError, selectIsFetchingChat } from '../../../store/slices/chat'
import { ChatList } from './ChatList'
import { LoadErrorLine } from './LoadErrorLine'

const styles = StyleSheet.create({ loading: { flex: 1, width: '100%' } })

const FLAGS = {
  canLoadNewer: ['assistant_chat_messages', 'getBooleanFlag'],
  showsHint: ['show_chat_animated_prompt_user_response', 'getBooleanFlag'],
} as const

interface Props {
  /** Whether the chat has no messages, or none that are loaded. */
  isEmpty: boolean
  /** Called when the list of messages has appeared, and whenever it scrolls. */
  onScroll: (isAtTop: boolean) => void
}

/** The messages of the chat. Shows a spinner during the first load. If a later load fails, the messages stay, above the error. */
export const ChatMessages = ({ isEmpty, onScroll }: Props) => {
  const dispatch = useDispatch()
  const { canLoadNewer, showsHint } = useFlags(FLAGS).flags
  const isFetching = useSelector(selectIsFetchingChat)
  const error = useSelector(selectChatError)

  if (isEmpty && isFetching)
    return (
      <View style={styles.loading}>
        <CenteredActivityIndicator size="large" />
      </View>
    )
  return (
    <>
      <ChatList canLoadNewer={canLoadNewer} showsHint={showsHint} onScroll={onScroll} />
      {!!error && !isEmpty && <LoadErrorLine error={error} load={() => dispatch(retryFailedLoad())} />}
    </>
  )
}
