import { useEffect } from 'react'
import { fetchChatCursor } from '../actions/chat/chatCursor'
import { fetchChatMessages } from '../actions/chat/fetchChatMessages'
import { useDispatch, useSelector } from '../store/hooks'
import { type RootState } from '../store/rootReducer'
import { selectIsAppForegrounded } from '../store/slices/appState'
import {
  selectChatCursor,
  selectChatMessages,
  selectHasNewestMessages,
  selectIsFetchingChat,
} from '../store/slices/chat'
import { selectNewestNotification } from '../store/slices/notifications'
import { useUnreadDot } from './useUnreadDot'

/**
 * Returns whether there are unread messages, or "unknown" until the newest ones and the cursor are loaded. If a load fails, that
 * is at the next return to the app, or with the next notification.
 */
const selectHasUnread = (state: RootState) => {
  // The patient has read all messages from before this time.
  const cursor = selectChatCursor(state)
  if (!cursor || selectIsFetchingChat(state) || !selectHasNewestMessages(state)) return 'unknown'
  return selectChatMessages(state).some(
    ({ isToUser, isLoading, sentOn }) => isToUser && !isLoading && sentOn >= cursor,
  )
}

/**
 * Loads a patient's chat at each return to the app, and shows whether there are unread messages. Also loads it whenever a
 * notification arrives in the open app: it may be about a message of the care team, and the phone itself shows nothing then.
 */
export const ChatBadgeController = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const newestNotification = useSelector(selectNewestNotification)
  useUnreadDot(useSelector(selectHasUnread))

  useEffect(() => {
    if (!isForegrounded) return
    void dispatch(fetchChatMessages())
    void dispatch(fetchChatCursor())
  }, [dispatch, isForegrounded, newestNotification])
  return null
}
