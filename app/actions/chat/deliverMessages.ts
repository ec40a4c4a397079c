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
 * Sends a patient's message again every 15 seconds until it has arrived. After five more failures it counts as failed, and the
 * person can send it again or delete it. Ends with the session.
 *
 * There is no such limit for a hidden message, which the chat seems to have already (`unsentMessages.ts`). The person can't see
 * it, so they couldn't do anything about a failure.
 */
const retryInBackground =
  ({ id }: WrittenMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    for (let retries = 0; ; retries++) {
      await wait(RETRY_PAUSE_MS)
      if (!isSameSession()) return

      const message = selectUnsentMessage(getState(), id)
      // The person has deleted it.
      if (!message) return

      if (retries >= MAX_RETRIES && !isHidden(message)) {
        dispatch(sendChatMessageFailure(message))
        return
      }
      if (await dispatch(sendMessageOnce(message))) return
    }
  }

/** Sends a message. If that fails, a patient's message is sent again in the background. */
const deliverMessage =
  (message: WrittenMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const hasArrived = await dispatch(sendMessageOnce(message))
    if (hasArrived || !isSameSession()) return

    if (message.source !== 'applicant') {
      void dispatch(retryInBackground(message))
      return
    }
    // An applicant's message isn't sent again by itself: if only the response was lost, it would be in the chat twice, because
    // that chat doesn't compare ids. It has left the unsent ones if a page of the chat has shown it in the meantime.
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
    // Also for a message that was written earlier: its writer may have become a patient since.
    const source = selectAccountType(getState()) === 'applicant' ? 'applicant' : 'patient'
    const outgoing = messages.map((message): WrittenMessage => ({ ...message, source }))

    for (const message of outgoing) dispatch(sendChatMessageRequest(message))
    for (const message of outgoing) if (isSameSession()) await dispatch(deliverMessage(message))
  }
