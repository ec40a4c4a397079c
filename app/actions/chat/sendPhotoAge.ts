import { parseTime } from '@zelto/utils/parseTime'
import { type ServerChatMessage } from '@zelto/wire/chat'
import { patientApi } from '../../api/patientApi'
import { retryTemporaryFailures } from '../../api/retryTemporaryFailures'
import { type AsyncAction } from '../../store/actions'
import { type WrittenMessage } from '../../store/unsentMessages'
import { sessionCheck } from '../sessionCheck'
import { fetchChatMessages } from './fetchChatMessages'
import { postText } from './postChatMessage'
import { photoAge } from './withAge'

/**
 * Says below a photo that has just arrived how old it is, if it has waited. An earlier try may have brought it in time, and only the answer
 * got lost. The back end then answers with the message as it was stored at that time, and nothing has to be said.
 */
export const sendPhotoAge =
  (message: WrittenMessage, storedMessage: ServerChatMessage | undefined): AsyncAction =>
  (dispatch, getState) => {
    const storedAt = parseTime(storedMessage?.sent_on).getTime()
    // Stored nearer to this moment than to that of the photo.
    const isStoredLate = storedAt - message.sentOn.getTime() > Math.abs(Date.now() - storedAt)
    if (!message.pictureURLs?.length || !isStoredLate) return

    const isSameSession = sessionCheck(getState)
    void retryTemporaryFailures(async () => {
      // A later try says how old the photo is by then.
      const age = photoAge(message)
      if (!age || !isSameSession()) return
      // With one more digit than that of any other message, this token is its own. So the text arrives once.
      await postText(patientApi(getState()), age, `${message.id}1`)
      if (isSameSession()) void dispatch(fetchChatMessages())
    })
  }
