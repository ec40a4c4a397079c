import { type BiomarkerReadingType } from '../../readings/biomarkers'
import { type QueuedReading } from '../../readings/QueuedReading'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

const withReading = (reading: QueuedReading) => ({ reading })

export const queueBiometricReading = creator(ActionType.QUEUE_BIOMETRIC_READING, withReading)
export const dequeueBiometricReading = creator(ActionType.DEQUEUE_BIOMETRIC_READING, withReading)
export const updateQueuedBiometricReading = creator(ActionType.UPDATE_QUEUED_BIOMETRIC_READING, withReading)

/** A reading has reached the back end: all that shows readings has to load anew. */
export const submitBiometricSuccess = creator(
  ActionType.SUBMIT_BIOMETRIC_SUCCESS,
  (biometricType: BiomarkerReadingType) => ({ biometricType }),
)
