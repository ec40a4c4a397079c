import { useEffect } from 'react'
import { fetchApplicantChatMessages } from '../actions/chat/fetchChatMessages'
import { useDispatch, useSelector } from '../store/hooks'
import { type RootState } from '../store/rootReducer'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectChatMessages, selectHasNewestMessages, selectIsFetchingChat } from '../store/slices/chat'
import { useUnreadDot } from './useUnreadDot'

/** The screen on show loads its own data first, so that it doesn't have to share a slow connection. */
const LOAD_DELAY_MS = 1000

/** Returns whether there are unread messages, or "unknown" until the newest ones are loaded. */
const selectHasUnread = (state: RootState) => {
  if (selectIsFetchingChat(state) || !selectHasNewestMessages(state)) return 'unknown'
  return selectChatMessages(state).some(({ isToUser, userHasSeen }) => isToUser && !userHasSeen)
}

/** Loads an applicant's chat at each return to the app, and shows whether there are unread messages. */
export const ChatBadgeControllerApplicant = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  useUnreadDot(useSelector(selectHasUnread))

  useEffect(() => {
    if (!isForegrounded) return undefined
    const timer = setTimeout(() => void dispatch(fetchApplicantChatMessages()), LOAD_DELAY_MS)
    return () => clearTimeout(timer)
  }, [dispatch, isForegrounded])
  return null
}
