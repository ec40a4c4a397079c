import { useEffect } from 'react'
import { listenToInternet } from '../actions/readings/connection'
import { keepUnsentReadings } from '../actions/readings/keepUnsentReadings'
import { applyInternetUpdate, sendQueuedReadings } from '../actions/readings/sendQueuedReadings'
import { openUnreadResponses } from '../actions/readings/unreadResponses'
import { currentStore } from '../store/currentStore'
import { useDispatch, useSelector } from '../store/hooks'
import { queuedReadingsSelector } from '../store/slices/biometrics'

/**
 * Sends the readings that the patient has typed in, as soon as the internet is reachable. The controller is mounted together with
 * Today. It then also restores the readings that an earlier session couldn't send, and opens the questions and the guidance that
 * the patient hasn't read yet.
 */
export const ProcessBiomarkerQueue = () => {
  const dispatch = useDispatch()
  const queuedReadings = useSelector(queuedReadingsSelector)

  // Has no cleanup, so that a reading that is saved during the logout is kept, too. The call at the next login ends this one.
  useEffect(() => void keepUnsentReadings(currentStore()), [])
  useEffect(() => void dispatch(openUnreadResponses()), [dispatch])
  // Without the internet, readings leave this queue, and wait until it is back (`queueRules.ts`).
  useEffect(() => listenToInternet(update => dispatch(applyInternetUpdate(update))), [dispatch])
  // Runs after each change of the queue. The end of a request is one, too, and makes room for the next reading.
  useEffect(() => {
    dispatch(sendQueuedReadings())
  }, [dispatch, queuedReadings])

  return null
}
