import { useEffect, useRef } from 'react'
import { fetchChatCursor } from '../actions/chat/chatCursor'
import { fetchChatMessages } from '../actions/chat/fetchChatMessages'
import { setCoachingTabIndicator } from '../navigation/coachingTabIndicator'
import { setHasUnreadChatMessages } from '../store/creators/appPreferences'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { selectChatCursor, selectChatMessages, selectIsFetchingChat } from '../store/slices/chat'

/** Loads the chat at each return to the app, and shows a dot at the Coaching tab while there are unread messages. */
export const ChatBadgeController = () => {
  const dispatch = useDispatch()
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const isFetching = useSelector(selectIsFetchingChat)
  const cursor = useSelector(selectChatCursor)
  const messages = useSelector(selectChatMessages)
  const isKnown = !isFetching && !!cursor
  const hasUnread =
    isKnown && messages.some(({ isToUser, isLoading, sentOn }) => isToUser && !isLoading && sentOn >= cursor)

  useEffect(() => {
    if (!isForegrounded) return
    void dispatch(fetchChatMessages({ clear: true }))
    void dispatch(fetchChatCursor())
  }, [dispatch, isForegrounded])

  const isDotShown = useRef(false)
  useEffect(() => {
    if (!isKnown) return
    dispatch(setHasUnreadChatMessages(hasUnread))
    // Each call draws the tab bar anew.
    if (isDotShown.current !== hasUnread) void setCoachingTabIndicator(hasUnread)
    isDotShown.current = hasUnread
  }, [dispatch, isKnown, hasUnread])
  return null
}
