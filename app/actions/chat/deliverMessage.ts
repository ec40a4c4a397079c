import { captureException } from '@zelto/platform/crashReporter'
import { wait } from '@zelto/utils/wait'
import { reportProgramError } from '../../api/apiError'
import { patientApi } from '../../api/patientApi'
import { type AsyncAction } from '../../store/actions'
import { sendChatMessageFailure } from '../../store/creators/chat'
import { selectUnsentMessage } from '../../store/slices/chat'
import { isHidden, type WrittenMessage } from '../../store/unsentMessages'
import { sessionCheck } from '../sessionCheck'
import { addSentMessage } from './addSentMessage'
import { fetchChatMessages } from './fetchChatMessages'
import { postChatMessage } from './postChatMessage'

const RETRY_MS = 15_000
const MAX_TRIES = 6

/** For an answer that doesn't have the message in it. Then only the newest page tells whether the message has arrived. */
const checkArrival =
  ({ id }: WrittenMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(fetchChatMessages())
    const unsent = selectUnsentMessage(getState(), id)
    if (unsent && !isHidden(unsent)) throw new Error('The answer to a chat message holds no message')
  }

/** Sends a message once, and gives whether it has arrived. */
const tryOnce =
  (message: WrittenMessage, isSameSession: () => boolean): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const stored = await postChatMessage(patientApi(getState()), message)
      if (!stored && isSameSession()) await dispatch(checkArrival(message))
      // The message has arrived, and must not be sent again. So errors in what follows are only reported.
      if (isSameSession()) dispatch(addSentMessage(message, stored)).catch(captureException)
      return true
    } catch (error) {
      reportProgramError(error)
      return false
    }
  }

/**
 * Tries a message again every 15 seconds, and gives up after 90. A hidden message seems to have arrived already, so it is
 * tried until the back end confirms it.
 */
const keepTrying =
  ({ id }: WrittenMessage, isSameSession: () => boolean): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    for (let tries = 1; ; tries++) {
      await wait(RETRY_MS)
      if (!isSameSession()) return
      const message = selectUnsentMessage(getState(), id)
      // The person may have deleted it.
      if (!message) return

      if (tries >= MAX_TRIES && !isHidden(message)) {
        dispatch(sendChatMessageFailure(message))
        return
      }
      if (await dispatch(tryOnce(message, isSameSession))) return
    }
  }

/**
 * Sends a message until it has arrived or has failed. Done once the first try has settled: the others follow in the
 * background. A logout ends them.
 */
export const deliverMessage =
  (message: WrittenMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const hasArrived = await dispatch(tryOnce(message, isSameSession))
    if (hasArrived || !isSameSession()) return

    if (message.source !== 'applicant') {
      void dispatch(keepTrying(message, isSameSession))
      return
    }
    // An applicant's message is tried once: the back end would take another try for another message. If it has arrived all
    // the same, a page may have shown it meanwhile, and it is no longer among the unsent ones.
    const unsent = selectUnsentMessage(getState(), message.id)
    if (unsent) dispatch(sendChatMessageFailure(unsent))
  }
