import { type ChatMessage, type ChatSource, messageKey } from './chatMessages'

/**
 * A chat message that the person has written and that the back end hasn't confirmed yet. Phones store these messages
 * (`keepUnsentChatMessages`), so the names of the fields can't change.
 */
export interface UnsentMessage {
  /** The time when the message was written, in milliseconds. Sent twice with the same id, it arrives once. */
  id: number
  /** The chat that the message is for, by default that of patients. */
  source?: ChatSource
  sentOn: Date
  content: string
  /** The address of the message's picture on this device. */
  pictureURLs?: string[]
  /** "failed": the app has stopped trying. The person can send the message again or delete it. */
  state: 'sending' | 'failed'
  /** Set if this is the answer to a dialog of the assistant, which the person can only repeat in that dialog. */
  conversationDialogId?: number
  /**
   * A time before which this message can't have arrived, in milliseconds: usually that of the newest message in the chat when
   * this one was written. An older message that looks like this one is therefore another one.
   */
  arrivesAfter?: number
  /** The id of the message in the chat that looks like this one and hides it. */
  hiddenBy?: number
  /** The ids of messages in the chat that look like this one, but are known to be others. */
  notHiddenBy?: number[]
}

/** A message as the person has written it. The store adds the state. */
export type WrittenMessage = Omit<UnsentMessage, 'state'>

/** A row of the chat. */
export type ChatRow = ChatMessage | UnsentMessage

export const isUnsent = (row: ChatRow): row is UnsentMessage => 'state' in row

/** Whether the chat seems to have the message already (`hideArrivedMessages`). */
export const isHidden = ({ hiddenBy }: UnsentMessage) => hiddenBy !== undefined

/** Identifies a row among all that the chat shows. */
export const chatRowKey = (row: ChatRow) => (isUnsent(row) ? `unsent-${row.id}` : messageKey(row))

/** Adds a message to the unsent ones, or replaces the version that is there. The oldest comes first. */
export const upsertUnsent = (unsent: UnsentMessage[], message: UnsentMessage) =>
  [...unsent.filter(({ id }) => id !== message.id), message].sort((a, b) => a.id - b.id)
