import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type ReadingAnswer } from '@zelto/wire/readings'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { BIOMARKERS, kindOfReading } from '../../readings/biomarkers'
import { type QueuedReading, takenAt } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { alertError, alertSuccess } from '../../store/creators/alerts'
import { bumpBiomarkerTemporarily, restoreBiomarker } from '../../store/creators/biomarkerActions'
import {
  dequeueBiometricReading,
  submitBiometricSuccess,
  updateQueuedBiometricReading,
} from '../../store/creators/biometrics'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { fetchBiomarkerActions } from '../fetchBiomarkerActions'
import { fetchGoal } from '../goalActions'
import { loadAnswer } from '../load'
import { sendErrorHandler } from '../statusHandlers'
import { fetchTasks } from '../taskActions'
import { choosePageAfterReading } from './choosePageAfterReading'
import { currentConnection, isConnectionLost } from './connection'
import { afterFailure, afterRequestStart } from './queueRules'

interface ReadingSendResult {
  /** Whether the back end has responded at all, with a success or with an error status. */
  hasResponse: boolean
  /** The page to open after the reading, if any. */
  nextLocation?: ResponseModalTarget
}

/** Removes a reading that has arrived from the queue, says so, and reloads everything that may have changed by it. */
const finish =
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

/**
 * Sends a reading of the queue to the back end. If that fails, the reading stays in the queue, and `afterFailure` decides
 * whether the app sends it again by itself, or asks the patient (`needsAttention`). Never rejects.
 */
export const sendBiometricRequest =
  (reading: QueuedReading): AsyncAction<Promise<ReadingSendResult>> =>
  async (dispatch, getState) => {
    const connection = currentConnection()
    /** The reading may change during the request, for example if the app shows its own guidance. */
    const latestReading = () =>
      selectQueuedBiomarkerReadings(getState()).find(({ id }) => id === reading.id) ?? reading

    // Set by `onFailure`. Stays false after a logout, when the response is ignored.
    let hasErrorStatus = false
    const onFailure = (text: string, httpStatus: number | undefined) => () => {
      hasErrorStatus = !!httpStatus
      const failed = afterFailure(latestReading(), {
        httpStatus,
        isConnectionLost: isConnectionLost(connection),
        neededAttentionBefore: reading.needsAttention,
      })
      dispatch(updateQueuedBiometricReading(failed))
      dispatch(restoreBiomarker(failed.type, takenAt(failed)))
      // No alert for a reading that the app sends again by itself.
      if (failed.status === 'WAITING' && failed.needsAttention) dispatch(alertError(text))
    }

    dispatch(updateQueuedBiometricReading(afterRequestStart(reading, connection)))
    // Today counts the reading from now on. After a failure, `restoreBiomarker` undoes that.
    dispatch(bumpBiomarkerTemporarily(reading.type, takenAt(reading)))
    const response = await dispatch(
      loadAnswer({
        run: api => api.post<ReadingAnswer | undefined>(reading.endpoint, reading.payload),
        failure: onFailure,
        defaultText: messages.readingSubmitError,
        handleStatus: sendErrorHandler,
      }),
    )
    const hasFailed = response === false
    if (hasFailed) return { hasResponse: hasErrorStatus }

    const sentReading = latestReading()
    dispatch(finish(sentReading))
    // A badge is praise. That would be out of place if an earlier request may have arrived already or was refused, or if the app
    // has warned the patient about the reading in the meantime.
    const isTooLateForBadge = reading.needsAttention || !!sentReading.hasGuidance
    const nextLocation = dispatch(choosePageAfterReading(response, sentReading, { isTooLateForBadge }))
    return { hasResponse: true, nextLocation }
  }
