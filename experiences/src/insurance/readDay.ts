import { type Instant } from '@zelto/wire/insurance'

/**
 * Formats a birth date as "1966-08-30". The day is that in UTC, so it is the same in each time zone. Undefined if there is no
 * date.
 */
export const readDay = (date: Instant | null | undefined) => {
  const time = new Date(Number(date?.valueUs ?? NaN) / 1000)
  return Number.isNaN(+time) ? undefined : time.toISOString().slice(0, 10)
}
