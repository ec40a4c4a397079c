import { isOutdatedAtEntry, isOutdatedBy, type QueuedReading } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { queueBiometricReading, updateQueuedBiometricReading } from '../../store/creators/biometrics'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { guideGlucose } from './guideGlucose'

/**
 * Marks the readings for which guidance would be harmful from now on: earlier ones (`isOutdatedBy`), or the new one itself
 * (`isOutdatedAtEntry`). The mark stays, because one of two readings may leave the queue before the back end responds to the other.
 */
const markOutdatedReadings =
  (newReading: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    const queue = selectQueuedBiomarkerReadings(getState())
    const outdated = queue.filter(reading => isOutdatedBy(reading, newReading))
    if (queue.some(reading => isOutdatedAtEntry(newReading, reading))) outdated.push(newReading)
    for (const reading of outdated) dispatch(updateQueuedBiometricReading({ ...reading, isOutdated: true }))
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
