import { Region } from '@zelto/platform/navigation/Region'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { tID } from '@zelto/utils/testId'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { retryFailedLoad } from '../../../actions/chat/openChat'
import ErrorOverlay from '../../../components/notices/ErrorOverlay'
import { setChatInView } from '../../../store/creators/chat'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectIsAppForegrounded } from '../../../store/slices/appState'
import {
  selectChatError,
  selectChatRows,
  selectHasLoadedChat,
  selectIsFetchingChat,
} from '../../../store/slices/chat'
import { ChatMessages } from './ChatMessages'
import { ChatVisit } from './ChatVisit'
import { Composer } from './Composer'
import { UrgencyBanner } from './UrgencyBanner'

const styles = StyleSheet.create({
  fill: { flex: 1, width: '100%' },
  // If the keyboard leaves too little room for a long text in the message box, the top of the chat is cut off instead of the
  // bottom with the send button.
  chat: { justifyContent: 'flex-end', overflow: 'hidden' },
})

interface Props {
  /** Whether the person can see the chat: it is the current page of the visible screen. */
  isVisible: boolean
}

/**
 * The chat with the care team, for patients and applicants. The screen around it has to lie in a `KeyboardAvoidingView`, or the
 * keyboard of an iPhone covers the message box.
 */
const CoachingChat = ({ isVisible }: Props) => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const today = useToday()
  const isEmpty = useSelector(state => !selectChatRows(state).length)
  const hasLoaded = useSelector(selectHasLoadedChat)
  const isFetching = useSelector(selectIsFetchingChat)
  const error = useSelector(selectChatError)
  const [isScrolledToTop, setIsScrolledToTop] = useState(false)

  // Elsewhere, a banner says that a message wasn't sent (`useUnsentAlert`).
  useEffect(() => {
    dispatch(setChatInView(isVisible))
    return () => void dispatch(setChatInView(false))
  }, [dispatch, isVisible])

  // The banner above the message box shows the coach as long as the list is scrolled to its oldest message. A chat without
  // messages shows the banner, too, but only once it has loaded: before that, every chat is empty, and the banner would open and
  // soon close again.
  const displayCoachBanner = isScrolledToTop || (isEmpty && hasLoaded)
  // With messages, `ChatMessages` shows the error below them.
  const coveringError = isEmpty ? error : null

  return (
    <View testID={tID('coaching-chat-container')} style={styles.fill}>
      {/* An error only covers the chat. Without the message box, the person's text would be lost. */}
      <Region isCovered={!!coveringError} style={[styles.fill, styles.chat]}>
        <ChatMessages isEmpty={isEmpty} onScroll={setIsScrolledToTop} />
        {/* The key brings a dismissed banner back after two days, also if the app stays open. */}
        <UrgencyBanner key={today} />
        <Composer displayCoachBanner={displayCoachBanner} />
        {isForegrounded && isVisible && <ChatVisit />}
      </Region>
      {!!coveringError && (
        <Region isCovered={false} style={StyleSheet.absoluteFill}>
          <ErrorOverlay
            message={coveringError}
            isRefreshing={isFetching}
            onRefresh={() => void dispatch(retryFailedLoad())}
          />
        </Region>
      )}
    </View>
  )
}

export default CoachingChat
