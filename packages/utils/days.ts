import { endOfDay } from 'date-fns/endOfDay'
import { endOfWeek } from 'date-fns/endOfWeek'
import { formatISO } from 'date-fns/formatISO'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { startOfDay } from 'date-fns/startOfDay'
import { startOfWeek } from 'date-fns/startOfWeek'

// Days of the calendar in the person's own time zone. Where the clocks change, a day has 23 or 25 hours: never add or
// divide by 24 hours.

export { addDays } from 'date-fns/addDays'
export { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays'
export { differenceInCalendarWeeks } from 'date-fns/differenceInCalendarWeeks'
export { differenceInDays } from 'date-fns/differenceInDays'
export { eachDayOfInterval } from 'date-fns/eachDayOfInterval'
export { eachWeekOfInterval } from 'date-fns/eachWeekOfInterval'
export { isSameDay } from 'date-fns/isSameDay'
export { isSameWeek } from 'date-fns/isSameWeek'
export { subMonths } from 'date-fns/subMonths'
export { subWeeks } from 'date-fns/subWeeks'
export { endOfDay, endOfWeek, startOfDay, startOfWeek }

// The store uses this module, so it is loaded before Login: `format` and `parse` of date-fns would be too large.

/** For the functions about weeks, which otherwise start on Sunday. */
export const WEEK_STARTS_ON_MONDAY = { weekStartsOn: 1 } as const

/** "2026-03-02". Sorted as texts, these keys are in the order of the days. "" for an invalid date. */
export const dayKey = (date: Date | number) =>
  isValid(date) ? formatISO(date, { representation: 'date' }) : ''

/** The start of the day with this key. `new Date(key)` would be midnight in UTC, which is often another day. */
export const dayOfKey = (key: string) => parseISO(key)

/** Whether a text names the zone of its time. */
export const hasZone = (text: string) => /\d[T ]\d.*(Z|[+-]\d\d(:?\d\d)?)$/i.test(text)

/** "2024-05-01T08:30:00-07:00" for "2024-05-01 08:30:00 GMT-0700". The name of the zone may be any, or none. */
export const withPlainZone = (text: string) => text.replace(/^(\S+) (\S+) .*([+-]\d\d)(\d\d)$/, '$1T$2$3:$4')

/** Reads a day, or a time that is in UTC unless it says otherwise, also one like "Fri, 01 May 2026 10:00:00 +0000". */
export const parseTime = (given: string | null | undefined) => {
  const text = given ?? ''
  if (!/\d[T ]\d/.test(text)) return parseISO(text)
  const time = parseISO(hasZone(text) ? withPlainZone(text) : `${text}Z`)
  if (isValid(time)) return time
  // Capitals name a zone, such as GMT.
  return new Date(hasZone(text) || /[A-Z]{3}/.test(text) ? text : `${text} UTC`)
}

/** From the first moment of a day or a week to its last. Weeks start on Sunday. */
export const spanOfDay = (date: Date | number = Date.now()) => ({
  start: startOfDay(date),
  end: endOfDay(date),
})
export const spanOfWeek = (date: Date | number = Date.now()) => ({
  start: startOfWeek(date),
  end: endOfWeek(date),
})
