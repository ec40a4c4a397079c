import { isOutdatedBy, type QueuedReading } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { queueBiometricReading, updateQueuedBiometricReading } from '../../store/creators/biometrics'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { guideGlucose } from './guideGlucose'

/**
 * Marks the earlier readings for which guidance would be harmful from now on (`isOutdatedBy`). The mark stays with them because
 * the new reading may leave the queue before the back end responds to the others.
 */
const markOutdatedReadings =
  (newReading: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    for (const reading of selectQueuedBiomarkerReadings(getState()))
      if (isOutdatedBy(reading, newReading))
        dispatch(updateQueuedBiometricReading({ ...reading, isOutdated: true }))
  }

/**
 * Adds a reading to the queue, from which `ProcessBiomarkerQueue` sends it. If its glucose is dangerous, the patient gets
 * guidance, whether or not the reading arrives.
 */
export const queueReading =
  (reading: QueuedReading): AsyncAction =>
  dispatch => {
    dispatch(queueBiometricReading(reading))
    dispatch(markOutdatedReadings(reading))
    dispatch(guideGlucose(reading))
  }
