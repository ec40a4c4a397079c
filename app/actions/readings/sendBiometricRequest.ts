import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type ReadingAnswer } from '@zelto/wire/readings'
import { glucoseGuidance, type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { GLUCOSE_GUIDANCE_MODAL_ID } from '../../navigation/screenIds'
import { BIOMARKERS, kindOfReading } from '../../readings/biomarkers'
import { getGlucoseDanger, type QueuedReading, takenAt } from '../../readings/QueuedReading'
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
import { fetchBiomarkerActions } from '../fetchBiomarkerActions'
import { fetchGoal } from '../goalActions'
import { loadAnswer } from '../load'
import { sendErrorHandler } from '../statusHandlers'
import { fetchTasks } from '../taskActions'
import { chooseResponse, mayOpen } from './chooseResponse'
import { currentConnection, isLost } from './connection'
import { isFollowedByLow } from './guideGlucose'
import { whenFailed, whenSent } from './queueRules'

interface ReadingSendResult {
  /** Whether the back end has taken or refused the reading. */
  isAnswered: boolean
  /** The page that opens after the answer. */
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

/** The page that opens after the answer to a reading, if any. */
const choosePage =
  (
    answer: ReadingAnswer | undefined,
    reading: QueuedReading,
    isLate: boolean,
  ): AsyncAction<ResponseModalTarget | undefined> =>
  (_dispatch, getState) => {
    const danger = getGlucoseDanger(reading)
    let page: ResponseModalTarget | undefined
    try {
      page = chooseResponse(translateResponse(getState(), answer), { isLate, danger })
    } catch (error) {
      captureException(error)
      // The answer makes no sense, but it may have said what to do.
      if (danger !== 'none') page = glucoseGuidance(danger)
    }
    if (!page || !mayOpen(page, reading)) return undefined
    // It would take the place of the app's own guidance for the low value.
    const isWrong =
      danger === 'high' &&
      page.location === GLUCOSE_GUIDANCE_MODAL_ID &&
      isFollowedByLow(reading, selectQueuedBiomarkerReadings(getState()))
    return isWrong ? undefined : page
  }

/** Sends a reading of the queue. One that fails stays there (`whenFailed`). Never rejects. */
export const sendBiometricRequest =
  (reading: QueuedReading): AsyncAction<Promise<ReadingSendResult>> =>
  async (dispatch, getState) => {
    // Both may be different when the request ends.
    const connection = currentConnection()
    const neededAttention = reading.needsAttention
    /** The reading as it is when the answer comes. The app may have opened its own guidance by then. */
    const readQueued = () =>
      selectQueuedBiomarkerReadings(getState()).find(({ id }) => id === reading.id) ?? reading

    let isRefused = false
    const fail = (text: string, status: number | undefined) => () => {
      isRefused = !!status
      const isConnectionLost = isLost(connection)
      const failed = whenFailed(readQueued(), { status, isConnectionLost, neededAttention })
      dispatch(updateQueuedBiometricReading(failed))
      dispatch(restoreBiomarker(failed.type, takenAt(failed)))
      // The patient hears of a reading that was refused, or may have arrived. Any other is sent again by itself.
      if (failed.status === 'WAITING' && failed.needsAttention) dispatch(alertError(text))
    }

    dispatch(updateQueuedBiometricReading(whenSent(reading, connection)))
    dispatch(bumpBiomarkerTemporarily(reading.type, takenAt(reading)))
    const answer = await dispatch(
      loadAnswer({
        run: api => api.post<ReadingAnswer | undefined>(reading.endpoint, reading.payload),
        failure: fail,
        defaultText: messages.readingSubmitError,
        handleStatus: sendErrorHandler,
      }),
    )
    const hasFailed = answer === false
    if (hasFailed) return { isAnswered: isRefused }

    const sent = readQueued()
    dispatch(finish(sent))
    const isLate = neededAttention || !!sent.hasGuidance
    return { isAnswered: true, nextLocation: dispatch(choosePage(answer, sent, isLate)) }
  }
