// The chat has two lists: the messages of the back end, and what is unsent. `chatPages.ts` says how a page gets into the first
// list, and `unsentMessages.ts` which unsent messages are hidden because the first list seems to have them.

import { parseTime } from '@zelto/utils/parseTime'
import { createSelector } from 'reselect'
import { assistantPlaceholder, type ChatMessage, mergeMessages, parseChatMessage } from '../chatMessages'
import { addPage, APPLICANT_LINK, type ChatList, type ChatLoad, type ChatPlace } from '../chatPages'
import { createReducer } from '../createReducer'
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
import { setAccountType } from '../creators/user'
import { type RootState } from '../rootReducer'
import {
  type ChatRow,
  hideArrived,
  isHidden,
  keepApart,
  putUnsent,
  type UnsentMessage,
} from '../unsentMessages'

export interface ChatState extends ChatList {
  /** What the person has written, and the back end hasn't confirmed yet. The oldest first. */
  unsent: UnsentMessage[]

  isFetching: boolean
  /** Why the latest load has failed, until another one succeeds. */
  error: string | null
  failedPlace: ChatPlace | null
  /** When the chat was last opened or updated, as in `ChatLoad`. Null before that. */
  loadedAt: number | null
  /** The pages that were asked for since the list has last changed. Any other page that arrives is outdated. */
  loadsSinceChange: ChatLoad[]
  /** There are no messages from before the treatment. */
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
  loadedAt: null,
  loadsSinceChange: [],
  hasNoApplicantChat: false,
  chatCursor: null,
  zeltoAssistantChatMessageId: null,
}

/** What changes whenever the messages of the back end do. */
const changeList = (messages: ChatMessage[], unsent: UnsentMessage[]) => ({
  messages,
  // A message that seemed to be unsent may be among them now. The person would see it twice.
  unsent: hideArrived(unsent, messages),
  loadsSinceChange: [],
})

export const chat = createReducer(initialChatState, mergeOn => {
  mergeOn(fetchChatMessagesRequest, ({ load }, { loadsSinceChange }) => ({
    loadsSinceChange: [...loadsSinceChange, load],
    isFetching: true,
  }))
  mergeOn(fetchChatMessagesSuccess, ({ page }, state) => {
    const { load } = page
    const loads = state.loadsSinceChange
    const isOutdated = !loads.includes(load)
    const list = addPage(state, page, isOutdated)
    const done = { isFetching: false, error: null }
    if (list === state) return done

    const change = {
      ...done,
      ...changeList(list.messages, state.unsent),
      older: list.older,
      newer: list.newer,
      loadedUntil: list.loadedUntil,
      hasNoApplicantChat: load.link === APPLICANT_LINK ? !page.messages.length : state.hasNoApplicantChat,
    }
    if (load.place === 'older' || load.place === 'newer') return change
    return {
      ...change,
      loadedAt: Math.max(state.loadedAt ?? 0, load.askedAt),
      // Pages that were asked for after this one are newer, and so aren't outdated by it.
      loadsSinceChange: isOutdated ? loads : loads.slice(loads.indexOf(load) + 1),
    }
  })
  // Whoever becomes a patient may have written to the enrollment advisor since their chat was loaded.
  mergeOn(setAccountType, () => ({ hasNoApplicantChat: false }))
  mergeOn(fetchChatMessagesFailure, ({ error, place }) => ({ isFetching: false, error, failedPlace: place }))

  mergeOn(sendChatMessageRequest, ({ message }, { unsent }) => ({
    unsent: putUnsent(unsent, { ...message, state: 'sending' }),
  }))
  mergeOn([sendChatMessageFailure, sendDialogFailure], ({ message }, { unsent }) => ({
    unsent: putUnsent(unsent, { ...message, state: 'failed' }),
  }))
  mergeOn(queueChatMessage, ({ message }, { unsent, messages }) => ({
    unsent: hideArrived(putUnsent(unsent, { ...message, state: 'failed' }), messages),
  }))
  mergeOn(dequeueChatMessage, ({ message }, { unsent }) => ({
    unsent: unsent.filter(({ id }) => id !== message.id),
  }))

  mergeOn(sendChatMessageSuccess, ({ message, websiteURL }, { messages, unsent }) => {
    const sent_on = message.sent_on || new Date().toISOString()
    const sent = parseChatMessage({ ...message, sent_on }, websiteURL)
    const added = message.is_assistant_eligible ? [assistantPlaceholder(sent), sent] : [sent]
    // Other unsent messages may have the same words. They haven't arrived with this one.
    return changeList(mergeMessages(messages, added), keepApart(unsent, sent))
  })
  mergeOn(answerAssistantDialog, ({ dialog }, { messages, unsent }) => {
    const isAnswered = ({ assistantDialogData: open }: ChatMessage) =>
      open?.conversationDialogId === dialog.conversationDialogId
    const answered = messages.map(each =>
      isAnswered(each) ? { ...each, assistantDialogData: dialog } : each,
    )
    return changeList(answered, unsent)
  })
  mergeOn(markApplicantMessagesReadRequest, (_, { messages, unsent }) => {
    const isUnread = ({ isToUser, userHasSeen }: ChatMessage) => isToUser && !userHasSeen
    const read = messages.map(each => (isUnread(each) ? { ...each, userHasSeen: true } : each))
    return changeList(read, unsent)
  })

  mergeOn(setChatCursor, ({ payload }) => ({ chatCursor: payload ? parseTime(payload) : null }))
  mergeOn(setAssistantChatMessageId, ({ messageId }) => ({ zeltoAssistantChatMessageId: messageId }))
})

export const selectChatMessages = ({ chat }: RootState) => chat.messages
export const selectUnsentMessages = ({ chat }: RootState) => chat.unsent
export const selectUnsentMessage = ({ chat }: RootState, id: number) =>
  chat.unsent.find(message => message.id === id)
export const selectChatError = ({ chat }: RootState) => chat.error
export const selectFailedPlace = ({ chat }: RootState) => chat.failedPlace
export const selectIsFetchingChat = ({ chat }: RootState) => chat.isFetching
export const selectHasLoadedChat = ({ chat }: RootState) => chat.loadedAt !== null
export const selectChatCursor = ({ chat }: RootState) => chat.chatCursor
export const selectZeltoAssistantChatMessageId = ({ chat }: RootState) => chat.zeltoAssistantChatMessageId

/** The link to the page with older messages, or with newer ones. */
export const selectOlderLink = ({ chat }: RootState) =>
  chat.older === APPLICANT_LINK && chat.hasNoApplicantChat ? null : chat.older
export const selectNewerLink = ({ chat }: RootState) => chat.newer

/** The chat was loaded, and no newer messages are left to load. */
export const selectHasNewestMessages = (state: RootState) => selectHasLoadedChat(state) && !state.chat.newer

/** The same, and the chat was loaded since this time. */
export const selectHasNewestSince = (state: RootState, time: number) =>
  selectHasNewestMessages(state) && (state.chat.loadedAt ?? 0) >= time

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
