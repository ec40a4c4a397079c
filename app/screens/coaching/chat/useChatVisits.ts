import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { fetchCarePlan } from '../../../actions/carePlan'
import { sendChatCursor } from '../../../actions/chat/chatCursor'
import { markApplicantMessagesAsRead } from '../../../actions/chat/markApplicantMessagesAsRead'
import { updateNotificationBadgeCount } from '../../../actions/notifications/badge'
import { loginErrorHandler } from '../../../actions/statusHandlers'
import { setHasUnreadChatMessages } from '../../../store/creators/appPreferences'
import { useDispatch, useSelector } from '../../../store/hooks'
import { type RootState } from '../../../store/rootReducer'
import { selectHasUnreadChatMessages } from '../../../store/slices/appPreferences'
import { selectIsAppForegrounded } from '../../../store/slices/appState'
import { selectChatError, selectIsFetchingChat, selectNewestToUser } from '../../../store/slices/chat'
import {
  selectIsRegisteredForPushNotifications,
  selectNotificationCount,
} from '../../../store/slices/notifications'
import { selectAccountType } from '../../../store/slices/user'
import { loadChat } from './loadChat'

const selectHasNotification = (state: RootState) =>
  selectIsRegisteredForPushNotifications(state) && selectNotificationCount(state) !== 0

const selectIsLoaded = (state: RootState) => !selectIsFetchingChat(state) && !selectChatError(state)

const selectIsUnreadByApplicant = (state: RootState) =>
  selectAccountType(state) === 'applicant' && selectHasUnreadChatMessages(state)

/**
 * Loads the chat once ahead, each time that it comes into view, and when a notification arrives meanwhile. What has been
 * loaded while it is in view counts as read.
 */
export const useChatVisits = (isVisible: boolean) => {
  const dispatch = useDispatch()
  const isOnShow = useSelector(selectIsAppForegrounded) && isVisible
  const hasNotification = useSelector(selectHasNotification)
  const [hasLoaded, setHasLoaded] = useState(false)
  const [hasTried, setHasTried] = useState(false)
  const [isUpToDate, setIsUpToDate] = useState(false)
  const visit = useRef(0)
  const running = useRef<Promise<boolean>>(undefined)

  const load = async () => {
    const current = visit.current
    running.current ??= dispatch(loadChat()).finally(() => (running.current = undefined))
    if (await running.current) setHasLoaded(true)
    if (isOnShow && current === visit.current) setHasTried(true)
  }
  // If the load of this visit has failed, a later one makes up for it, such as that after a message was sent.
  const isLoaded = useSelector(selectIsLoaded)
  if (hasTried && isLoaded && !isUpToDate) {
    setHasLoaded(true)
    setIsUpToDate(true)
  }

  const refresh = useEffectEvent(() => {
    if (isOnShow) {
      void dispatch(updateNotificationBadgeCount(0))
      // It has the name of the coach. A failure opens no dialog, which would come again at each visit.
      void dispatch(fetchCarePlan(loginErrorHandler))
    }
    if (isOnShow || !hasLoaded) void load()
  })
  useEffect(() => {
    refresh()
    return () => {
      visit.current += 1
      setHasTried(false)
      setIsUpToDate(false)
    }
  }, [isOnShow])
  useEffect(() => {
    if (hasNotification) refresh()
  }, [hasNotification])

  const newestId = useSelector(selectNewestToUser)?.id
  useEffect(() => {
    if (isUpToDate) void dispatch(sendChatCursor())
  }, [dispatch, isUpToDate, newestId])

  const isUnreadByApplicant = useSelector(selectIsUnreadByApplicant)
  useEffect(() => {
    if (!isUpToDate || !isUnreadByApplicant) return
    dispatch(setHasUnreadChatMessages(false))
    void dispatch(markApplicantMessagesAsRead())
  }, [dispatch, isUpToDate, isUnreadByApplicant])

  return { load, isOnShow, hasLoaded }
}
