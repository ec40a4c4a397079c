import { useEffect } from 'react'
import { fetchCarePlan } from '../../../actions/carePlan'
import { openChat } from '../../../actions/chat/openChat'
import { updateNotificationBadgeCount } from '../../../actions/notifications/badge'
import { loginErrorHandler } from '../../../actions/statusHandlers'
import { useDispatch, useSelector } from '../../../store/hooks'
import { type RootState } from '../../../store/rootReducer'
import { selectHasNewestMessages } from '../../../store/slices/chat'
import {
  selectIsRegisteredForPushNotifications,
  selectNotificationCount,
} from '../../../store/slices/notifications'
import { NewMessageAnnouncement } from './NewMessageAnnouncement'
import { useReadReports } from './useReadReports'

const selectHasNotification = (state: RootState) =>
  selectIsRegisteredForPushNotifications(state) && selectNotificationCount(state) !== 0

/** Loads the chat when the person opens it. While they see it, `ChatBadgeController` loads it with each notification. */
const useLoadedChat = () => {
  const dispatch = useDispatch()
  useEffect(() => {
    // The care plan has the name of the coach. By default a failed load opens a dialog, which would be too much at each visit.
    // With `loginErrorHandler`, a failure only matters if the session has expired.
    void dispatch(fetchCarePlan(loginErrorHandler))
    void dispatch(openChat())
  }, [dispatch])
}

/** Removes the number on the app's icon, when the person opens the chat and whenever a notification sets it again. */
const useNoBadge = () => {
  const dispatch = useDispatch()
  const hasNotification = useSelector(selectHasNotification)
  useEffect(() => void dispatch(updateNotificationBadgeCount(0)), [dispatch, hasNotification])
}

/**
 * Mounted as long as the person sees the chat. Loads the messages, tells the back end which ones were read, and has screen
 * readers announce new ones. Shows nothing.
 */
export const ChatVisit = () => {
  useLoadedChat()
  useNoBadge()
  useReadReports()
  // The store may have the messages of an earlier visit. Those that have arrived since then are announced as well.
  const canAnnounce = useSelector(selectHasNewestMessages)
  return canAnnounce && <NewMessageAnnouncement />
}
