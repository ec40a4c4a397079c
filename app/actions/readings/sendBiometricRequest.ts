import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type BiomarkerSubmitResponse, type ReadingAnswer } from '@zelto/wire/readings'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { LOW_GLUCOSE_MODAL_ID } from '../../navigation/screenIds'
import { BIOMARKERS, kindOfReading } from '../../readings/biomarkers'
import { isLowGlucose, type QueuedReading, takenAt } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { alertError, alertSuccess } from '../../store/creators/alerts'
import { bumpBiomarkerTemporarily, restoreBiomarker } from '../../store/creators/biomarkerActions'
import {
  dequeueBiometricReading,
  submitBiometricFailure,
  submitBiometricRequest,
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
import { chooseResponse } from './chooseResponse'

export interface ReadingSendResult {
  /** Whether the back end has taken or refused it. */
  isAnswered: boolean
  /** In this or an earlier attempt. */
  hasPreviouslyFailedToSend: boolean
  /** What the answer calls for. */
  nextLocation?: ResponseModalTarget
}

/**
 * The back end has the reading now, so it must not be sent again: an error in what follows is only reported. Gives what
 * the answer calls for.
 */
const finish =
  (reading: QueuedReading, answer: ReadingAnswer | undefined): AsyncAction<ResponseModalTarget | undefined> =>
  (dispatch, getState) => {
    // It may have opened since this was sent, and no badge belongs above it.
    const { hasGuidance } =
      selectQueuedBiomarkerReadings(getState()).find(({ id }) => id === reading.id) ?? reading
    try {
      dispatch(dequeueBiometricReading(reading))
      dispatch(submitBiometricSuccess(reading.type))
      void dispatch(fetchBiomarkerActions())
      dispatch(invalidateAllHistory())
      void dispatch(fetchGoal())
      void dispatch(fetchTasks())
      dispatch(alertSuccess(intlFormatMessage(BIOMARKERS[kindOfReading(reading.type)].submitSuccessMessage)))
      const response = chooseResponse(
        translateResponse<BiomarkerSubmitResponse>(getState(), answer),
        reading.hasPreviouslyFailed || hasGuidance,
        isLowGlucose(reading),
      )
      return response?.location === LOW_GLUCOSE_MODAL_ID && hasGuidance ? undefined : response
    } catch (error) {
      captureException(error)
      return undefined
    }
  }

const keepForLater =
  (reading: QueuedReading, isStillWaiting: boolean, status?: number): AsyncAction =>
  dispatch => {
    // With the session the back end has refused the reading, so it never arrived, and goes by itself after the login. But
    // only once: one that is always refused would end each session.
    const isUnsent = status === 401 && !reading.hasEndedSession
    dispatch(
      updateQueuedBiometricReading({
        ...reading,
        status: 'ERROR',
        hasPreviouslyFailed: !(isUnsent || isStillWaiting) || reading.hasPreviouslyFailed,
        ...(isUnsent && { hasEndedSession: true }),
      }),
    )
    dispatch(restoreBiomarker(reading.type, takenAt(reading)))
    dispatch(submitBiometricFailure())
  }

/**
 * Sends a reading of the queue. One that fails stays there. Never rejects. If the phone says that the internet can't be
 * reached, this is only a try until it can: without an answer the reading waits on, and nobody hears of it.
 */
export const sendBiometricRequest =
  (reading: QueuedReading, isReachable = true): AsyncAction<Promise<ReadingSendResult>> =>
  async (dispatch, getState) => {
    let nextLocation: ResponseModalTarget | undefined
    let isAnswered = true
    dispatch(submitBiometricRequest())
    dispatch(updateQueuedBiometricReading({ ...reading, status: 'SENDING', isTry: !isReachable }))
    dispatch(bumpBiomarkerTemporarily(reading.type, takenAt(reading)))
    const isSent = await dispatch(
      load({
        run: api => api.post<ReadingAnswer | undefined>(reading.endpoint, reading.payload),
        success: answer => () => {
          nextLocation = dispatch(finish(reading, answer))
        },
        failure: (text, status) => () => {
          isAnswered = !!status
          const sent = selectQueuedBiomarkerReadings(getState()).find(({ id }) => id === reading.id)
          const isStillWaiting = !!sent?.isTry && !isAnswered
          dispatch(keepForLater(reading, isStillWaiting, status))
          if (!isStillWaiting) dispatch(alertError(text))
        },
        defaultText: messages.readingSubmitError,
        handleStatus: sendErrorHandler,
      }),
    )
    return { isAnswered, hasPreviouslyFailedToSend: !isSent || reading.hasPreviouslyFailed, nextLocation }
  }
