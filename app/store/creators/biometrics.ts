import { type BiomarkerReadingType } from '../../readings/biomarkers'
import { type QueuedReading } from '../../readings/QueuedReading'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

export const submitBiometricRequest = creator(ActionType.SUBMIT_BIOMETRIC_REQUEST)
/** A reading has reached the back end. */
export const submitBiometricSuccess = creator(
  ActionType.SUBMIT_BIOMETRIC_SUCCESS,
  (biometricType: BiomarkerReadingType) => ({ biometricType }),
)
export const submitBiometricFailure = creator(ActionType.SUBMIT_BIOMETRIC_FAILURE)

const withReading = (reading: QueuedReading) => ({ reading })

export const queueBiometricReading = creator(ActionType.QUEUE_BIOMETRIC_READING, withReading)
export const dequeueBiometricReading = creator(ActionType.DEQUEUE_BIOMETRIC_READING, withReading)
export const updateQueuedBiometricReading = creator(ActionType.UPDATE_QUEUED_BIOMETRIC_READING, withReading)

export const dismissBiometricMessages = creator(ActionType.DISMISS_BIOMETRIC_MESSAGES)
