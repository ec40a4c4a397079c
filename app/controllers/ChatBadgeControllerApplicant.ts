import { useEffect, useRef } from 'react'
import { fetchApplicantChatMessages } from '../actions/chat/fetchApplicantChatMessages'
import { setCoachingTabIndicator } from '../navigation/coachingTabIndicator'
import { setHasUnreadChatMessages } from '../store/creators/appPreferences'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectChatMessages, selectIsFetchingChat } from '../store/slices/chat'

/** Leaves the first second to the screen on show. */
const LOAD_DELAY_MS = 1000

/** Loads the chat at each return to the app, and shows a dot at the tab "Messaging" while there are unread messages. */
export const ChatBadgeControllerApplicant = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const isFetching = useSelector(selectIsFetchingChat)
  const messages = useSelector(selectChatMessages)
  const hasUnread = messages.some(({ isToUser, userHasSeen }) => isToUser && !userHasSeen)

  useEffect(() => {
    if (!isForegrounded) return undefined
    const timer = setTimeout(() => void dispatch(fetchApplicantChatMessages()), LOAD_DELAY_MS)
    return () => clearTimeout(timer)
  }, [dispatch, isForegrounded])

  const isDotShown = useRef(false)
  useEffect(() => {
    if (isFetching) return
    dispatch(setHasUnreadChatMessages(hasUnread))
    // Each call draws the tab bar anew.
    if (isDotShown.current !== hasUnread) setCoachingTabIndicator(hasUnread)
    isDotShown.current = hasUnread
  }, [dispatch, isFetching, hasUnread])
  return null
}
