import { network } from '@zelto/platform/network'
import { useEffect } from 'react'
import { keepUnsentReadings } from '../actions/readings/keepUnsentReadings'
import { followInternet, sendQueuedReadings } from '../actions/readings/sendQueuedReadings'
import { openUnreadResponses } from '../actions/readings/unreadResponses'
import { currentStore } from '../store/currentStore'
import { useDispatch, useSelector } from '../store/hooks'
import { queuedReadingsSelector } from '../store/slices/biometrics'

/**
 * Sends the readings of the queue, and those that have failed once the internet is back. Restores those that an earlier
 * session has left, and opens the questions and the guidance that it has left unread.
 */
export const ProcessBiomarkerQueue = () => {
  const dispatch = useDispatch()
  const queued = useSelector(queuedReadingsSelector)

  useEffect(() => void keepUnsentReadings(currentStore()), [])
  useEffect(() => void dispatch(openUnreadResponses()), [dispatch])

  useEffect(() => {
    let isKnown = false
    return network.onChange(state => {
      dispatch(followInternet(state, isKnown))
      isKnown ||= state.isReachable !== null
    })
  }, [dispatch])

  // This list is a new one after each change of the queue.
  useEffect(() => dispatch(sendQueuedReadings(queued)), [dispatch, queued])

  return null
}
