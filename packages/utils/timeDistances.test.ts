import { abbreviateTimeSinceDate, calculateTimeSinceDate } from './timeDistances'

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 10, 0, 0, 1) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['2024-03-07 00:00:00', '3 days', '3d'],
  ['2024-02-09T00:00:00', '1 month', '1m'],
  ['2024-02-30', '', ''],
  [null, '', ''],
])('the time since %p is "%s"', (text, time, short) => {
  expect(calculateTimeSinceDate(text)).toBe(time)
  expect(abbreviateTimeSinceDate(time)).toBe(short)
})
