import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type BiomarkerSubmitResponse, type ReadingAnswer } from '@zelto/wire/readings'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { BIOMARKERS, kindOfReading } from '../../readings/biomarkers'
import { dangerOf, type QueuedReading, takenAt } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { alertError, alertSuccess } from '../../store/creators/alerts'
import { bumpBiomarkerTemporarily, restoreBiomarker } from '../../store/creators/biomarkerActions'
import {
  dequeueBiometricReading,
  submitBiometricSuccess,
  updateQueuedBiometricReading,
} from '../../store/creators/biometrics'
import { translateResponse } from '../../store/feedback'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { fetchGoal } from '../goalActions'
import { load } from '../load'
import { fetchBiomarkerActions } from '../patientActionsApi'
import { sendErrorHandler } from '../statusHandlers'
import { fetchTasks } from '../taskActions'
import { chooseResponse, mayOpen } from './chooseResponse'
import { currentConnection, isLost } from './connection'
import { whenFailed, whenSent } from './queueRules'

interface ReadingSendResult {
  /** Whether the back end has taken or refused the reading. */
  isAnswered: boolean
  /** What the answer calls for. */
  nextLocation?: ResponseModalTarget
}

/** Takes a reading that has arrived out of the queue, and has the app load anew what depends on it. */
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

/** Sends a reading of the queue. One that fails stays there (`whenFailed`). Never rejects. */
export const sendBiometricRequest =
  (reading: QueuedReading): AsyncAction<Promise<ReadingSendResult>> =>
  async (dispatch, getState) => {
    const result: ReadingSendResult = { isAnswered: false }
    const connection = currentConnection()
    const neededAttention = reading.needsAttention
    /** The reading as it is when the answer comes. The app may have opened its own guidance by then. */
    const readQueued = () =>
      selectQueuedBiomarkerReadings(getState()).find(({ id }) => id === reading.id) ?? reading

    const succeed = (answer: ReadingAnswer | undefined) => () => {
      result.isAnswered = true
      const sent = readQueued()
      try {
        dispatch(finish(sent))
        const response = chooseResponse(translateResponse<BiomarkerSubmitResponse>(getState(), answer), {
          isLate: neededAttention || sent.hasGuidance,
          danger: dangerOf(sent),
        })
        if (response && mayOpen(response, sent)) result.nextLocation = response
      } catch (error) {
        // The back end has the reading, so it must not be sent again.
        captureException(error)
      }
    }

    const fail = (text: string, status: number | undefined) => () => {
      result.isAnswered = !!status
      const failed = whenFailed(readQueued(), {
        status,
        isConnectionLost: isLost(connection),
        neededAttention,
      })
      dispatch(updateQueuedBiometricReading(failed))
      dispatch(restoreBiomarker(failed.type, takenAt(failed)))
      // Nobody has to hear of a reading that goes again by itself.
      if (failed.status === 'WAITING' && failed.needsAttention) dispatch(alertError(text))
    }

    dispatch(updateQueuedBiometricReading(whenSent(reading, connection)))
    dispatch(bumpBiomarkerTemporarily(reading.type, takenAt(reading)))
    await dispatch(
      load({
        run: api => api.post<ReadingAnswer | undefined>(reading.endpoint, reading.payload),
        success: succeed,
        failure: fail,
        defaultText: messages.readingSubmitError,
        handleStatus: sendErrorHandler,
      }),
    )
    return result
  }
