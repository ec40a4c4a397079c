import { savePictureCopy } from '@zelto/platform/keptPictures'
import { type AsyncAction } from '../../store/actions'
import { type RootState } from '../../store/rootReducer'
import { selectAuthToken } from '../../store/slices/auth'
import { selectHasNewestMessages, selectNewestMessage, selectUnsentMessage } from '../../store/slices/chat'
import { selectAccountType, selectUserId } from '../../store/slices/user'
import { type WrittenMessage } from '../../store/unsentMessages'
import { deliverMessages } from './deliverMessages'

let latestId = 0

/** Returns the current time, or the next number that isn't taken: the back end would drop a second message with the same id. */
const createId = (state: RootState) => {
  latestId = Math.max(Date.now(), latestId + 1)
  while (selectUnsentMessage(state, latestId)) latestId += 1
  return latestId
}

/** How far the clock of a phone may be ahead: hardly ever more than five minutes. */
const MAX_CLOCK_ERROR_MS = 300_000

/**
 * If the response to a new message gets lost, the app looks in the chat for a message with the same text. Somebody may have
 * written "Yes" before, so only messages after this time count (`arrivesAfter`): that of the newest message which the chat has
 * now. Like all times in the chat, it is by the clock of the back end.
 */
const timeOfNewestMessage = (state: RootState) => {
  const newestLoaded = selectNewestMessage(state)?.sentOn.getTime() ?? 0
  if (selectHasNewestMessages(state)) return newestLoaded
  // The newest messages aren't loaded, so the present time stands for theirs. If the phone's clock is fast, that would be later
  // than the new message itself, which the app then couldn't find.
  return Math.max(newestLoaded, Date.now() - MAX_CLOCK_ERROR_MS)
}

/**
 * Sends a text, a picture, or both as two messages. Applicants can only send a text. Resolves when each message was sent for the
 * first time. The result is false if there was nothing to send, or if a message has failed for good; others are sent again in the
 * background.
 */
export const sendChatMessage =
  (text: string, sentOn: Date, picture?: string | null): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState()
    if (!selectAuthToken(state)) return false

    const arrivesAfter = timeOfNewestMessage(state)
    const written: WrittenMessage[] = []
    if (text) written.push({ id: createId(state), sentOn, content: text, arrivesAfter })
    if (picture && selectAccountType(state) !== 'applicant') {
      void savePictureCopy(String(selectUserId(state)), picture)
      written.push({ id: createId(state), sentOn, content: '', pictureURLs: [picture], arrivesAfter })
    }
    if (!written.length) return false

    await dispatch(deliverMessages(written))
    return !written.some(({ id }) => selectUnsentMessage(getState(), id)?.state === 'failed')
  }
