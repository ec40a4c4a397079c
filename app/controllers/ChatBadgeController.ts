import { useEffect } from 'react'
import { fetchChatCursor } from '../actions/chat/chatCursor'
import { fetchChatMessages } from '../actions/chat/fetchChatMessages'
import { type AsyncAction } from '../store/actions'
import { useDispatch, useSelector } from '../store/hooks'
import { type RootState } from '../store/rootReducer'
import { selectIsAppForegrounded } from '../store/slices/appState'
import {
  selectChatCursor,
  selectChatMessages,
  selectHasNewestMessages,
  selectHasNewestSince,
  selectIsFetchingChat,
} from '../store/slices/chat'
import { selectNewestNotification } from '../store/slices/notifications'
import { useUnreadDot } from './useUnreadDot'

/** The pauses after a failed load, before the next one. */
const RETRY_PAUSES_MS = [60_000, 120_000, 240_000]

/** Returns whether there are unread messages, or "unknown" until the newest ones and the cursor are loaded. */
const selectHasUnread = (state: RootState) => {
  // The patient has read all messages from before this time.
  const cursor = selectChatCursor(state)
  if (!cursor || selectIsFetchingChat(state) || !selectHasNewestMessages(state)) return 'unknown'
  return selectChatMessages(state).some(
    ({ isToUser, isLoading, sentOn }) => isToUser && !isLoading && sentOn >= cursor,
  )
}

/** Calls `load` until it succeeds, but no more than four times. Returns a function that stops this. */
const loadWithRetries = (load: () => Promise<boolean>) => {
  let isStopped = false
  let timer: ReturnType<typeof setTimeout>
  const tryOnce = async ([pause, ...laterPauses]: number[]) => {
    const hasLoaded = await load()
    if (!hasLoaded && pause && !isStopped) timer = setTimeout(tryOnce, pause, laterPauses)
  }
  void tryOnce(RETRY_PAUSES_MS)
  return () => {
    isStopped = true
    clearTimeout(timer)
  }
}

/**
 * Loads the newest messages, unless the chat itself has loaded them since this time (`performance.now()`): another load would take
 * the older ones away that the person may be reading by now.
 */
const loadMessagesUnlessLoadedSince =
  (time: number): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) =>
    selectHasNewestSince(getState(), time) || dispatch(fetchChatMessages('newest', time))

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
    if (!isForegrounded) return undefined
    const startTime = performance.now()
    const stopMessages = loadWithRetries(() => dispatch(loadMessagesUnlessLoadedSince(startTime)))
    const stopCursor = loadWithRetries(() => dispatch(fetchChatCursor()))
    return () => {
      stopMessages()
      stopCursor()
    }
  }, [dispatch, isForegrounded, newestNotification])
  return null
}
