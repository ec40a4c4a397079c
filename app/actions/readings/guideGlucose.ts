import { isLongPast } from '@zelto/utils/isLongPast'
import { glucoseGuidance, navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import { dangerOf, type QueuedReading, takenAt } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { updateQueuedBiometricReading } from '../../store/creators/biometrics'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { selectPersonId } from '../../store/slices/user'

/** Nobody who may feel unwell waits longer for guidance. */
export const PATIENCE_MS = 3000

/** Whoever corrects 450 to 45 must never read "Continue taking any medications", whichever of the two is answered first. */
const silenceEarlierHighValues =
  (low: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    for (const each of selectQueuedBiomarkerReadings(getState()))
      if (dangerOf(each) === 'high' && takenAt(each) <= takenAt(low))
        dispatch(updateQueuedBiometricReading({ ...each, isFollowedByLow: true }))
  }

/**
 * To be called when a reading comes into the queue. If its glucose is low, or above 400, and the programme hasn't answered
 * in time, the app's own guidance opens, above whatever the person is doing, and only once for each reading.
 */
export const guideGlucose =
  (reading: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    const danger = dangerOf(reading)
    if (danger === 'none' || reading.hasGuidance) return
    if (danger === 'low') dispatch(silenceEarlierHighValues(reading))
    setTimeout(() => {
      const waiting = selectQueuedBiomarkerReadings(getState()).find(({ id }) => id === reading.id)
      // After the end of a session it opens once the person is back.
      if (!waiting || waiting.hasGuidance || waiting.isFollowedByLow || !selectPersonId(getState())) return
      if (isLongPast(takenAt(waiting))) return
      dispatch(updateQueuedBiometricReading({ ...waiting, hasGuidance: true }))
      navigateToBiomarkerResponseModal(glucoseGuidance(danger))
    }, PATIENCE_MS)
  }
