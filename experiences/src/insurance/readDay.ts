import { type Instant } from '@zelto/wire/insurance'

/** The day of a birth date, "1966-08-30", wherever the browser is. Nothing if there is none. */
export const readDay = (date: Instant | null | undefined) => {
  const time = new Date(Number(date?.valueUs ?? NaN) / 1000)
  return Number.isNaN(+time) ? undefined : time.toISOString().slice(0, 10)
}
