/*
 * Runs `changeDate` on fixed moments: a table of bases and picks, including the days on which the
 * clocks change, then the two bounds. The table compares text with the UTC offset, which tells the
 * two 1:30s of November apart.
 */
import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { changeDate } from './changeDate'

/**
 * Text without an offset is read as local time, so the expected offsets need tests that run in the
 * Los Angeles zone.
 */
const at = (text: string) => new Date(text)
const stamp = (date: Date) => formatDate(date, FULL_DATE_TIME_STAMP)

// In Los Angeles, clocks go forward on March 8, 2026, and back on November 1, both at 2:00.
test.each([
  ['seconds go', '2026-01-05T09:05:30', {}, '2026-01-05T09:05:00-08:00'],
  ['a day keeps the time', '2026-01-31T23:30', { date: at('2026-02-28T00:00') }, '2026-02-28T23:30:00-08:00'],
  ['a time keeps the day', '2026-01-31T23:30', { time: at('2026-02-01T00:10') }, '2026-01-31T00:10:00-08:00'],
  ['2:30 is left out', '2026-03-07T02:30', { date: at('2026-03-08T00:00') }, '2026-03-08T03:30:00-07:00'],
  ['summer', '2026-03-07T01:30', { date: at('2026-07-08T00:00') }, '2026-07-08T01:30:00-07:00'],
  ['the first 1:30', '2026-11-01T01:30-07:00', { date: at('2026-11-01T00:00') }, '2026-11-01T01:30:00-07:00'],
  [
    'the second 1:30',
    '2026-11-01T01:30-08:00',
    { time: at('2026-11-01T01:45') },
    '2026-11-01T01:45:00-08:00',
  ],
])('pending date: %s', (_, base, picked, expected) => {
  expect(stamp(changeDate(at(base), picked, {}))).toBe(expected)
})

test('a date beyond a bound becomes the bound, with its seconds', () => {
  const bounds = { minimumDate: at('2026-01-04T10:00:20'), maximumDate: at('2026-01-05T09:05:30') }
  const pick = (text: string) => changeDate(at(text), {}, bounds)
  // 9:06 is past 9:05:30. The result is a copy of the bound, so `toEqual` compares the moments,
  // where `toBe` would fail.
  expect(pick('2026-01-05T09:06')).toEqual(bounds.maximumDate)
  expect(pick('2026-01-04T09:59')).toEqual(bounds.minimumDate)
  expect(pick('2026-01-04T10:01')).toEqual(at('2026-01-04T10:01'))
})
