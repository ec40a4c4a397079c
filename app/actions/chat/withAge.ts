import { messages } from '@zelto/translations/messages'
import { languageOf } from '@zelto/utils/catalogFormatter'
import { intlFormatMessage, intlLocale } from '@zelto/utils/messages'
import { formatDistance } from '@zelto/utils/timeDistances'
import { type WrittenMessage } from '../../store/unsentMessages'

const HALF_HOUR_MS = 30 * 60_000
/** A message that seems to be older was written while the clock of the phone was wrong. */
const YEAR_MS = 365 * 24 * 60 * 60_000

/**
 * The text of a message as it is sent now. The back end only knows when a message arrives, so a text that has waited for more than
 * half an hour says so at its end: "May I take my insulin? (Written 10 hours earlier)".
 */
export const withAge = ({ content, sentOn }: WrittenMessage) => {
  const now = new Date()
  const ageMs = now.getTime() - sentOn.getTime()
  const isOld = ageMs > HALF_HOUR_MS && ageMs < YEAR_MS
  if (!isOld) return content
  const time = formatDistance(sentOn, now, { language: languageOf(intlLocale()) })
  return `${content} ${intlFormatMessage(messages.chatWrittenEarlier, { time })}`
}
