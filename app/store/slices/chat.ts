import { messages as texts } from '@zelto/translations/messages'
import { parseTime } from '@zelto/utils/days'
import { intlFormatMessage } from '@zelto/utils/messages'
import { readEach } from '@zelto/utils/readEach'
import { createSelector } from 'reselect'
import {
  assistantPlaceholder,
  type ChatMessage,
  chatRowKey,
  markArrived,
  mergeMessages,
  noteConfirmed,
  parseChatMessage,
  type QueuedChatMessage,
} from '../chatMessages'
import {
  answerAssistantDialog,
  type ChatPage,
  dequeueChatMessage,
  fetchChatMessagesFailure,
  fetchChatMessagesRequest,
  fetchChatMessagesSuccess,
  markApplicantMessagesReadRequest,
  type PageDirection,
  queueChatMessage,
  sendChatMessageFailure,
  sendChatMessageRequest,
  sendChatMessageSuccess,
  sendDialogFailure,
  setAssistantChatMessageId,
  setChatCursor,
  setIsFetchingChatCursor,
  type UnsentChatMessage,
} from '../creators/chat'
import { setAccountType } from '../creators/user'
import { FetchingStatus } from '../fetchingStatus'
import { type RootState } from '../rootReducer'
import { slice } from '../slice'

export interface ChatState {
  /** The person has read all messages up to this time. */
  chatCursor: Date | null
  error: string | null
  /** Which page the last failed load was for. Null stands for the newest one. */
  failedDirection: PageDirection | null
  isFetching: boolean
  isFetchingChatCursor: FetchingStatus
  isSending: boolean
  /** The newest first, as are the queued ones. */
  messages: ChatMessage[]
  /** The ids of the messages that answered a send of this session. */
  confirmedIds: number[]
  /** Rises when the list gets what a newest page under way may lack: something sent, answered, read, or of an older page. */
  revision: number
  /** Leads to older messages of the applicant's chat. */
  nextPageToken: string | null
  queuedMessages: QueuedChatMessage[]
  /** The message at which the assistant asked the chat to open. */
  zeltoAssistantChatMessageId: number | null
  /** To the page with newer messages. */
  nextLink?: string | null
  /** To the page with older messages. "applicant" if those are in the applicant's chat. */
  previousLink?: string | null
}

export const initialChatState: ChatState = {
  chatCursor: null,
  error: null,
  failedDirection: null,
  isFetching: false,
  isFetchingChatCursor: FetchingStatus.IDLE,
  isSending: false,
  messages: [],
  confirmedIds: [],
  revision: 0,
  nextPageToken: null,
  queuedMessages: [],
  zeltoAssistantChatMessageId: null,
}

/** An entry that is in the queue keeps its place there. */
const queueWith = (queue: QueuedChatMessage[], message: UnsentChatMessage, error: string | null) => {
  const entry: QueuedChatMessage = { ...message, error, isQueued: true }
  return queue.some(({ id }) => id === entry.id)
    ? queue.map(each => (each.id === entry.id ? { ...each, ...entry } : each))
    : [entry, ...queue]
}

const notSent = ({ message }: { message: UnsentChatMessage }, { queuedMessages }: ChatState) => ({
  error: null,
  queuedMessages: queueWith(queuedMessages, message, intlFormatMessage(texts.chatMessageNotSent)),
})

type Loaded = Pick<ChatState, 'messages' | 'revision' | 'nextLink' | 'previousLink' | 'nextPageToken'>

const withPage = (page: ChatPage, state: ChatState): Partial<Loaded> => {
  // Between this page and the list there would be a gap that no link leads to.
  if (page.direction && page.isOutdated) return {}
  // The list goes by the time. What comes without one may be there already, with the time at which it was sent.
  const loaded = readEach(page.messages, sent => {
    const message = parseChatMessage(sent, page.websiteURL)
    const isSame = (held: ChatMessage) => chatRowKey(held) === chatRowKey(message)
    return +message.sentOn ? message : state.messages.find(isSame)
  })
  // The back end names the links by the order of the list, in which older messages come next.
  const nextLink = page.previousLink ?? null
  const older = { previousLink: page.nextLink ?? null, nextPageToken: page.nextPageToken ?? null }
  if (page.replaceExistingMessages) return { messages: loaded, nextLink, ...older }

  const { messages } = state
  const revision = state.revision + 1
  const merge = (held: ChatMessage[]) =>
    page.isOutdated ? mergeMessages(held, loaded) : mergeMessages(loaded, held)
  if (page.direction === 'previous') return { messages: merge(messages), revision, ...older }
  if (page.direction === 'next') return { messages: merge(messages), revision, nextLink }

  const heldKeys = new Set(messages.map(chatRowKey))
  const continuesList = loaded.some(message => heldKeys.has(chatRowKey(message)))
  if (!loaded.length || continuesList) return { messages: merge(messages) }
  // There are more messages between this page and the list, so what is older has to be loaded again.
  const oldest = loaded.at(-1)?.sentOn ?? 0
  return { messages: merge(messages.filter(({ sentOn }) => sentOn > oldest)), nextLink, ...older }
}

const withArrivals = <Chat extends Parameters<typeof markArrived>[0]>(chat: Chat) => ({
  ...chat,
  queuedMessages: markArrived(chat),
})

export const chat = slice(initialChatState, on => {
  on(sendChatMessageRequest, ({ message }, { queuedMessages }) => ({
    error: null,
    isFetching: true,
    isSending: true,
    queuedMessages: queueWith(queuedMessages, message, null),
  }))
  on(sendChatMessageSuccess, ({ message, websiteURL }, state) => {
    const sent_on = message.sent_on || new Date().toISOString()
    const sent = parseChatMessage({ ...message, sent_on }, websiteURL)
    const added = message.is_assistant_eligible ? [assistantPlaceholder(sent), sent] : [sent]
    return {
      error: null,
      isFetching: false,
      isSending: false,
      revision: state.revision + 1,
      ...withArrivals({
        messages: mergeMessages(state.messages, added),
        queuedMessages: noteConfirmed(state.queuedMessages, sent),
        confirmedIds: [...state.confirmedIds, sent.id],
      }),
    }
  })
  on([sendChatMessageFailure, sendDialogFailure], (action, state) => ({
    ...notSent(action, state),
    isFetching: false,
    isSending: false,
  }))
  on(queueChatMessage, (action, state) => withArrivals({ ...state, ...notSent(action, state) }))
  on(dequeueChatMessage, ({ message }, { queuedMessages }) => ({
    error: null,
    queuedMessages: queuedMessages.filter(({ id }) => id !== message.id),
  }))

  // What the applicant knew of the end of their chat may be out of date.
  on(setAccountType, () => ({ previousLink: undefined }))
  on(fetchChatMessagesRequest, () => ({ error: null, isFetching: true }))
  on(fetchChatMessagesSuccess, (page, state) => ({
    ...withArrivals({ ...state, ...withPage(page, state) }),
    isFetching: false,
    error: null,
  }))
  on(fetchChatMessagesFailure, ({ error, direction = null }) => ({
    isFetching: false,
    error,
    failedDirection: direction,
  }))

  on(markApplicantMessagesReadRequest, (_, { messages, revision }) => ({
    revision: revision + 1,
    messages: messages.map(message =>
      message.isToUser && !message.userHasSeen ? { ...message, userHasSeen: true } : message,
    ),
  }))
  on(setChatCursor, ({ payload }) => ({
    chatCursor: payload ? parseTime(payload) : null,
  }))
  on(setIsFetchingChatCursor, ({ payload }) => ({ isFetchingChatCursor: payload }))
  on(setAssistantChatMessageId, ({ messageId }) => ({ zeltoAssistantChatMessageId: messageId }))
  on(answerAssistantDialog, ({ dialog }, { messages, revision }) => ({
    revision: revision + 1,
    messages: messages.map(message =>
      message.assistantDialogData?.conversationDialogId === dialog.conversationDialogId
        ? { ...message, assistantDialogData: dialog }
        : message,
    ),
  }))
})

export const selectChatCursor = ({ chat }: RootState) => chat.chatCursor
export const selectFailedDirection = ({ chat }: RootState) => chat.failedDirection
export const selectChatError = ({ chat }: RootState) => chat.error
export const selectChatMessages = ({ chat }: RootState) => chat.messages
export const selectChatRevision = ({ chat }: RootState) => chat.revision
export const selectIsFetchingChat = ({ chat }: RootState) => chat.isFetching
export const selectIsFetchingChatCursor = ({ chat }: RootState) => chat.isFetchingChatCursor
export const selectIsSendingChat = ({ chat }: RootState) => chat.isSending
export const selectNextPageToken = ({ chat }: RootState) => chat.nextPageToken
export const selectQueuedChatMessages = ({ chat }: RootState) => chat.queuedMessages
export const selectZeltoAssistantChatMessageId = ({ chat }: RootState) => chat.zeltoAssistantChatMessageId

/** To the page with older messages, or with newer ones. */
export const selectOlderLink = ({ chat }: RootState) => chat.previousLink
export const selectNewerLink = ({ chat }: RootState) => chat.nextLink

/** Whether a patient has looked for older messages in the applicant's chat, and there were none. */
export const selectHasNoApplicantChat = ({ chat }: RootState) =>
  chat.previousLink === null && !chat.messages.some(({ source }) => source === 'applicant')

/** The newest message that the care team or the assistant has sent. */
export const selectNewestToUser = ({ chat }: RootState) =>
  chat.messages.find(({ isToUser, isLoading }) => isToUser && !isLoading)

/** Of those that the back end knows. */
export const selectNewestMessage = ({ chat }: RootState) => chat.messages.find(({ isLoading }) => !isLoading)

/** What the chat shows, the oldest first: the loaded messages, and then those of the queue that haven't arrived. */
export const selectChatRows = createSelector(
  [selectChatMessages, selectQueuedChatMessages],
  (messages, queuedMessages) =>
    [...queuedMessages.filter(({ arrivedAs }) => arrivedAs === undefined), ...messages].reverse(),
)
