import { wait } from '@zelto/utils/wait'
import { type AsyncAction } from '../../store/actions'
import { sendChatMessageFailure, sendChatMessageRequest } from '../../store/creators/chat'
import { selectUnsentMessage } from '../../store/slices/chat'
import { selectAccountType } from '../../store/slices/user'
import { isHidden, type WrittenMessage } from '../../store/unsentMessages'
import { sessionCheck } from '../sessionCheck'
import { sendMessageOnce } from './sendMessageOnce'

const RETRY_PAUSE_MS = 15_000
const MAX_RETRIES = 5

/**
 * Sends a patient's message again every 15 seconds. Ends when the message has arrived, when the person has deleted it, or with
 * the session. After five more failures the message counts as failed: the person can then send it again or delete it.
 *
 * A hidden message never counts as failed, since the person can't see it. The store hides a message as soon as the chat has one
 * that looks like it (`hideArrivedMessages`), and this function goes on until the back end confirms that it is the same.
 */
const retryInBackground =
  ({ id }: WrittenMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    for (let retries = 0; ; retries++) {
      await wait(RETRY_PAUSE_MS)
      if (!isSameSession()) return

      const message = selectUnsentMessage(getState(), id)
      const isDeleted = !message
      if (isDeleted) return

      if (retries >= MAX_RETRIES && !isHidden(message)) {
        dispatch(sendChatMessageFailure(message))
        return
      }
      const isDone = await dispatch(sendMessageOnce(message))
      if (isDone) return
    }
  }

/** Sends a message. If that fails, a patient's message is sent again in the background. */
const deliverMessage =
  (message: WrittenMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const isDone = await dispatch(sendMessageOnce(message))
    if (isDone || !isSameSession()) return

    if (message.source !== 'applicant') {
      void dispatch(retryInBackground(message))
      return
    }
    // The back end doesn't compare the ids of applicants' messages. If only the response was lost, the message would be in the
    // chat twice, so the app doesn't send it again by itself. The message is no longer unsent if the chat has shown it in the
    // meantime.
    const unsent = selectUnsentMessage(getState(), message.id)
    if (unsent) dispatch(sendChatMessageFailure(unsent))
  }

/**
 * Shows messages in the chat at once, and sends them one after the other. Resolves when each was sent for the first time, whether
 * or not it has arrived.
 */
export const deliverMessages =
  (messages: WrittenMessage[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    // A message that was written earlier may have another source: since then, the applicant has become a patient.
    const source = selectAccountType(getState()) === 'applicant' ? 'applicant' : 'patient'
    const outgoing = messages.map((message): WrittenMessage => ({ ...message, source }))

    for (const message of outgoing) dispatch(sendChatMessageRequest(message))
    for (const message of outgoing) if (isSameSession()) await dispatch(deliverMessage(message))
  }
