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
  /** Each request for a page is a load, with the next number. This is that of the latest one. */
  lastLoad: number
  /** The load that has brought the newest messages, or those around a found one. 0 before the first. */
  shownLoad: number
  /** The list has changed since this load was asked for, and so since all loads before it. */
  outdatedLoad: number
  /** A patient has looked for messages from before the treatment, and there were none. */
  hasNoApplicantChat: boolean

  /** The person has read all messages up to this time. */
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
  lastLoad: 0,
  shownLoad: 0,
  outdatedLoad: 0,
  hasNoApplicantChat: false,
  chatCursor: null,
  zeltoAssistantChatMessageId: null,
}

export const chat = slice(initialChatState, on => {
  on(fetchChatMessagesRequest, ({ load }) => ({ lastLoad: load.number, isFetching: true }))
  on(fetchChatMessagesSuccess, ({ page }, state) => {
    const { number, place, link } = page.load
    const list = addPage(state, page, number <= state.outdatedLoad)
    if (list === state) return { isFetching: false, error: null }

    const isFurtherPage = place === 'older' || place === 'newer'
    return {
      messages: list.messages,
      older: list.older,
      newer: list.newer,
      loadedUntil: list.loadedUntil,
      unsent: hideArrived(state.unsent, list.messages),
      isFetching: false,
      error: null,
      shownLoad: isFurtherPage ? state.shownLoad : Math.max(state.shownLoad, number),
      // Loads that are under way bring newer messages than this one, but don't know of a further page.
      outdatedLoad: isFurtherPage ? state.lastLoad : Math.max(state.outdatedLoad, number),
      hasNoApplicantChat: state.hasNoApplicantChat || (link === APPLICANT_LINK && !page.messages.length),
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

  // The next three change messages of the list. Loads that are under way don't know of it.
  on(sendChatMessageSuccess, ({ message, websiteURL }, state) => {
    const sent_on = message.sent_on || new Date().toISOString()
    const sent = parseChatMessage({ ...message, sent_on }, websiteURL)
    const added = message.is_assistant_eligible ? [assistantPlaceholder(sent), sent] : [sent]
    const messages = mergeMessages(state.messages, added)
    return {
      messages,
      outdatedLoad: state.lastLoad,
      unsent: hideArrived(keepApart(state.unsent, sent), messages),
    }
  })
  on(answerAssistantDialog, ({ dialog }, { messages, lastLoad }) => ({
    messages: messages.map(message =>
      message.assistantDialogData?.conversationDialogId === dialog.conversationDialogId
        ? { ...message, assistantDialogData: dialog }
        : message,
    ),
    outdatedLoad: lastLoad,
  }))
  on(markApplicantMessagesReadRequest, (_, { messages, lastLoad }) => ({
    messages: messages.map(message =>
      message.isToUser && !message.userHasSeen ? { ...message, userHasSeen: true } : message,
    ),
    outdatedLoad: lastLoad,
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
export const selectLastLoad = ({ chat }: RootState) => chat.lastLoad
export const selectShownLoad = ({ chat }: RootState) => chat.shownLoad
export const selectChatCursor = ({ chat }: RootState) => chat.chatCursor
export const selectZeltoAssistantChatMessageId = ({ chat }: RootState) => chat.zeltoAssistantChatMessageId

/** The link to the page with older messages, or with newer ones. */
export const selectOlderLink = ({ chat }: RootState) =>
  chat.older === APPLICANT_LINK && chat.hasNoApplicantChat ? null : chat.older
export const selectNewerLink = ({ chat }: RootState) => chat.newer

/** The chat was loaded, and no newer messages are left to load. */
export const selectHasNewestMessages = ({ chat }: RootState) => chat.shownLoad > 0 && !chat.newer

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
