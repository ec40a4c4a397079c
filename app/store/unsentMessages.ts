// What the person has written in the chat, and the back end hasn't confirmed yet.
//
// The answer to a message may get lost although the message has arrived. Then the next page has it, and the person would
// see it twice: once as arrived, once as unsent. So an unsent message is hidden as soon as the list has one that looks like
// it. That is a guess: somebody may write "Yes" twice, and all photos look alike. So each message of the list hides only one
// unsent message, and a hidden one is sent again, with the same id, until the back end confirms it. It shows again only if
// the one in the list turns out to be another message (`keepApart`).

import { hasDialogResponses } from '@zelto/chat/dialog/responses'
import { type ChatMessage, type ChatSource, messageKey } from './chatMessages'

export interface UnsentMessage {
  /** The time when it was written, in milliseconds. The back end takes all that it gets with the same id for one message. */
  id: number
  /** The chat that it was sent to. Without one, that of patients. */
  source?: ChatSource
  sentOn: Date
  content: string
  /** The address of the picture on this device. */
  pictureURLs?: string[]
  /** A failed message waits for the person to send it again, or to delete it. */
  state: 'sending' | 'failed'
  /** For the answer to a dialog of the assistant. The answer can only be given again in this dialog. */
  conversationDialogId?: number
  /** This message can't arrive earlier, in milliseconds. So an older message with the same words is another one. */
  arrivesAfter?: number
  /** The id of the message in the list that hides this one. */
  hiddenBy?: number
  /** The ids of messages in the list that look like this one, but are others. */
  notHiddenBy?: number[]
}

/** A message without its state, which the store adds. */
export type WrittenMessage = Omit<UnsentMessage, 'state'>

/** What the chat shows in one row. */
export type ChatRow = ChatMessage | UnsentMessage

export const isUnsent = (row: ChatRow): row is UnsentMessage => 'state' in row

export const isHidden = ({ hiddenBy }: UnsentMessage) => hiddenBy !== undefined

export const chatRowKey = (row: ChatRow) => (isUnsent(row) ? `unsent-${row.id}` : messageKey(row))

/** Puts a message into the list, or another version of it in its place. The oldest comes first. */
export const putUnsent = (unsent: UnsentMessage[], message: UnsentMessage) =>
  [...unsent.filter(({ id }) => id !== message.id), message].sort((a, b) => a.id - b.id)

const looksLike = (unsent: UnsentMessage, { source = 'patient', pictureURLs, content }: ChatMessage) => {
  if (source !== (unsent.source ?? 'patient')) return false
  return unsent.pictureURLs?.length
    ? pictureURLs.length > 0
    : pictureURLs.length === 0 && content === unsent.content
}

/** This message of the list belongs to none of these unsent ones, so it hides none of them from now on. */
export const keepApart = (unsent: UnsentMessage[], message: ChatMessage) =>
  unsent.map(each => {
    if (!looksLike(each, message)) return each
    const notHiddenBy = [...(each.notHiddenBy ?? []), message.id]
    const hiddenBy = each.hiddenBy === message.id ? undefined : each.hiddenBy
    return { ...each, notHiddenBy, hiddenBy }
  })

const isAnswerTo = ({ conversationDialogId }: UnsentMessage, { assistantDialogData: dialog }: ChatMessage) =>
  !!dialog && dialog.conversationDialogId === conversationDialogId && hasDialogResponses(dialog)

/** The oldest message of the list that looks like an unsent one, and that hides no other. */
const findLike = (each: UnsentMessage, unsent: UnsentMessage[], messages: ChatMessage[]) =>
  messages.findLast(
    message =>
      !message.isToUser &&
      looksLike(each, message) &&
      message.sentOn.getTime() > (each.arrivesAfter ?? 0) &&
      !each.notHiddenBy?.includes(message.id) &&
      !unsent.some(({ hiddenBy }) => hiddenBy === message.id),
  )

/**
 * Compares what is unsent with the list.
 *
 * | an unsent message    | if the list has                       | is      |
 * | -------------------- | ------------------------------------- | ------- |
 * | answers a dialog     | this dialog with an answer            | removed |
 * | is of an applicant   | a message like it that hides no other | removed |
 * | is of a patient      | a message like it that hides no other | hidden  |
 */
export const hideArrived = (unsent: UnsentMessage[], messages: ChatMessage[]) => {
  let left = unsent
  for (const { id } of unsent) {
    const each = left.find(message => message.id === id)!
    const others = left.filter(message => message !== each)
    if (isHidden(each)) continue

    if (each.conversationDialogId) {
      if (messages.some(message => isAnswerTo(each, message))) left = others
      continue
    }
    const like = findLike(each, left, messages)
    if (like && each.source === 'applicant') left = keepApart(others, like)
    else if (like) left = putUnsent(others, { ...each, hiddenBy: like.id })
  }
  return left
}
