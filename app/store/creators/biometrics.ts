import { type BiomarkerReadingType } from '../../readings/biomarkers'
import { type QueuedReading } from '../../readings/QueuedReading'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

const withReading = (reading: QueuedReading) => ({ reading })

export const queueBiometricReading = creator(ActionType.QUEUE_BIOMETRIC_READING, withReading)
export const dequeueBiometricReading = creator(ActionType.DEQUEUE_BIOMETRIC_READING, withReading)
export const updateQueuedBiometricReading = creator(ActionType.UPDATE_QUEUED_BIOMETRIC_READING, withReading)

/** The back end has a new reading, so everything that shows readings has to be loaded again. */
export const submitBiometricSuccess = creator(
  ActionType.SUBMIT_BIOMETRIC_SUCCESS,
  (biometricType: BiomarkerReadingType) => ({ biometricType }),
)
