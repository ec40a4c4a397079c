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

/** The clocks of phones are hardly ever further ahead than five minutes. */
const MAX_CLOCK_ERROR_MS = 300_000

/**
 * Returns a time, by the clock of the back end, that is earlier than the arrival of a message that is sent now. An older message
 * in the chat with the same text must therefore be another one (`arrivesAfter`).
 */
const earliestArrival = (state: RootState) => {
  const newest = selectNewestMessage(state)?.sentOn.getTime() ?? 0
  if (selectHasNewestMessages(state)) return newest
  // The chat may have newer messages that aren't loaded yet. They are older than now, but the phone's clock may be fast.
  return Math.max(newest, Date.now() - MAX_CLOCK_ERROR_MS)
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

    const arrivesAfter = earliestArrival(state)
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
