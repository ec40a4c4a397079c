import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type BiomarkerSubmitResponse, type ReadingAnswer } from '@zelto/wire/readings'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { modalKindOf } from '../../navigation/modalTable'
import { GLUCOSE_GUIDANCE_MODAL_ID, REFLECTION_MODAL_ID } from '../../navigation/screenIds'
import { BIOMARKERS, kindOfReading } from '../../readings/biomarkers'
import { dangerOf, needsAttention, type QueuedReading, takenAt } from '../../readings/QueuedReading'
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
import { Line, whenNotTaken, whenSent } from './whatFollows'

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
    // The app's own guidance may have opened since this was sent, and no badge belongs above it.
    const { hasGuidance, isOutdated } =
      selectQueuedBiomarkerReadings(getState()).find(({ id }) => id === reading.id) ?? reading
    try {
      dispatch(dequeueBiometricReading(reading))
      dispatch(submitBiometricSuccess(reading.type))
      void dispatch(fetchBiomarkerActions())
      dispatch(invalidateAllHistory())
      void dispatch(fetchGoal())
      void dispatch(fetchTasks())
      dispatch(alertSuccess(intlFormatMessage(BIOMARKERS[kindOfReading(reading.type)].submitSuccessMessage)))
      const danger = dangerOf(reading)
      const response = chooseResponse(
        translateResponse<BiomarkerSubmitResponse>(getState(), answer),
        reading.hasPreviouslyFailed || hasGuidance,
        danger,
      )
      if (!response || (response.location === GLUCOSE_GUIDANCE_MODAL_ID && hasGuidance)) return undefined
      // The question about symptoms of low glucose is asked all the same: only its answer leads to what to do.
      const isOver =
        isOutdated && (danger === 'high' || (hasGuidance && response.location !== REFLECTION_MODAL_ID))
      return isOver && modalKindOf(response.location).isGuidance ? undefined : response
    } catch (error) {
      captureException(error)
      return undefined
    }
  }

/** Sends a reading of the queue. One that fails stays there. Never rejects. Nobody hears of one that only waits on. */
export const sendBiometricRequest =
  (reading: QueuedReading, line = Line.Good): AsyncAction<Promise<ReadingSendResult>> =>
  async (dispatch, getState) => {
    let nextLocation: ResponseModalTarget | undefined
    let isAnswered = true
    dispatch(submitBiometricRequest())
    dispatch(updateQueuedBiometricReading(whenSent(reading, line)))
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
          const left = whenNotTaken(sent ?? whenSent(reading, line), reading, status)
          dispatch(updateQueuedBiometricReading(left))
          dispatch(restoreBiomarker(reading.type, takenAt(reading)))
          dispatch(submitBiometricFailure())
          if (isAnswered || needsAttention(left)) dispatch(alertError(text))
        },
        defaultText: messages.readingSubmitError,
        handleStatus: sendErrorHandler,
      }),
    )
    return { isAnswered, hasPreviouslyFailedToSend: !isSent || reading.hasPreviouslyFailed, nextLocation }
  }
