import { useEffect, useRef, useState } from 'react'
import { fetchCarePlan } from '../../../actions/carePlan'
import { sendChatCursor } from '../../../actions/chat/chatCursor'
import { markApplicantMessagesAsRead } from '../../../actions/chat/markApplicantMessagesAsRead'
import { openChat } from '../../../actions/chat/openChat'
import { updateNotificationBadgeCount } from '../../../actions/notifications/badge'
import { loginErrorHandler } from '../../../actions/statusHandlers'
import { setHasUnreadChatMessages } from '../../../store/creators/appPreferences'
import { useDispatch, useSelector } from '../../../store/hooks'
import { type RootState } from '../../../store/rootReducer'
import { selectHasUnreadChatMessages } from '../../../store/slices/appPreferences'
import { selectHasNewestMessages, selectHasNewestSince, selectNewestToUser } from '../../../store/slices/chat'
import {
  selectIsRegisteredForPushNotifications,
  selectNotificationCount,
} from '../../../store/slices/notifications'
import { selectAccountType } from '../../../store/slices/user'
import { NewMessageAnnouncement } from './NewMessageAnnouncement'

const selectHasNotification = (state: RootState) =>
  selectIsRegisteredForPushNotifications(state) && selectNotificationCount(state) !== 0

const selectIsUnreadByApplicant = (state: RootState) =>
  selectAccountType(state) === 'applicant' && selectHasUnreadChatMessages(state)

/** Loads the chat when the person opens it, and whenever a notification arrives while they see it. */
const useLoadedChat = () => {
  const dispatch = useDispatch()
  const hasNotification = useSelector(selectHasNotification)
  const isNewVisit = useRef(true)
  useEffect(() => {
    if (!isNewVisit.current && !hasNotification) return
    isNewVisit.current = false
    void dispatch(updateNotificationBadgeCount(0))
    // The care plan has the name of the coach. By default a failed load opens a dialog, which would be too much at each visit.
    // With `loginErrorHandler`, a failure only matters if the session has expired.
    void dispatch(fetchCarePlan(loginErrorHandler))
    void dispatch(openChat())
  }, [dispatch, hasNotification])
}

/**
 * Tells the back end that the person has read the messages, once the newest ones were loaded since they have opened the chat, and
 * again for each new message.
 */
const useReadReports = () => {
  const dispatch = useDispatch()
  const [visitStart] = useState(() => performance.now())
  const isRead = useSelector(state => selectHasNewestSince(state, visitStart))

  const newestReceivedId = useSelector(selectNewestToUser)?.id
  useEffect(() => {
    if (isRead) void dispatch(sendChatCursor())
  }, [dispatch, isRead, newestReceivedId])

  const isUnreadByApplicant = useSelector(selectIsUnreadByApplicant)
  useEffect(() => {
    if (!isRead || !isUnreadByApplicant) return
    dispatch(setHasUnreadChatMessages(false))
    void dispatch(markApplicantMessagesAsRead())
  }, [dispatch, isRead, isUnreadByApplicant])
}

/**
 * Mounted as long as the person sees the chat. Loads the messages, tells the back end which ones were read, and has screen
 * readers announce new ones. Shows nothing.
 */
export const ChatVisit = () => {
  useLoadedChat()
  useReadReports()
  // The store may have the messages of an earlier visit. Those that have arrived since then are announced as well.
  const canAnnounce = useSelector(selectHasNewestMessages)
  return canAnnounce && <NewMessageAnnouncement />
}
