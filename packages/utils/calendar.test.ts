/*
 * Checks how days around Thursday, 5 March 2026 are named in both languages.
 */
import { formatCalendarDay } from './calendar'

test.each([
  ['2026-03-04', 'Yesterday', 'Ayer'],
  ['2026-03-01', 'Last Sunday', 'Domingo pasado'],
  ['2026-03-10', 'Tuesday', 'Martes'],
  ['2026-03-20', '03/20/2026', '20 mar 2026'],
  [null, '', ''],
])('on March 5th, %s is called "%s"', (key, english, spanish) => {
  // So late, yesterday's midnight is 47.5 hours ago, yet still "Yesterday".
  const now = new Date(2026, 2, 5, 23, 30)
  expect([formatCalendarDay(key, 'en', now), formatCalendarDay(key, 'es', now)]).toEqual([english, spanish])
})
