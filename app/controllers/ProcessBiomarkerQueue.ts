import { useEffect } from 'react'
import { listenToInternet } from '../actions/readings/connection'
import { keepUnsentReadings } from '../actions/readings/keepUnsentReadings'
import { applyInternetUpdate, sendQueuedReadings } from '../actions/readings/sendQueuedReadings'
import { showGuidance } from '../actions/readings/showGuidance'
import { currentStore } from '../store/currentStore'
import { useDispatch, useSelector } from '../store/hooks'
import { selectIsAppForegrounded } from '../store/slices/appState'
import { queuedReadingsSelector } from '../store/slices/biometrics'

/**
 * Sends the readings that the patient has typed in, as soon as the internet is reachable. The controller is mounted together with
 * Today. It then also restores the readings that an earlier session couldn't send, and opens what the patient still has to read about
 * their readings.
 */
export const ProcessBiomarkerQueue = () => {
  const dispatch = useDispatch()
  const queuedReadings = useSelector(queuedReadingsSelector)
  const isForegrounded = useSelector(selectIsAppForegrounded)

  // Has no cleanup, so that a reading that is saved during the logout is kept, too. The call at the next login ends this one.
  useEffect(() => void keepUnsentReadings(currentStore()), [])
  // Also when the app returns, because guidance may be outdated after some hours.
  useEffect(() => {
    if (isForegrounded) void showGuidance()
  }, [isForegrounded])
  // Without the internet, readings leave this queue, and wait until it is back (`queueRules.ts`).
  useEffect(() => listenToInternet(update => dispatch(applyInternetUpdate(update))), [dispatch])
  // Runs after each change of the queue. The end of a request is one, too, and makes room for the next reading.
  useEffect(() => {
    dispatch(sendQueuedReadings())
  }, [dispatch, queuedReadings])

  return null
}
