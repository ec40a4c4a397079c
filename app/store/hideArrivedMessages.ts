// Prevents that the chat shows a message twice.
//
// The answer to a message may get lost although the message has arrived. Then the next page of the chat has it, and the person
// would see it twice: as a message of the chat and as an unsent one. So an unsent message is hidden as soon as the chat has
// one that looks like it.
//
// That is a guess: somebody may write "Yes" twice, and all photos look alike. So each message of the chat hides only one
// unsent message. A hidden one is sent again, with the same id, until the back end confirms it. If the message in the chat
// turns out to be another one (`keepVisibleBeside`), the unsent one shows again.

import { hasDialogResponses } from '@zelto/chat/dialog/responses'
import { type ChatMessage } from './chatMessages'
import { isHidden, type UnsentMessage, upsertUnsent } from './unsentMessages'

/** What `actions/chat/withAge.ts` adds to a text that is sent late, in both languages. */
const AGE = / \((Written|Escrito) \d+ \S+ (earlier|antes)\)$/

/** Whether a text that has arrived is this one, as it was written or with its age. */
const isTextOf = (written: string, arrived: string) =>
  arrived === written || arrived.replace(AGE, '') === written

/** Two pictures always look alike: the chat has another address for them than the phone. */
const looksLike = (unsent: UnsentMessage, { source = 'patient', pictureURLs, content }: ChatMessage) => {
  if (source !== (unsent.source ?? 'patient')) return false
  return unsent.pictureURLs?.length
    ? pictureURLs.length > 0
    : pictureURLs.length === 0 && isTextOf(unsent.content, content)
}

/** Records that none of these unsent messages is this message of the chat, which therefore never hides them. */
export const keepVisibleBeside = (unsent: UnsentMessage[], chatMessage: ChatMessage) =>
  unsent.map(each => {
    if (!looksLike(each, chatMessage)) return each
    const notHiddenBy = [...(each.notHiddenBy ?? []), chatMessage.id]
    const hiddenBy = each.hiddenBy === chatMessage.id ? undefined : each.hiddenBy
    return { ...each, notHiddenBy, hiddenBy }
  })

/** Whether the chat has the dialog that this unsent message answers, with an answer. */
const isAnsweredBy = (
  { conversationDialogId }: UnsentMessage,
  { assistantDialogData: dialog }: ChatMessage,
) => !!dialog && dialog.conversationDialogId === conversationDialogId && hasDialogResponses(dialog)

/** Finds the oldest message of the chat that may be this unsent one, and that doesn't hide another one already. */
const findArrived = (message: UnsentMessage, unsent: UnsentMessage[], chatMessages: ChatMessage[]) =>
  chatMessages.findLast(
    candidate =>
      !candidate.isToUser &&
      looksLike(message, candidate) &&
      candidate.sentOn.getTime() > (message.arrivesAfter ?? 0) &&
      !message.notHiddenBy?.includes(candidate.id) &&
      !unsent.some(({ hiddenBy }) => hiddenBy === candidate.id),
  )

/** Returns the unsent messages after a check of this one: it is hidden or removed if the chat seems to have it. */
const hideIfArrived = (message: UnsentMessage, unsent: UnsentMessage[], chatMessages: ChatMessage[]) => {
  if (isHidden(message)) return unsent
  const others = unsent.filter(each => each !== message)

  if (message.conversationDialogId) {
    const hasAnswer = chatMessages.some(each => isAnsweredBy(message, each))
    return hasAnswer ? others : unsent
  }

  const arrived = findArrived(message, unsent, chatMessages)
  if (!arrived) return unsent

  // A hidden message is sent again, and the applicants' chat would then show it twice: it doesn't compare ids. So an applicant's
  // message is removed instead. If they have written the same text twice, `arrived` is only the first one, so the second one
  // stays.
  if (message.source === 'applicant') return keepVisibleBeside(others, arrived)
  return upsertUnsent(others, { ...message, hiddenBy: arrived.id })
}

/** Hides the unsent messages that the chat seems to have. Answers to dialogs and messages of applicants are removed instead. */
export const hideArrivedMessages = (unsent: UnsentMessage[], chatMessages: ChatMessage[]) => {
  let remaining = unsent
  for (const { id } of unsent) {
    // The check of an earlier message may have replaced this one (`keepVisibleBeside`).
    const message = remaining.find(each => each.id === id)!
    remaining = hideIfArrived(message, remaining, chatMessages)
  }
  return remaining
}
