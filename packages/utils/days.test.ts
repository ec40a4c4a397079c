/*
 * Checks that calendar days survive clock changes and that keys and dates convert into each other.
 */
import { addDays, dayKey, parseDayKey, differenceInCalendarDays, eachDayOfInterval, spanOfWeek } from './days'

// In Los Angeles the clocks went forward on Sunday, 8 March 2026, and back on 1 November.
test.each([
  ['2026-03-07T23:30:00-08:00', '2026-03-08', '2026-03-09'],
  ['2026-10-31T23:30:00-07:00', '2026-11-01', '2026-11-02'],
])('days stay days when the clocks change: %s', (evening, next, afterNext) => {
  const date = new Date(evening)
  // Adding 24 hours to 23:30 on 7 March would give 0:30 on 9 March and skip the 8th, which has 23
  // hours.
  expect([dayKey(addDays(date, 1)), dayKey(addDays(date, 2))]).toEqual([next, afterNext])
  expect(differenceInCalendarDays(parseDayKey(afterNext), date)).toBe(2)
  const { start, end } = spanOfWeek(parseDayKey(next))
  expect(eachDayOfInterval({ start, end }).map(dayKey)).toHaveLength(7)
  // Both changes fall on a Sunday, so the week starts on that very day.
  expect(dayKey(start)).toBe(next)
})

test('a key is the start of its day, and an invalid date has none', () => {
  expect(parseDayKey('2026-03-02')).toEqual(new Date(2026, 2, 2))
  expect(dayKey(parseDayKey('yesterday'))).toBe('')
})
