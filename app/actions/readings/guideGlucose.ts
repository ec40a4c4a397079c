import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import {
  glucoseGuidance,
  navigateToBiomarkerResponseModal,
  shownGlucoseGuidance,
} from '../../navigation/biomarkerModals'
import { getGlucoseDanger, isOutdatedBy, type QueuedReading, takenAt } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { updateQueuedBiometricReading } from '../../store/creators/biometrics'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { selectPersonId } from '../../store/slices/user'

/** So long the programme may take to answer. Nobody who may feel unwell waits longer for guidance. */
export const PATIENCE_MS = 3000

/**
 * Marks the earlier readings for which guidance does harm from now on (`isOutdatedBy`). The mark is needed because the new
 * reading may be answered first, and is gone from the queue when the answers to the others come.
 */
const markOutdated =
  (newest: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    for (const reading of selectQueuedBiomarkerReadings(getState()))
      if (isOutdatedBy(reading, newest))
        dispatch(updateQueuedBiometricReading({ ...reading, isOutdated: true }))
  }

/**
 * Whether a low value in the queue was measured after this reading, also if it was entered before. `isOutdated` only tells of
 * values that were entered later.
 */
export const isFollowedByLow = (reading: QueuedReading, queue: QueuedReading[]) =>
  queue.some(each => getGlucoseDanger(each) === 'low' && takenAt(each) > takenAt(reading))

/**
 * To be called when a reading comes into the queue. If its glucose is low, or above 400, and the programme hasn't answered
 * in time, the app's own guidance opens, above whatever the person is doing, and only once for each reading.
 *
 * Guidance for a high value doesn't open if a low one has followed. Guidance for a low value always does, also if a 450 has
 * followed: no way may lead past it.
 */
export const guideGlucose =
  (reading: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    dispatch(markOutdated(reading))
    const danger = getGlucoseDanger(reading)
    if (danger === 'none' || reading.hasGuidance) return

    const open = () => {
      const queue = selectQueuedBiomarkerReadings(getState())
      const unanswered = queue.find(({ id }) => id === reading.id)
      if (!unanswered || unanswered.hasGuidance) return
      // After the end of the session `keepUnsentReadings` calls this again, once the person is back.
      if (!selectPersonId(getState())) return
      if (isOverADayAgo(takenAt(unanswered))) return
      if (danger === 'high' && (unanswered.isOutdated || isFollowedByLow(unanswered, queue))) return
      dispatch(updateQueuedBiometricReading({ ...unanswered, hasGuidance: true }))
      navigateToBiomarkerResponseModal(glucoseGuidance(danger))
    }
    // The page about an earlier high value would do harm from now on, so it is replaced at once.
    const isWrongPageOpen = danger === 'low' && shownGlucoseGuidance() === 'high'
    setTimeout(open, isWrongPageOpen ? 0 : PATIENCE_MS)
  }
