import { parseTime } from '@zelto/utils/parseTime'
import { createSelector } from 'reselect'
import { assistantPlaceholder, type ChatMessage, mergeMessages, parseChatMessage } from '../chatMessages'
import { APPLICANT_LINK } from '../chatPages'
import { initialChatState, mergePage, replaceMessages } from '../chatState'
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
  setChatInView,
} from '../creators/chat'
import { setAccountType } from '../creators/user'
import { hideArrivedMessages, keepVisibleBeside } from '../hideArrivedMessages'
import { type RootState } from '../rootReducer'
import { type ChatRow, isHidden, upsertUnsent } from '../unsentMessages'

export const chat = createReducer(initialChatState, mergeOn => {
  // A load stays in this list until `messages` change. Its page may lack the change, and must not undo it.
  mergeOn(fetchChatMessagesRequest, ({ load }, { upToDateLoads }) => ({
    upToDateLoads: [...upToDateLoads, load],
    isFetching: true,
  }))
  mergeOn(fetchChatMessagesSuccess, ({ page }, state) => ({
    ...mergePage(state, page),
    isFetching: false,
    error: null,
  }))
  // An applicant who becomes a patient may have written their first message since the chat was loaded.
  mergeOn(setAccountType, () => ({ hasNoApplicantChat: false }))
  mergeOn(fetchChatMessagesFailure, ({ error, place }) => ({ isFetching: false, error, failedPlace: place }))

  mergeOn(sendChatMessageRequest, ({ message }, { unsent }) => ({
    unsent: upsertUnsent(unsent, { ...message, state: 'sending' }),
  }))
  mergeOn([sendChatMessageFailure, sendDialogFailure], ({ message }, { unsent }) => ({
    unsent: upsertUnsent(unsent, { ...message, state: 'failed' }),
  }))
  // A message that an earlier session couldn't send. As it has failed, the person can send it again or delete it.
  mergeOn(queueChatMessage, ({ message }, { unsent, messages }) => ({
    unsent: hideArrivedMessages(upsertUnsent(unsent, { ...message, state: 'failed' }), messages),
  }))
  mergeOn(dequeueChatMessage, ({ message }, { unsent }) => ({
    unsent: unsent.filter(({ id }) => id !== message.id),
  }))

  mergeOn(sendChatMessageSuccess, ({ message, websiteURL }, { messages, unsent }) => {
    const sent_on = message.sent_on || new Date().toISOString()
    const sent = parseChatMessage({ ...message, sent_on }, websiteURL)
    const added = message.is_assistant_eligible ? [assistantPlaceholder(sent), sent] : [sent]
    // `addSentMessage` has already removed this message from `unsent`. If another one there has the same text, the person has
    // written it twice, and the second one has to stay visible until it has arrived, too.
    return replaceMessages(mergeMessages(messages, added), keepVisibleBeside(unsent, sent))
  })
  mergeOn(answerAssistantDialog, ({ dialog }, { messages, unsent }) => {
    const isAnswered = ({ assistantDialogData }: ChatMessage) =>
      assistantDialogData?.conversationDialogId === dialog.conversationDialogId
    const changedMessages = messages.map(each =>
      isAnswered(each) ? { ...each, assistantDialogData: dialog } : each,
    )
    return replaceMessages(changedMessages, unsent)
  })
  mergeOn(markApplicantMessagesReadRequest, (_, { messages, unsent }) => {
    const isUnread = ({ isToUser, userHasSeen }: ChatMessage) => isToUser && !userHasSeen
    const readMessages = messages.map(each => (isUnread(each) ? { ...each, userHasSeen: true } : each))
    return replaceMessages(readMessages, unsent)
  })

  mergeOn(setChatCursor, ({ payload }) => ({ chatCursor: payload ? parseTime(payload) : null }))
  mergeOn(setChatInView, ({ payload }) => ({ isInView: payload }))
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
export const selectIsChatInView = ({ chat }: RootState) => chat.isInView
export const selectZeltoAssistantChatMessageId = ({ chat }: RootState) => chat.zeltoAssistantChatMessageId

/** The links to the pages with older and with newer messages. Null if there are none. */
export const selectOlderLink = ({ chat }: RootState) =>
  chat.older === APPLICANT_LINK && chat.hasNoApplicantChat ? null : chat.older
export const selectNewerLink = ({ chat }: RootState) => chat.newer

/** Whether the list has the newest messages, as of its last load. */
export const selectHasNewestMessages = (state: RootState) => selectHasLoadedChat(state) && !state.chat.newer

/** Whether the list has the newest messages, from a load that was started at this time (`performance.now()`) or later. */
export const selectHasNewestSince = (state: RootState, time: number) =>
  selectHasNewestMessages(state) && (state.chat.loadedAt ?? 0) >= time

/** The ids of the messages that the chat shows as not sent. */
export const selectFailedIds = createSelector([selectUnsentMessages], unsent =>
  unsent.filter(each => each.state === 'failed' && !isHidden(each)).map(({ id }) => id),
)

/** The newest loaded message. */
export const selectNewestMessage = ({ chat }: RootState) => chat.messages.find(({ isLoading }) => !isLoading)

/** The newest loaded message of the care team or the assistant. */
export const selectNewestToUser = ({ chat }: RootState) =>
  chat.messages.find(({ isToUser, isLoading }) => isToUser && !isLoading)

/** The rows of the chat from top to bottom: the loaded messages, the oldest first, and then those that are still unsent. */
export const selectChatRows = createSelector(
  [selectChatMessages, selectUnsentMessages],
  (messages, unsent): ChatRow[] => [...[...messages].reverse(), ...unsent.filter(each => !isHidden(each))],
)
