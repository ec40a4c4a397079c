import { endOfDay } from 'date-fns/endOfDay'
import { endOfWeek } from 'date-fns/endOfWeek'
import { formatISO } from 'date-fns/formatISO'
import { isValid } from 'date-fns/isValid'
import { parseISO } from 'date-fns/parseISO'
import { startOfDay } from 'date-fns/startOfDay'
import { startOfWeek } from 'date-fns/startOfWeek'

// Calculates with days of the calendar, in the device's time zone. Never add or divide by 24 hours instead: a day on which the
// clocks change has 23 or 25.
//
// The store uses this module, so it loads before Login. `format` and `parse` of date-fns would be too large here.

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

/** An option for the functions about weeks. By default, their weeks start on Sunday. */
export const WEEK_STARTS_ON_MONDAY = { weekStartsOn: 1 } as const

/** A day as a text that can be sorted and used as a key: "2026-03-02". "" for an invalid date. */
export const dayKey = (date: Date | number) =>
  isValid(date) ? formatISO(date, { representation: 'date' }) : ''

/** The start of the day with this key. `new Date(key)` would be midnight in UTC, which is often on another day. */
export const parseDayKey = (key: string) => parseISO(key)

/** The first and the last moment of a day. */
export const spanOfDay = (date: Date | number = Date.now()) => ({
  start: startOfDay(date),
  end: endOfDay(date),
})

/** The first and the last moment of a week, which starts on Sunday. */
export const spanOfWeek = (date: Date | number = Date.now()) => ({
  start: startOfWeek(date),
  end: endOfWeek(date),
})
