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

/** Loads the chat at the beginning of a visit, and when a notification arrives. */
const useLoads = () => {
  const dispatch = useDispatch()
  const hasNotification = useSelector(selectHasNotification)
  const isNewVisit = useRef(true)
  useEffect(() => {
    if (!isNewVisit.current && !hasNotification) return
    isNewVisit.current = false
    void dispatch(updateNotificationBadgeCount(0))
    // The care plan names the coach. With this handler no dialog opens if it can't be loaded: one would come at each visit.
    void dispatch(fetchCarePlan(loginErrorHandler))
    void dispatch(openChat())
  }, [dispatch, hasNotification])
}

/** Whether the newest messages were loaded since the visit has begun. Only then do they count as read. */
const useHasSeenNewest = () => {
  const [visitStart] = useState(() => performance.now())
  return useSelector(state => selectHasNewestSince(state, visitStart))
}

/**
 * Is there while the person sees the chat: loads it, tells the back end what they have read, and has screen readers say what
 * arrives.
 */
export const ChatVisit = () => {
  const dispatch = useDispatch()
  useLoads()

  const hasSeenNewest = useHasSeenNewest()
  const hasNewest = useSelector(selectHasNewestMessages)

  const newestId = useSelector(selectNewestToUser)?.id
  useEffect(() => {
    if (hasSeenNewest) void dispatch(sendChatCursor())
  }, [dispatch, hasSeenNewest, newestId])

  const isUnreadByApplicant = useSelector(selectIsUnreadByApplicant)
  useEffect(() => {
    if (!hasSeenNewest || !isUnreadByApplicant) return
    dispatch(setHasUnreadChatMessages(false))
    void dispatch(markApplicantMessagesAsRead())
  }, [dispatch, hasSeenNewest, isUnreadByApplicant])

  return hasNewest && <NewMessageAnnouncement />
}
