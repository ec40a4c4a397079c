import { useEffect, useRef } from 'react'
import { setCoachingTabIndicator } from '../navigation/coachingTabIndicator'
import { setHasUnreadChatMessages } from '../store/creators/appPreferences'
import { useDispatch } from '../store/hooks'

/**
 * Shows a dot on the tab of the chat while there are unread messages. `unknown` leaves the dot as it is, for example while the
 * messages are loading.
 */
export const useUnreadDot = (hasUnread: boolean | 'unknown') => {
  const dispatch = useDispatch()
  // False at first, because a new tab bar has no dot. Each login mounts a new one together with the component that uses this hook.
  const isDotShown = useRef(false)
  useEffect(() => {
    if (hasUnread === 'unknown') return
    dispatch(setHasUnreadChatMessages(hasUnread))

    // Each call renders the whole tab bar again, so it is made only for a change.
    if (isDotShown.current === hasUnread) return
    isDotShown.current = hasUnread
    void setCoachingTabIndicator(hasUnread)
  }, [dispatch, hasUnread])
}
