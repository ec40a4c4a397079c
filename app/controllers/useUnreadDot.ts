import { useEffect, useRef } from 'react'
import { setCoachingTabIndicator } from '../navigation/coachingTabIndicator'
import { setHasUnreadChatMessages } from '../store/creators/appPreferences'
import { useDispatch } from '../store/hooks'

/** Shows a dot at the tab of the chat while there are unread messages. While nobody knows, it stays as it is. */
export const useUnreadDot = (hasUnread: boolean | 'unknown') => {
  const dispatch = useDispatch()
  const isShown = useRef(false)
  useEffect(() => {
    if (hasUnread === 'unknown') return
    dispatch(setHasUnreadChatMessages(hasUnread))
    // Each call draws the tab bar anew.
    if (isShown.current !== hasUnread) void setCoachingTabIndicator(hasUnread)
    isShown.current = hasUnread
  }, [dispatch, hasUnread])
}
