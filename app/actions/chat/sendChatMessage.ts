import { sendMarketingEvents } from '@zelto/experiences/sendMarketingEvents'
import { captureException } from '@zelto/platform/crashReporter'
import { appendFile } from '@zelto/platform/fileTransfer'
import { forgetPicture, keepPicture } from '@zelto/platform/keptPictures'
import { wait } from '@zelto/utils/wait'
import { type SendChatAnswer, type SendChatRequest, type ServerChatMessage } from '@zelto/wire/chat'
import { reportProgramError } from '../../api/apiError'
import { CHAT_ENDPOINT } from '../../api/endpoints'
import { type PAClient } from '../../api/PAClient'
import { patientApi } from '../../api/patientApi'
import { type AsyncAction } from '../../store/actions'
import { type ChatRow } from '../../store/chatMessages'
import {
  dequeueChatMessage,
  sendChatMessageFailure,
  sendChatMessageRequest,
  sendChatMessageSuccess,
  type UnsentChatMessage,
} from '../../store/creators/chat'
import { type RootState } from '../../store/rootReducer'
import { selectAuthToken, selectLoggedOutAt } from '../../store/slices/auth'
import { selectNewestMessage, selectQueuedChatMessages } from '../../store/slices/chat'
import { selectWebsiteURL } from '../../store/slices/config'
import { selectEnrollmentUser } from '../../store/slices/enrollment'
import { selectAccountType, selectUserId } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'
import { fetchAssistantSearch } from './fetchAssistantSearch'
import { fetchChatMessages } from './fetchChatMessages'
import { type Happening, nextStep, RETRY_MS } from './nextStep'
import { sendApplicantChatMessage } from './sendApplicantChatMessage'

const isApplicant = (state: RootState) => selectAccountType(state) === 'applicant'

const post = async (api: PAClient, { id, content, pictureURLs }: UnsentChatMessage) => {
  const token = String(id)
  const picture = pictureURLs?.[0]
  if (!picture) {
    const request: SendChatRequest = { message: content, client_token: token }
    return api.post<SendChatAnswer | undefined>(CHAT_ENDPOINT, request)
  }
  const form = new FormData()
  form.append('client_token', token)
  await appendFile(form, 'photo', picture, 'photo.jpg', 'image/jpeg')
  return api.postForm<SendChatAnswer | undefined>(CHAT_ENDPOINT, form)
}

/** Takes a message out of the queue for good, because it was sent or the person doesn't want to send it any more. */
export const removeQueuedMessage =
  (entry: UnsentChatMessage): AsyncAction =>
  (dispatch, getState) => {
    dispatch(dequeueChatMessage(entry))
    const owner = String(selectUserId(getState()))
    for (const uri of entry.pictureURLs ?? []) void forgetPicture(owner, uri)
  }

/** Tells the marketing service that an applicant has written. */
const logMessageSentEventToBraze = (state: RootState, { sentOn }: UnsentChatMessage) => {
  const zeltoId = selectEnrollmentUser(state)?.zeltoId
  const events = [{ name: 'MESSAGE_SENT', time: sentOn.toISOString() }]
  if (zeltoId) sendMarketingEvents(patientApi(state), zeltoId, { events })
}

/** The back end has the message. So it must not be sent again, and errors in what follows are only reported. */
const finish =
  (entry: UnsentChatMessage, message: ServerChatMessage | undefined): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      dispatch(removeQueuedMessage(entry))
      if (message) dispatch(sendChatMessageSuccess(message, selectWebsiteURL(getState())))
      if (isApplicant(getState())) logMessageSentEventToBraze(getState(), entry)
      else if (message?.is_assistant_eligible) await dispatch(fetchAssistantSearch(message.id))
      else await dispatch(fetchChatMessages())
    } catch (error) {
      captureException(error)
    }
  }

const findQueued = (state: RootState, id: number) =>
  selectQueuedChatMessages(state).find(entry => entry.id === id)

/** For an answer without the message in it: only the newest page can tell then whether the back end has the message. */
const checkArrival =
  ({ id }: UnsentChatMessage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(fetchChatMessages())
    if (findQueued(getState(), id)?.arrivedAs === undefined)
      throw new Error('The answer to a chat message holds no message')
  }

/** The messages that are being sent now, each with the session in which that began. */
const underWay = new Set<string>()
const keyOf = (state: RootState, { id }: UnsentChatMessage) => `${selectLoggedOutAt(state)} ${id}`

/** Does what follows for a message, until it has left the queue or has failed. Done once a try has settled. */
const proceed =
  (entry: UnsentChatMessage, happening: Happening, tries = 0): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState()
    const isSameSession = sessionCheck(getState)
    const queued = findQueued(state, entry.id)
    const sending = {
      isQueued: !!queued,
      isApplicant: isApplicant(state),
      hasArrived: queued?.arrivedAs !== undefined,
      tries,
    }
    const step = nextStep(sending, happening)
    if (step === 'wait') {
      await wait(RETRY_MS)
      if (isSameSession()) void dispatch(proceed(entry, 'waited', tries))
      return
    }
    if (step === 'try')
      try {
        const message = sending.isApplicant
          ? await dispatch(sendApplicantChatMessage(entry.content))
          : (await post(patientApi(state), entry))?.message
        if (!message && isSameSession()) await dispatch(checkArrival(entry))
        if (isSameSession()) void dispatch(finish(entry, message))
      } catch (error) {
        reportProgramError(error)
        if (isSameSession()) void dispatch(proceed(entry, 'failed', tries + 1))
        return
      }
    if (step === 'give up' && queued) dispatch(sendChatMessageFailure(queued, 'maximum retries exceeded'))
    underWay.delete(keyOf(state, entry))
  }

/** Sends the messages one after the other. Done once the first try of each has settled. */
const send =
  (...entries: UnsentChatMessage[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const waiting = entries.filter(entry => !underWay.has(keyOf(getState(), entry)))
    const source = isApplicant(getState()) ? 'applicant' : 'patient'
    for (const entry of waiting) {
      underWay.add(keyOf(getState(), entry))
      dispatch(sendChatMessageRequest({ ...entry, source }))
    }
    for (const entry of waiting) if (isSameSession()) await dispatch(proceed(entry, 'sent by the person'))
  }

let latestId = 0

/** The time, or the next number that no other message has: the back end would take both for one. */
const freeId = (state: RootState) => {
  latestId = Math.max(Date.now(), latestId + 1)
  while (findQueued(state, latestId)) latestId += 1
  return latestId
}

/** Before the first page has come, only the clock tells what is new. The phone's may be fast by this much. */
const CLOCK_ERROR_MS = 300_000

/**
 * Sends a text, a picture, or both as two messages. Applicants send only the text. Done once the first try has settled:
 * gives false if the message has failed for good.
 */
export const sendChatMessage =
  (text: string, sentOn: Date, picture?: string | null): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const entryWith = (content: string, pictureURLs?: string[]): UnsentChatMessage => ({
      id: freeId(getState()),
      sentOn,
      content,
      pictureURLs,
      newestBefore: selectNewestMessage(getState())?.sentOn.getTime() ?? Date.now() - CLOCK_ERROR_MS,
    })
    // The text arrives first.
    const entries: UnsentChatMessage[] = []
    if (text) entries.push(entryWith(text))
    if (picture && !isApplicant(getState())) {
      void keepPicture(String(selectUserId(getState())), picture)
      entries.push(entryWith('', [picture]))
    }
    if (!entries.length || !selectAuthToken(getState())) return false

    await dispatch(send(...entries))
    const failed = selectQueuedChatMessages(getState()).filter(({ error }) => error)
    return !entries.some(({ id }) => failed.some(entry => entry.id === id))
  }

/** Sends a failed message again. What is in the queue stays the same message, also for the back end. */
export const resendChatMessage =
  (message: ChatRow): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (!('isQueued' in message)) {
      await dispatch(sendChatMessage(message.content, message.sentOn, message.pictureURLs[0]))
      return
    }
    // While the person was asked what to do, it may have been confirmed.
    const queued = findQueued(getState(), message.id)
    if (queued) await dispatch(send(queued))
  }

/** Goes on with the messages that seem to have arrived, and that are hidden therefore. */
export const confirmArrivedMessages = (): AsyncAction => (dispatch, getState) => {
  const arrived = selectQueuedChatMessages(getState()).filter(({ arrivedAs }) => arrivedAs !== undefined)
  for (const entry of arrived)
    if (entry.source === 'applicant' || entry.conversationDialogId) dispatch(removeQueuedMessage(entry))
    else void dispatch(send(entry))
}
