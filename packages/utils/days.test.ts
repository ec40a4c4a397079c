import {
  addDays,
  dayKey,
  dayOfKey,
  differenceInCalendarDays,
  eachDayOfInterval,
  parseTime,
  spanOfWeek,
} from './days'

// In Los Angeles the clocks went forward on Sunday, 8 March 2026, and back on 1 November.
test.each([
  ['2026-03-07T23:30:00-08:00', '2026-03-08', '2026-03-09'],
  ['2026-10-31T23:30:00-07:00', '2026-11-01', '2026-11-02'],
])('days stay days when the clocks change: %s', (evening, next, afterNext) => {
  const date = new Date(evening)
  expect([dayKey(addDays(date, 1)), dayKey(addDays(date, 2))]).toEqual([next, afterNext])
  expect(differenceInCalendarDays(dayOfKey(afterNext), date)).toBe(2)
  const { start, end } = spanOfWeek(dayOfKey(next))
  expect(eachDayOfInterval({ start, end }).map(dayKey)).toHaveLength(7)
  expect(dayKey(start)).toBe(next)
})

test('a key is the start of its day, and an invalid date has none', () => {
  expect(dayOfKey('2026-03-02')).toEqual(new Date(2026, 2, 2))
  expect(dayKey(dayOfKey('yesterday'))).toBe('')
})

test.each([
  ['2026-03-01T12:00:00', '2026-03-01T12:00:00Z'],
  ['2026-03-01 12:00:00Z', '2026-03-01T12:00:00Z'],
  ['2026-03-01T13:00:00+01:00', '2026-03-01T12:00:00Z'],
  ['2026-03-01T07:00:00-05', '2026-03-01T12:00:00Z'],
  ['2026-03-01', '2026-03-01T08:00:00Z'],
  ['2026-03-01 04:00:00 GMT-0800', '2026-03-01T12:00:00Z'],
  ['Sun, 01 Mar 2026 12:00:00 +0000', '2026-03-01T12:00:00Z'],
  ['Sun, 01 Mar 2026 12:00:00 GMT', '2026-03-01T12:00:00Z'],
  ['Sun, 01 Mar 2026 12:00:00', '2026-03-01T12:00:00Z'],
])('the time %s is %s', (text, time) => {
  expect(parseTime(text)).toEqual(new Date(time))
})
