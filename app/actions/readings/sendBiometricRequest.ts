import { messages } from '@zelto/translations/messages'
import { type ReadingAnswer } from '@zelto/wire/readings'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { isSameReading, knownValueOf } from '../../readings/KnownValue'
import { type QueuedReading, takenAt } from '../../readings/QueuedReading'
import { getUnread } from '../../storage/unreadGuidance'
import { type AsyncAction } from '../../store/actions'
import { addTemporaryCompletion } from '../../store/creators/biomarkerActions'
import { updateQueuedBiometricReading } from '../../store/creators/biometrics'
import { type RootState } from '../../store/rootReducer'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { selectPersonId } from '../../store/slices/user'
import { loadAnswer } from '../load'
import { dialogErrorHandler } from '../statusHandlers'
import { choosePageAfterReading } from './choosePageAfterReading'
import { currentConnection, isConnectionLost } from './connection'
import { finishReading, keepInQueue } from './finishReading'
import { noteMissingAnswer } from './openResponse'
import { afterFailure, afterRequestStart } from './queueRules'

interface ReadingSendResult {
  /** Whether the back end has responded at all, with a success or with an error status. */
  hasResponse: boolean
  /** The page to open after the reading, if any. */
  nextLocation?: ResponseModalTarget
}

/** The reading as it is in the queue now. During a request it may change, for example with the connection. */
const selectLatest = (state: RootState, reading: QueuedReading) =>
  selectQueuedBiomarkerReadings(state).find(({ id }) => id === reading.id) ?? reading

/** Whether the app has already said by itself what to do about the value. */
const hasGuidance =
  (reading: QueuedReading): AsyncAction<boolean> =>
  (_dispatch, getState) => {
    const value = knownValueOf(reading)
    const known = getUnread(selectPersonId(getState())).values.find(
      each => value && isSameReading(each, value),
    )
    return !!known?.guidance
  }

/**
 * Sends a reading of the queue to the back end, and chooses the page that follows. If that fails, the reading stays in the
 * queue. Never rejects.
 */
export const sendBiometricRequest =
  (reading: QueuedReading): AsyncAction<Promise<ReadingSendResult>> =>
  async (dispatch, getState) => {
    const connection = currentConnection()
    dispatch(updateQueuedBiometricReading(afterRequestStart(reading, connection)))
    // Today counts the reading from now on. If the request fails, `keepInQueue` undoes that.
    dispatch(addTemporaryCompletion(reading.type, takenAt(reading)))

    let hasErrorStatus = false
    const response = await dispatch(
      loadAnswer({
        run: api => api.post<ReadingAnswer | undefined>(reading.endpoint, reading.payload),
        // `load` calls this before `handleStatus`. So if a 401 ends the session, the queue that is stored for the patient's next
        // login already contains the changed reading.
        failure: (text, httpStatus) => {
          hasErrorStatus = !!httpStatus
          const failedReading = afterFailure(selectLatest(getState(), reading), {
            httpStatus,
            isConnectionLost: isConnectionLost(connection),
            // `reading` is still as it was before `afterRequestStart`.
            neededAttentionBefore: reading.needsAttention,
          })
          return keepInQueue(failedReading, text)
        },
        defaultText: messages.readingSubmitError,
        handleStatus: dialogErrorHandler,
      }),
    )
    const hasFailed = response === false
    if (hasFailed) {
      // What is queued again at once may still be answered in time.
      if (selectLatest(getState(), reading).status === 'WAITING')
        void dispatch(noteMissingAnswer(reading, 'failed'))
      return { hasResponse: hasErrorStatus }
    }

    const sentReading = selectLatest(getState(), reading)
    dispatch(finishReading(sentReading))
    // A badge is praise. That would be out of place if an earlier request may have arrived already or was refused, or if the app
    // has warned the patient about the reading in the meantime.
    const isTooLateForBadge = reading.needsAttention || dispatch(hasGuidance(reading))
    const nextLocation = dispatch(choosePageAfterReading(response, sentReading, { isTooLateForBadge }))
    if (!nextLocation) void dispatch(noteMissingAnswer(reading, 'nothing'))
    return { hasResponse: true, nextLocation }
  }
