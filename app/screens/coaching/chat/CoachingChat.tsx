import { keyboardAvoidViewBehavior } from '@zelto/platform/keyboard'
import { useContentTop } from '@zelto/platform/navigation'
import { Region } from '@zelto/platform/navigation/Region'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { tID } from '@zelto/utils/testId'
import { useState } from 'react'
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import { retryFailedLoad } from '../../../actions/chat/openChat'
import ErrorOverlay from '../../../components/notices/ErrorOverlay'
import { useDispatch, useSelector } from '../../../store/hooks'
import { type RootState } from '../../../store/rootReducer'
import { selectIsAppForegrounded } from '../../../store/slices/appState'
import {
  selectChatError,
  selectChatRows,
  selectHasLoadedChat,
  selectIsFetchingChat,
} from '../../../store/slices/chat'
import { selectAccountType } from '../../../store/slices/user'
import { ChatList } from './ChatList'
import { ChatVisit } from './ChatVisit'
import { Composer } from './Composer'
import { isWaitingForChoice } from './dialogs'
import { LoadErrorLine } from './LoadErrorLine'
import { UrgencyBanner } from './UrgencyBanner'
import { useChatFlags } from './useChatFlags'

const styles = StyleSheet.create({
  fill: { flex: 1, width: '100%' },
  // Where a keyboard leaves too little room for a long message, its top is cut off, and not the send button.
  chat: { justifyContent: 'flex-end', overflow: 'hidden' },
})

const selectIsWaiting = (state: RootState) => isWaitingForChoice(selectChatRows(state).at(-1))
const selectIsEmpty = (state: RootState) => !selectChatRows(state).length

interface Props {
  /** Of what the host shows between the chat and the top of the screen. */
  headingHeight?: number
  /** The person sees the chat. */
  isVisible: boolean
}

/** The chat with the care team, for patients and applicants. */
const CoachingChat = ({ headingHeight = 0, isVisible }: Props) => {
  const dispatch = useDispatch()
  const { showsHint, canLoadNewer, blocksInput } = useChatFlags()
  const isSeen = useSelector(selectIsAppForegrounded) && isVisible
  const error = useSelector(selectChatError)
  const isFetching = useSelector(selectIsFetchingChat)
  const hasLoaded = useSelector(selectHasLoadedChat)
  const isEmpty = useSelector(selectIsEmpty)
  const isWaiting = useSelector(selectIsWaiting)
  const isPatient = useSelector(selectAccountType) !== 'applicant'
  const [isAtTop, setIsAtTop] = useState(false)
  const isCovered = !!error && isEmpty
  // An empty chat has no top. Before it is loaded nobody knows that it is empty, and the banner would come and go.
  const showsCoach = isAtTop || (isEmpty && hasLoaded)
  const tryAgain = () => dispatch(retryFailedLoad())

  return (
    <KeyboardAvoidingView
      testID={tID('coaching-chat-container')}
      behavior={keyboardAvoidViewBehavior()}
      keyboardVerticalOffset={headingHeight + useContentTop()}
      style={styles.fill}
    >
      {/* What is being written lasts while an error covers it. */}
      <Region isCovered={isCovered} style={[styles.fill, styles.chat]}>
        {isEmpty && isFetching ? (
          <View style={styles.fill}>
            <CenteredActivityIndicator size="large" />
          </View>
        ) : (
          <ChatList showsHint={showsHint} canLoadNewer={canLoadNewer} onMove={setIsAtTop} />
        )}
        {!!error && !isEmpty && <LoadErrorLine error={error} load={tryAgain} />}
        {isPatient && <UrgencyBanner />}
        <Composer disabled={blocksInput && isWaiting} displayCoachBanner={showsCoach} />
        {/* Shows nothing, but loads the messages and reports them as read. */}
        {isSeen && <ChatVisit />}
      </Region>
      {isCovered && (
        <Region isCovered={false} style={StyleSheet.absoluteFill}>
          <ErrorOverlay message={error} isRefreshing={isFetching} onRefresh={() => void tryAgain()} />
        </Region>
      )}
    </KeyboardAvoidingView>
  )
}

export default CoachingChat
