import { formatDate, parseISO } from '@zelto/utils/dates'
import { hasZone } from '@zelto/utils/parseTime'
import { type DiagnosticReport } from '@zelto/wire/labResults'

/** The hours in UTC at which it is midnight somewhere between Greenwich and Hawaii. */
const WESTERN_MIDNIGHT = /^(0\d|10):00:00\.000Z$/

/**
 * Returns when the sample was taken, as the back end sent it: a day or a time. If the laboratory hasn't said so, the date of
 * its report (`issued`) takes its place.
 */
export const collectionDateOf = ({ effectiveDateTime, effectivePeriod, issued }: DiagnosticReport) =>
  effectiveDateTime ?? effectivePeriod?.start ?? issued

/**
 * Parses the collection date of a transcribed report, one that staff have typed in from paper. Staff enter only a day, and it
 * is stored as midnight in their time zone: 1 December, entered in New York, is "2026-12-01T05:00:00Z". In California that is
 * still 30 November, but everybody has to see 1 December. Returns an invalid date for a text that isn't a date.
 */
export const parseTranscribedDay = (text: string) => {
  const time = parseISO(text)
  if (!hasZone(text) || Number.isNaN(+time)) return time
  const [dayInUtc, timeInUtc] = time.toISOString().split('T')
  return WESTERN_MIDNIGHT.test(timeInUtc!) ? parseISO(dayInUtc) : time
}

/** Formats a collection date as "03/14/2026". A text that isn't a date is returned unchanged. */
export const formatCollectionDay = (text: string, { isTranscribed }: { isTranscribed: boolean }) =>
  formatDate(isTranscribed ? parseTranscribedDay(text) : parseISO(text), 'MM/dd/yyyy') || text
