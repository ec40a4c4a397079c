import { formatDistanceToNow, parseISO } from '@zelto/utils/dates'
import { startCase } from '@zelto/utils/texts'

type Text = string | null | undefined

const HAS_TIME = /\d[T ]\d/
const HAS_ZONE = /(Z|[+-]\d\d(:?\d\d)?)$/

/** Reads a date, or a time that is in UTC unless it says otherwise. */
export const readTime = (text: Text) =>
  parseISO(text && HAS_TIME.test(text) && !HAS_ZONE.test(text) ? `${text}Z` : text)

/** "3 Days Ago"; "Never" without a time. One that can't be read stands as it came. */
export const distanceText = (text: Text) =>
  text ? startCase(formatDistanceToNow(readTime(text), { addSuffix: true })) || text : 'Never'

const RECENT_MS = 72 * 3_600_000

export const isRecent = (text: Text) => Date.now() - +readTime(text) <= RECENT_MS

/** One that can't be read is the earliest. */
const timeOf = (text: Text) => +readTime(text) || 0

export const latestOf = (texts: Text[]) =>
  texts.reduce((latest, text) => (!latest || timeOf(text) > timeOf(latest) ? text : latest), undefined)
