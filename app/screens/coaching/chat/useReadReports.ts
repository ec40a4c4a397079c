/*
 * Derives one condition, whether the newest messages have loaded during this visit, and lets two
 * independent effects wait for it. One sends the chat cursor, the other clears the unread mark of
 * applicants.
 */
import { useEffect, useState } from 'react'
import { sendChatCursor } from '../../../actions/chat/chatCursor'
import { markApplicantMessagesAsRead } from '../../../actions/chat/markApplicantMessagesAsRead'
import { setHasUnreadChatMessages } from '../../../store/creators/appPreferences'
import { useDispatch, useSelector } from '../../../store/hooks'
import { type RootState } from '../../../store/rootReducer'
import { selectHasUnreadChatMessages } from '../../../store/slices/appPreferences'
import { selectHasNewestSince, selectNewestToUser } from '../../../store/slices/chat'
import { selectAccountType } from '../../../store/slices/user'

const selectIsUnreadByApplicant = (state: RootState) =>
  selectAccountType(state) === 'applicant' && selectHasUnreadChatMessages(state)

/**
 * Tells the back end that the person has read the messages, once the newest ones were loaded since they have opened the chat, and
 * again for each new message.
 */
export const useReadReports = () => {
  const dispatch = useDispatch()
  // The initializer runs only at mount, so the start of the visit stays the same through later
  // renders.
  const [visitStart] = useState(() => performance.now())
  const isRead = useSelector(state => selectHasNewestSince(state, visitStart))

  const newestReceivedId = useSelector(selectNewestToUser)?.id
  // The effect doesn't use the id. As a dependency, it sends the cursor again for a new message
  // while `isRead` stays true.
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
