import { type ChatList } from './chatList'
import { type ChatMessage } from './chatMessages'
import { addPage, APPLICANT_LINK, type ChatLoad, type ChatPage, type ChatPlace } from './chatPages'
import { hideArrivedMessages } from './hideArrivedMessages'
import { type UnsentMessage } from './unsentMessages'

/**
 * What the store knows of the chat. It has two lists: `messages` are those that the back end has, and `unsent` are those that the
 * person has written here and that the back end hasn't confirmed yet.
 */
export interface ChatState extends ChatList {
  /** The oldest first. `hideArrivedMessages.ts` explains why some of them are hidden. */
  unsent: UnsentMessage[]

  isFetching: boolean
  /** Why the last load has failed. Null once another one has succeeded. */
  error: string | null
  /** Which page that load was for. */
  failedPlace: ChatPlace | null
  /** When the newest or the found page in the list was requested, by the clock of `ChatLoad`. Null before the first one. */
  loadedAt: number | null
  /**
   * The loads whose pages may replace `messages`, in the order in which they were started. A change of `messages` empties this list:
   * the pages that are still loading may lack the change, for example a message that was just sent.
   */
  upToDateLoads: ChatLoad[]
  /** The person wrote no messages as an applicant, so there is nothing to load before the first message as a patient. */
  hasNoApplicantChat: boolean

  /** The person has read all messages that were sent before this time. */
  chatCursor: Date | null
  /** Whether the chat is the page on show. */
  isInView: boolean
  /** The message that the person has picked in the assistant's search results. The chat opens at it. */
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
  upToDateLoads: [],
  hasNoApplicantChat: false,
  chatCursor: null,
  isInView: false,
  zeltoAssistantChatMessageId: null,
}

/** Replaces `messages`. Returns all fields of the state that this changes. */
export const replaceMessages = (messages: ChatMessage[], unsent: UnsentMessage[]) => ({
  messages,
  // An unsent message may be among them if the answer to it was lost. The person would see it twice.
  unsent: hideArrivedMessages(unsent, messages),
  upToDateLoads: [] as ChatLoad[],
})

/** The loads that were started after this one. An outdated one isn't among the `loads`: all of them were started after it. */
const loadsAfter = (load: ChatLoad, loads: ChatLoad[]) => loads.slice(loads.indexOf(load) + 1)

/** Adds a loaded page to `messages`. Returns all fields of the state that this changes. */
export const mergePage = (state: ChatState, page: ChatPage): Partial<ChatState> => {
  const { load } = page
  // Between a failed load and its repetition, the person may have opened the chat at a found message.
  const hasOpenedSince = (state.loadedAt ?? 0) > load.firstTriedAt
  const isOutdated = hasOpenedSince || !state.upToDateLoads.includes(load)
  const list = addPage(state, page, { isOutdated })
  if (list === state) return {}

  const changes = {
    ...replaceMessages(list.messages, state.unsent),
    older: list.older,
    newer: list.newer,
    loadedUntil: list.loadedUntil,
    hasNoApplicantChat: load.link === APPLICANT_LINK ? !page.messages.length : state.hasNoApplicantChat,
  }
  if (load.place === 'older' || load.place === 'newer') return changes
  return {
    ...changes,
    loadedAt: Math.max(state.loadedAt ?? 0, load.startedAt),
    // Unlike other changes, this page doesn't make the loads outdated that were started after its own: they can't lack its messages.
    upToDateLoads: loadsAfter(load, state.upToDateLoads),
  }
}
