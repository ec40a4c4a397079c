import { addDays, dayKey, startOfDay, startOfWeek, subWeeks, WEEK_STARTS_ON_MONDAY } from '@zelto/utils/days'

// Dates of sample data are relative to today, so that the data always look recent.

/** A date in the format of the API, such as "2026-03-02". Negative numbers give dates in the future. */
export const dateDaysAgo = (days: number) => dayKey(addDays(new Date(), -days))

/** A full hour of a past day or of today. If that hour is still to come, this is the beginning of today. */
export const timeDaysAgo = (days: number, hour: number) => {
  const time = addDays(new Date().setHours(hour, 0, 0, 0), -days)
  return +time > Date.now() ? startOfDay(Date.now()) : time
}

/** The seven dates of an earlier week, from Monday to Sunday. The last complete week was one week ago. */
export const datesOfPastWeek = (weeksAgo: number) => {
  const monday = startOfWeek(subWeeks(Date.now(), weeksAgo), WEEK_STARTS_ON_MONDAY)
  return Array.from({ length: 7 }, (_, index) => dayKey(addDays(monday, index)))
}
