import { formatDistanceToNow, parseISO } from '@zelto/utils/dates'
import { startCase } from '@zelto/utils/texts'

type Text = string | null | undefined

const HAS_TIME = /\d[T ]\d/
const HAS_ZONE = /(Z|[+-]\d\d(:?\d\d)?)$/

/** Reads a date, or a time that is in UTC unless it says otherwise. */
export const readTime = (text: Text) =>
  parseISO(text && HAS_TIME.test(text) && !HAS_ZONE.test(text) ? `${text}Z` : text)

/** "3 Days Ago"; "Never" without a time. */
export const distanceText = (text: Text) =>
  text ? startCase(formatDistanceToNow(readTime(text), { addSuffix: true })) : 'Never'

const RECENT_MS = 72 * 3_600_000

export const isRecent = (text: Text) => Date.now() - +readTime(text) <= RECENT_MS

export const latestOf = (texts: Text[]) =>
  texts.reduce((latest, text) => (!latest || +readTime(text) > +readTime(latest) ? text : latest), undefined)
