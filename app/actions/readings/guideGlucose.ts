import { isLongPast } from '@zelto/utils/isLongPast'
import {
  glucoseGuidance,
  navigateToBiomarkerResponseModal,
  shownGlucoseGuidance,
} from '../../navigation/biomarkerModals'
import { dangerOf, isOutdatedBy, type QueuedReading, takenAt } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { updateQueuedBiometricReading } from '../../store/creators/biometrics'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { selectPersonId } from '../../store/slices/user'

/** Nobody who may feel unwell waits longer for guidance. */
export const PATIENCE_MS = 3000

/** Any of the two may be answered first, and leave the queue, so each reading remembers that another one has followed. */
const outdateEarlierReadings =
  (later: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    for (const reading of selectQueuedBiomarkerReadings(getState()))
      if (isOutdatedBy(reading, later))
        dispatch(updateQueuedBiometricReading({ ...reading, isOutdated: true }))
  }

/**
 * To be called when a reading comes into the queue. If its glucose is low, or above 400, and the programme hasn't answered
 * in time, the app's own guidance opens, above whatever the person is doing, and only once for each reading.
 */
export const guideGlucose =
  (reading: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    dispatch(outdateEarlierReadings(reading))
    const danger = dangerOf(reading)
    if (danger === 'none' || reading.hasGuidance) return
    const open = () => {
      const queue = selectQueuedBiomarkerReadings(getState())
      const waiting = queue.find(({ id }) => id === reading.id)
      // After the end of a session it opens once the person is back.
      if (!waiting || waiting.hasGuidance || !selectPersonId(getState())) return
      if (isLongPast(takenAt(waiting))) return
      // Whoever has low glucose now reads nothing about a high value of this morning.
      const isHighOver =
        danger === 'high' &&
        (waiting.isOutdated ||
          queue.some(each => dangerOf(each) === 'low' && takenAt(each) > takenAt(waiting)))
      if (isHighOver) return
      dispatch(updateQueuedBiometricReading({ ...waiting, hasGuidance: true }))
      navigateToBiomarkerResponseModal(glucoseGuidance(danger))
    }
    // What the page says about an earlier high value would be wrong from now on.
    const isWrongPageOpen = danger === 'low' && shownGlucoseGuidance() === 'high'
    setTimeout(open, isWrongPageOpen ? 0 : PATIENCE_MS)
  }
