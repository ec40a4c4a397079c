import { captureException } from '@zelto/platform/crashReporter'
import { errorStatus, reportProgramError } from '../../api/apiError'
import { patientApi } from '../../api/patientApi'
import { type AsyncAction } from '../../store/actions'
import { selectUnsentMessage } from '../../store/slices/chat'
import { isHidden, type WrittenMessage } from '../../store/unsentMessages'
import { sessionCheck } from '../sessionCheck'
import { loginErrorHandler } from '../statusHandlers'
import { addSentMessage } from './addSentMessage'
import { fetchChatMessages } from './fetchChatMessages'
import { postChatMessage } from './postChatMessage'

/**
 * Loads the newest messages, and returns whether this one seems to be among them. The store then has hidden or removed it from
 * the unsent ones.
 */
const isInChat =
  ({ id }: WrittenMessage): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    await dispatch(fetchChatMessages())
    const unsent = selectUnsentMessage(getState(), id)
    return !unsent || isHidden(unsent)
  }

/**
 * Sends a message, and moves it into the chat if it has arrived. Returns whether the message is done with: it has arrived, or the
 * session has ended. False means that it has to be sent again. Never rejects.
 */
export const sendMessageOnce =
  (message: WrittenMessage): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    try {
      const storedMessage = await postChatMessage(patientApi(getState()), message)
      // After a logout, nobody sends the message again. `keepUnsentChatMessages` restores it when the person logs in.
      if (!isSameSession()) return true

      // Without the message in the response, only the chat shows whether it has arrived.
      if (!storedMessage && !(await dispatch(isInChat(message))))
        throw new Error('The answer to a chat message holds no message')

      // The message has arrived, so an error from here on must not make the app send it again.
      if (isSameSession()) dispatch(addSentMessage(message, storedMessage)).catch(captureException)
      return true
    } catch (error) {
      reportProgramError(error)
      // The back end has ended the session, so no other try would get through.
      if (errorStatus(error) === 401 && isSameSession()) await dispatch(loginErrorHandler(401))
      return !isSameSession()
    }
  }
