import { formatDate, parseISO } from '@zelto/utils/dates'
import { hasZone } from '@zelto/utils/days'
import { type DiagnosticReport } from '@zelto/wire/labResults'

/** From New York to Hawaii it is midnight at one of these hours in UTC. */
const AMERICAN_MIDNIGHT = /^(0\d|10):00:00\.000Z$/

/** The time of the collection, as the website sent it. */
export const collectionDateOf = ({ effectiveDateTime, issued }: DiagnosticReport) =>
  effectiveDateTime ?? issued

/**
 * When the blood or urine was taken. A day that staff have typed in (`isTranscribed`) is sent as its midnight where they
 * are. Further west that is the evening before, and yet it has to stay the same day. Gives an invalid date for a text that
 * isn't one.
 */
export const readCollectionDate = (text: string, isTranscribed: boolean) => {
  const date = parseISO(text)
  if (!isTranscribed || !hasZone(text) || Number.isNaN(+date)) return date
  const [day, time] = date.toISOString().split('T')
  return AMERICAN_MIDNIGHT.test(time!) ? parseISO(day) : date
}

/** "03/14/2026". What is no date stays as it is. */
export const collectionDay = (text: string, isTranscribed: boolean) =>
  formatDate(readCollectionDate(text, isTranscribed), 'MM/dd/yyyy') || text
