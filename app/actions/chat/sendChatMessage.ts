import { downloadPicture, savePictureCopy } from '@zelto/platform/keptPictures'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type AsyncAction } from '../../store/actions'
import { type ChatMessage } from '../../store/chatMessages'
import { alertError } from '../../store/creators/alerts'
import { sendChatMessageRequest } from '../../store/creators/chat'
import { type RootState } from '../../store/rootReducer'
import { selectAuthToken } from '../../store/slices/auth'
import {
  selectHasNewestMessages,
  selectNewestMessage,
  selectUnsentMessage,
  selectUnsentMessages,
} from '../../store/slices/chat'
import { selectAccountType, selectUserId } from '../../store/slices/user'
import { type ChatRow, isHidden, isUnsent, type WrittenMessage } from '../../store/unsentMessages'
import { sessionCheck } from '../sessionCheck'
import { deliverMessage } from './deliverMessage'

let latestId = 0

/** The time, or the next number that no other message has: the back end would take both for one. */
const freeId = (state: RootState) => {
  latestId = Math.max(Date.now(), latestId + 1)
  while (selectUnsentMessage(state, latestId)) latestId += 1
  return latestId
}

/** The clock of a phone is rarely further ahead than this. */
const CLOCK_ERROR_MS = 300_000

/** A message that is written now arrives later than this, in the time of the back end. */
const earliestArrival = (state: RootState) => {
  const newest = selectNewestMessage(state)?.sentOn.getTime() ?? 0
  if (selectHasNewestMessages(state)) return newest
  // The back end may have newer messages than the list. How new they are only the phone's clock tells.
  return Math.max(newest, Date.now() - CLOCK_ERROR_MS)
}

/** Shows the messages at once, and sends them one after the other. Done once the first try of each has settled. */
const send =
  (...written: WrittenMessage[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const source = selectAccountType(getState()) === 'applicant' ? 'applicant' : 'patient'
    const outgoing = written.map((message): WrittenMessage => ({ ...message, source }))
    for (const message of outgoing) dispatch(sendChatMessageRequest(message))
    for (const message of outgoing) if (isSameSession()) await dispatch(deliverMessage(message))
  }

/**
 * Sends a text, a picture, or both as two messages. Applicants send only the text. Done once the first try has settled:
 * gives false if the message has failed for good.
 */
export const sendChatMessage =
  (text: string, sentOn: Date, picture?: string | null): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!selectAuthToken(getState())) return false
    const arrivesAfter = earliestArrival(getState())
    const written: WrittenMessage[] = []
    if (text) written.push({ id: freeId(getState()), sentOn, content: text, arrivesAfter })
    if (picture && selectAccountType(getState()) !== 'applicant') {
      void savePictureCopy(String(selectUserId(getState())), picture)
      written.push({ id: freeId(getState()), sentOn, content: '', pictureURLs: [picture], arrivesAfter })
    }
    if (!written.length) return false

    await dispatch(send(...written))
    return !written.some(({ id }) => selectUnsentMessage(getState(), id)?.state === 'failed')
  }

/** For a message that the back end has, but the care team didn't get. Its picture is on the website. */
const writeAnew =
  ({ content, sentOn, pictureURLs: [url] }: ChatMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const picture = url && (await downloadPicture(url))
    if (!isSameSession()) return
    if (url && !picture) dispatch(alertError(intlFormatMessage(messages.chatMessageNotSent)))
    else await dispatch(sendChatMessage(content, sentOn, picture))
  }

/** Sends a message again that has failed. An unsent one keeps its id, so that it arrives only once. */
export const resendChatMessage =
  (message: ChatRow): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isUnsent(message)) {
      await dispatch(writeAnew(message))
      return
    }
    // While the person was asked what to do, it may have arrived, or may be on its way again.
    const unsent = selectUnsentMessage(getState(), message.id)
    if (unsent?.state === 'failed') await dispatch(send(unsent))
  }

/** Sends failed messages again that are hidden. They seem to have arrived, and the back end has to confirm it. */
export const confirmHiddenMessages = (): AsyncAction => (dispatch, getState) => {
  for (const message of selectUnsentMessages(getState()).filter(isHidden))
    void dispatch(resendChatMessage(message))
}
