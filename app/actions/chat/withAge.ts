import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { languageOf } from '@zelto/utils/catalogFormatter'
import { intlFormatMessage, intlLocale } from '@zelto/utils/messages'
import { formatDistance } from '@zelto/utils/timeDistances'
import { type WrittenMessage } from '../../store/unsentMessages'

const FIVE_MINUTES_MS = 5 * 60_000
/** A message that seems to be older was written while the clock of the phone was wrong. */
const YEAR_MS = 365 * 24 * 60 * 60_000

// The back end only knows when a message arrives. The care team may have asked something else in the meantime, so a message that has
// waited for more than five minutes says how old it is.

/** Fills the time since a message was written into this text. Undefined if it has hardly waited. */
const sayAge = ({ sentOn }: WrittenMessage, text: MessageDescriptor) => {
  const now = new Date()
  const ageMs = now.getTime() - sentOn.getTime()
  const isOld = ageMs > FIVE_MINUTES_MS && ageMs < YEAR_MS
  if (!isOld) return undefined
  return intlFormatMessage(text, {
    time: formatDistance(sentOn, now, { language: languageOf(intlLocale()) }),
  })
}

/** The text of a message as it is sent now: "May I take my insulin? (Written 10 hours earlier)". */
export const withAge = (message: WrittenMessage) => {
  const age = sayAge(message, messages.chatWrittenEarlier)
  return age ? `${message.content} ${age}` : message.content
}

/** The text that is sent below a photo which has waited: "(This photo is from 10 hours earlier)". Undefined for any other. */
export const photoAge = (message: WrittenMessage) => sayAge(message, messages.chatPhotoFromEarlier)
