/*
 * Checks times in words: since a server's date, their short form, and distances across clock
 * changes.
 */
import { setTimeZone } from './testing/setTimeZone'
import { abbreviateTimeSinceDate, calculateTimeSinceDate, formatDistanceToNow } from './timeDistances'

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 10, 0, 0, 1) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['2024-03-07 00:00:00', '3 days', '3d'],
  ['2024-02-09T00:00:00', '1 month', '1m'],
  ['2024-02-30', '', ''],
  [null, '', ''],
])('the time since %p is "%s"', (text, time, short) => {
  // The short form is made from the expected words, so both functions are checked separately.
  expect(calculateTimeSinceDate(text)).toBe(time)
  expect(abbreviateTimeSinceDate(time)).toBe(short)
})

// In Los Angeles, clocks were set forward on March 10, 2024, at 2:00, and back on November 3, at 2:00.
test.each([
  ['2024-11-03T01:05-08:00', '2024-11-03T01:50-07:00', '15 minutes ago'],
  ['2024-03-10T03:05-07:00', '2024-03-10T01:50-08:00', '15 minutes ago'],
  ['2024-11-03T12:00-08:00', '2024-11-01T12:00-07:00', '2 days ago'],
  ['2024-11-03T01:05-08:00', '2024-11-03T01:25-08:00', 'in 20 minutes'],
])('at %s, %s is "%s"', (now, date, text) => {
  setTimeZone('America/Los_Angeles')
  jest.setSystemTime(new Date(now))
  // In the first case clocks show 1:05 and 1:50, but the instants are 9:05 and 8:50 in UTC: 15
  // minutes ago, not 45 minutes ahead.
  expect(formatDistanceToNow(new Date(date), { addSuffix: true })).toBe(text)
})
