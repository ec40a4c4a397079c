import { useEffect } from 'react'
import { listenToInternet } from '../actions/readings/connection'
import { keepUnsentReadings } from '../actions/readings/keepUnsentReadings'
import { followInternet, sendQueuedReadings } from '../actions/readings/sendQueuedReadings'
import { openUnreadResponses } from '../actions/readings/unreadResponses'
import { currentStore } from '../store/currentStore'
import { useDispatch, useSelector } from '../store/hooks'
import { queuedReadingsSelector } from '../store/slices/biometrics'

/**
 * Sends the readings that the patient has typed in, as soon as the internet allows it. When Today opens, it restores those
 * that an earlier session couldn't send, and opens the questions and the guidance that it has left unread.
 */
export const ProcessBiomarkerQueue = () => {
  const dispatch = useDispatch()
  const queued = useSelector(queuedReadingsSelector)

  useEffect(() => void keepUnsentReadings(currentStore()), [])
  useEffect(() => void dispatch(openUnreadResponses()), [dispatch])
  useEffect(() => listenToInternet(news => dispatch(followInternet(news))), [dispatch])
  // The selector gives a new list after each change of the queue, also when a request has ended.
  useEffect(() => dispatch(sendQueuedReadings()), [dispatch, queued])

  return null
}
