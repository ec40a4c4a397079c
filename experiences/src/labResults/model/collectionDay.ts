import { formatDate, parseISO } from '@zelto/utils/dates'
import { hasZone } from '@zelto/utils/parseTime'
import { type DiagnosticReport } from '@zelto/wire/labResults'

/** From Greenwich west to Hawaii, it is midnight at one of these hours in UTC. */
const WESTERN_MIDNIGHT = /^(0\d|10):00:00\.000Z$/

/** The time of the collection, as the website sent it. */
export const collectionDateOf = ({ effectiveDateTime, issued }: DiagnosticReport) =>
  effectiveDateTime ?? issued

/**
 * Reads a day that staff have typed in. The website has it as midnight where they were: 1 December, typed in New York, is
 * "2026-12-01T05:00:00Z". In California it is still 30 November at that time, but the day has to stay the same. Gives an
 * invalid date for a text that isn't one.
 */
export const readTypedDay = (text: string) => {
  const time = parseISO(text)
  if (!hasZone(text) || Number.isNaN(+time)) return time
  const [dayInUtc, hourInUtc] = time.toISOString().split('T')
  return WESTERN_MIDNIGHT.test(hourInUtc!) ? parseISO(dayInUtc) : time
}

/** "03/14/2026". What is no date stays as it is. */
export const collectionDay = (text: string, { isTranscribed }: { isTranscribed: boolean }) =>
  formatDate(isTranscribed ? readTypedDay(text) : parseISO(text), 'MM/dd/yyyy') || text
