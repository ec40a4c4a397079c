import { intlFormatMessage } from '@zelto/utils/messages'
import { BIOMARKERS, kindOfReading } from '../../readings/biomarkers'
import { type QueuedReading, takenAt } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { alertError, alertSuccess } from '../../store/creators/alerts'
import { removeTemporaryCompletion } from '../../store/creators/biomarkerActions'
import {
  dequeueBiometricReading,
  submitBiometricSuccess,
  updateQueuedBiometricReading,
} from '../../store/creators/biometrics'
import { fetchBiomarkerActions } from '../fetchBiomarkerActions'
import { fetchGoal } from '../goalActions'
import { fetchTasks } from '../taskActions'

/** Keeps a reading in the queue, after `afterFailure` has decided what happens to it. */
export const keepInQueue =
  (failedReading: QueuedReading, errorText: string): AsyncAction =>
  dispatch => {
    const { type, status, needsAttention } = failedReading
    dispatch(updateQueuedBiometricReading(failedReading))
    dispatch(removeTemporaryCompletion(type, takenAt(failedReading)))
    // No alert for a reading that the app sends again by itself.
    if (status === 'WAITING' && needsAttention) dispatch(alertError(errorText))
  }

/** Removes a reading that has arrived from the queue, says so, and reloads everything that may have changed by it. */
export const finishReading =
  (reading: QueuedReading): AsyncAction =>
  dispatch => {
    dispatch(dequeueBiometricReading(reading))
    dispatch(submitBiometricSuccess(reading.type))
    void dispatch(fetchBiomarkerActions())
    dispatch(invalidateAllHistory())
    void dispatch(fetchGoal())
    void dispatch(fetchTasks())
    dispatch(alertSuccess(intlFormatMessage(BIOMARKERS[kindOfReading(reading.type)].submitSuccessMessage)))
  }
