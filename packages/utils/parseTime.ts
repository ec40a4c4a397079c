import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'

// The store uses this module, so it loads before Login. `parse` of date-fns would be too large here.

const hasTime = (text: string) => /\d[T ]\d/.test(text)

/** Whether a time ends with its zone: "Z", "-08", "-0800" or "-08:00". */
export const hasZone = (text: string) => /\d[T ]\d.*(Z|[+-]\d\d(:?\d\d)?)$/i.test(text)

/** Whether a time contains the name of its zone, such as "GMT". Names of days and months have only one capital letter. */
const hasZoneName = (text: string) => /[A-Z]{3}/.test(text)

/**
 * "2024-05-01T08:30:00-07:00" for "2024-05-01 08:30:00 GMT-0700", as the health history has it. Other texts stay as they are.
 */
export const toISOTime = (text: string) => text.replace(/^(\S+) (\S+) .*([+-]\d\d)(\d\d)$/, '$1T$2$3:$4')

/**
 * Reads a day or a time that a server has sent. A time without a zone is in UTC, although `new Date` and `parseISO` would
 * take it for a time in the device's own zone. The servers send:
 *
 * | text                                               | its zone                            |
 * | -------------------------------------------------- | ----------------------------------- |
 * | "2026-03-01"                                       | the device's: midnight on its clock |
 * | "2026-03-01T12:00:00", "2026-03-01 12:00:00"       | UTC                                 |
 * | "2026-03-01T12:00:00-08:00", "… 12:00:00 GMT-0800" | the one in the text                 |
 * | "Sun, 01 Mar 2026 12:00:00"                        | UTC                                 |
 * | "Sun, 01 Mar 2026 12:00:00 GMT", "… +0000"         | the one in the text                 |
 *
 * A number is the time in milliseconds since the epoch.
 */
export const parseTime = (text: string | number | null | undefined) => {
  if (typeof text === 'number') return new Date(text)
  if (!text || !hasTime(text)) return parseISO(text ?? '')

  const isoTime = parseISO(hasZone(text) ? toISOTime(text) : `${text}Z`)
  if (isValid(isoTime)) return isoTime

  // Texts that begin with a weekday aren't in ISO format, but `new Date` reads them.
  return new Date(hasZone(text) || hasZoneName(text) ? text : `${text} UTC`)
}
