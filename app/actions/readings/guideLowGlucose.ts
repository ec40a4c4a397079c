import { isLongPast } from '@zelto/utils/isLongPast'
import { navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import { LOW_GLUCOSE_MODAL_ID } from '../../navigation/screenIds'
import { isLowGlucose, type QueuedReading, takenAt } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { updateQueuedBiometricReading } from '../../store/creators/biometrics'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { selectPersonId } from '../../store/slices/user'

/** Nobody who may feel unwell waits longer for guidance. */
export const PATIENCE_MS = 3000

/**
 * To be called when a reading comes into the queue. If it is low and the programme hasn't answered it in time, the app's
 * own guidance opens, above whatever the person is doing, and only once for each reading.
 */
export const guideLowGlucose =
  (reading: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    if (!isLowGlucose(reading) || reading.hasGuidance) return
    setTimeout(() => {
      const waiting = selectQueuedBiomarkerReadings(getState()).find(({ id }) => id === reading.id)
      // After the end of a session it opens once the person is back.
      if (!waiting || waiting.hasGuidance || !selectPersonId(getState())) return
      if (isLongPast(takenAt(waiting))) return
      dispatch(updateQueuedBiometricReading({ ...waiting, hasGuidance: true }))
      navigateToBiomarkerResponseModal({ location: LOW_GLUCOSE_MODAL_ID })
    }, PATIENCE_MS)
  }
