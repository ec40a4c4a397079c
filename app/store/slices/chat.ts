import { parseTime } from '@zelto/utils/days'
import { createSelector } from 'reselect'
import { assistantPlaceholder, mergeMessages, parseChatMessage } from '../chatMessages'
import { addPage, APPLICANT_LINK, type ChatList, type ChatPlace } from '../chatPages'
import {
  answerAssistantDialog,
  dequeueChatMessage,
  fetchChatMessagesFailure,
  fetchChatMessagesRequest,
  fetchChatMessagesSuccess,
  markApplicantMessagesReadRequest,
  queueChatMessage,
  sendChatMessageFailure,
  sendChatMessageRequest,
  sendChatMessageSuccess,
  sendDialogFailure,
  setAssistantChatMessageId,
  setChatCursor,
} from '../creators/chat'
import { type RootState } from '../rootReducer'
import { slice } from '../slice'
import {
  type ChatRow,
  hideArrived,
  isHidden,
  keepApart,
  type UnsentMessage,
  withUnsent,
} from '../unsentMessages'

export interface ChatState extends ChatList {
  /** What the person has written, and the back end hasn't confirmed yet. The oldest first. */
  unsent: UnsentMessage[]

  isFetching: boolean
  /** Why the latest load has failed, until another one succeeds. */
  error: string | null
  failedPlace: ChatPlace | null
  // Each request for a page is a load, and has the next number. These three are 0 before the first one.
  /** The last load that was asked for. */
  lastAskedLoad: number
  /** The last load that the chat was opened or updated with. Further pages, older or newer, don't count. */
  lastShownLoad: number
  /** The list has changed since this load was asked for, and so since all loads before it. */
  lastOutdatedLoad: number
  /** A patient has looked for messages from before the treatment, and there were none. */
  hasNoApplicantChat: boolean

  /** The person has read all messages from before this time. */
  chatCursor: Date | null
  /** The message at which the chat is to open, because the assistant has found it. */
  zeltoAssistantChatMessageId: number | null
}

export const initialChatState: ChatState = {
  messages: [],
  older: null,
  newer: null,
  loadedUntil: 0,
  unsent: [],
  isFetching: false,
  error: null,
  failedPlace: null,
  lastAskedLoad: 0,
  lastShownLoad: 0,
  lastOutdatedLoad: 0,
  hasNoApplicantChat: false,
  chatCursor: null,
  zeltoAssistantChatMessageId: null,
}

export const chat = slice(initialChatState, on => {
  on(fetchChatMessagesRequest, ({ load }) => ({ lastAskedLoad: load.number, isFetching: true }))
  on(fetchChatMessagesSuccess, ({ page }, state) => {
    const { number, place, link } = page.load
    const list = addPage(state, page, number <= state.lastOutdatedLoad)
    if (list === state) return { isFetching: false, error: null }

    const change = {
      messages: list.messages,
      older: list.older,
      newer: list.newer,
      loadedUntil: list.loadedUntil,
      unsent: hideArrived(state.unsent, list.messages),
      isFetching: false,
      error: null,
      hasNoApplicantChat: state.hasNoApplicantChat || (link === APPLICANT_LINK && !page.messages.length),
    }
    // No load that is under way knows of a further page.
    if (place === 'older' || place === 'newer') return { ...change, lastOutdatedLoad: state.lastAskedLoad }
    return {
      ...change,
      lastShownLoad: Math.max(state.lastShownLoad, number),
      // What was asked for after this load is newer than it.
      lastOutdatedLoad: Math.max(state.lastOutdatedLoad, number),
    }
  })
  on(fetchChatMessagesFailure, ({ error, place }) => ({ isFetching: false, error, failedPlace: place }))

  on(sendChatMessageRequest, ({ message }, { unsent }) => ({
    unsent: withUnsent(unsent, { ...message, state: 'sending' }),
  }))
  on([sendChatMessageFailure, sendDialogFailure], ({ message }, { unsent }) => ({
    unsent: withUnsent(unsent, { ...message, state: 'failed' }),
  }))
  on(queueChatMessage, ({ message }, { unsent, messages }) => ({
    unsent: hideArrived(withUnsent(unsent, { ...message, state: 'failed' }), messages),
  }))
  on(dequeueChatMessage, ({ message }, { unsent }) => ({
    unsent: unsent.filter(({ id }) => id !== message.id),
  }))

  // The next three change messages of the list. No load that is under way knows of that.
  on(sendChatMessageSuccess, ({ message, websiteURL }, state) => {
    const sent_on = message.sent_on || new Date().toISOString()
    const sent = parseChatMessage({ ...message, sent_on }, websiteURL)
    const added = message.is_assistant_eligible ? [assistantPlaceholder(sent), sent] : [sent]
    const messages = mergeMessages(state.messages, added)
    return {
      messages,
      lastOutdatedLoad: state.lastAskedLoad,
      unsent: hideArrived(keepApart(state.unsent, sent), messages),
    }
  })
  on(answerAssistantDialog, ({ dialog }, { messages, lastAskedLoad }) => ({
    messages: messages.map(message =>
      message.assistantDialogData?.conversationDialogId === dialog.conversationDialogId
        ? { ...message, assistantDialogData: dialog }
        : message,
    ),
    lastOutdatedLoad: lastAskedLoad,
  }))
  on(markApplicantMessagesReadRequest, (_, { messages, lastAskedLoad }) => ({
    messages: messages.map(message =>
      message.isToUser && !message.userHasSeen ? { ...message, userHasSeen: true } : message,
    ),
    lastOutdatedLoad: lastAskedLoad,
  }))

  on(setChatCursor, ({ payload }) => ({ chatCursor: payload ? parseTime(payload) : null }))
  on(setAssistantChatMessageId, ({ messageId }) => ({ zeltoAssistantChatMessageId: messageId }))
})

export const selectChatMessages = ({ chat }: RootState) => chat.messages
export const selectUnsentMessages = ({ chat }: RootState) => chat.unsent
export const selectUnsentMessage = ({ chat }: RootState, id: number) =>
  chat.unsent.find(message => message.id === id)
export const selectChatError = ({ chat }: RootState) => chat.error
export const selectFailedPlace = ({ chat }: RootState) => chat.failedPlace
export const selectIsFetchingChat = ({ chat }: RootState) => chat.isFetching
export const selectLastAskedLoad = ({ chat }: RootState) => chat.lastAskedLoad
export const selectLastShownLoad = ({ chat }: RootState) => chat.lastShownLoad
export const selectChatCursor = ({ chat }: RootState) => chat.chatCursor
export const selectZeltoAssistantChatMessageId = ({ chat }: RootState) => chat.zeltoAssistantChatMessageId

/** The link to the page with older messages, or with newer ones. */
export const selectOlderLink = ({ chat }: RootState) =>
  chat.older === APPLICANT_LINK && chat.hasNoApplicantChat ? null : chat.older
export const selectNewerLink = ({ chat }: RootState) => chat.newer

/** The chat was loaded, and no newer messages are left to load. */
export const selectHasNewestMessages = ({ chat }: RootState) => chat.lastShownLoad > 0 && !chat.newer

/** The newest loaded message. */
export const selectNewestMessage = ({ chat }: RootState) => chat.messages.find(({ isLoading }) => !isLoading)

/** The newest loaded message of the care team or the assistant. */
export const selectNewestToUser = ({ chat }: RootState) =>
  chat.messages.find(({ isToUser, isLoading }) => isToUser && !isLoading)

/** What the chat shows, the oldest first: the loaded messages, and below them those that are unsent. */
export const selectChatRows = createSelector(
  [selectChatMessages, selectUnsentMessages],
  (messages, unsent): ChatRow[] => [...[...messages].reverse(), ...unsent.filter(each => !isHidden(each))],
)
