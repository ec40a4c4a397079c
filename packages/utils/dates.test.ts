import {
  abbreviateTimeSinceDate,
  calculateDaysSinceDate,
  calculateTimeSinceDate,
  convertDate,
  formatDate,
  formatDayRange,
  formatDistanceToNow,
  getAdaptationDaysText,
  getRegistrationDateText,
  isPastDay,
  parseDate,
  parseISO,
} from './dates'
import { setTimeZone } from './testing/setTimeZone'

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 10, 0, 0, 1) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['2024-03-10 0:0:0', 0, 'into adaptation'],
  ['2024-03-09 23:59:59', 1, 'into adaptation'],
  ['2024-03-10 23:59:59', 0, 'into adaptation'],
  ['2024-03-11 0:0:0', -1, 'until adaptation'],
  ['2024-02-30 0:0:0', null, 'Adaptation date not set'],
  ['', null, 'Adaptation date not set'],
  [undefined, null, 'Adaptation date not set'],
])('just after midnight "%s" is %p days ago', (text, days, words) => {
  expect(calculateDaysSinceDate(text)).toBe(days)
  expect(getAdaptationDaysText(days)).toBe(words)
})

test.each([
  ['02/29/2024', '2024-02-29'],
  ['02/30/2024', '02/30/2024'],
  ['02/3', '02/3'],
  ['', ''],
])('"%s" is converted to "%s"', (text, converted) => {
  expect(convertDate('MM/dd/yyyy', 'yyyy-MM-dd', text)).toBe(converted)
})

// Where the sun rises later, it is still the day before.
test.each([
  ['Pacific/Honolulu', '03/09/2024', '03/10/2024'],
  ['America/Los_Angeles', '03/10/2024', '03/11/2024'],
  ['Pacific/Kiritimati', '03/10/2024', '03/11/2024'],
])('in %s the latest day that has come is %s', (zone, today, tomorrow) => {
  setTimeZone(zone)
  const texts = [today, tomorrow, '03/10/2062', '02/30/2020', '03/10/20', '']
  expect(texts.filter(text => isPastDay(text, 'MM/dd/yyyy'))).toEqual([today])
})

test.each([
  ['2024-03-07 00:00:00', '3 days', '3d'],
  ['2024-02-09T00:00:00', '1 month', '1m'],
  ['2024-02-30', '', ''],
  [null, '', ''],
])('the time since %p is "%s"', (text, time, short) => {
  expect(calculateTimeSinceDate(text)).toBe(time)
  expect(abbreviateTimeSinceDate(time)).toBe(short)
})

test.each([
  ['MMM d, yyyy', 'Dec 24, 2026', '24 dic 2026'],
  ['MMM d, yyyy — h:mm a', 'Dec 24, 2026 — 3:05 PM', '24 dic 2026 — 3:05 PM'],
  ['M/d/yyyy h:mm a', '12/24/2026 3:05 PM', '24 dic 2026 3:05 PM'],
  ['MM/dd', '12/24', '24 dic'],
  ['M/d', '12/24', '24 dic'],
])('the pattern "%s" gives "%s" and "%s"', (pattern, english, spanish) => {
  const date = new Date(2026, 11, 24, 15, 5)
  expect([formatDate(date, pattern), formatDate(date, pattern, 'es')]).toEqual([english, spanish])
})

test.each([
  [new Date(2026, 11, 7), new Date(2026, 11, 13), 'Dec 7-13', '7-13 dic'],
  [new Date(2026, 10, 30), new Date(2026, 11, 6), 'Nov 30-6', '30 nov-6 dic'],
  [new Date(2026, 11, 13), new Date(2026, 11, 13), 'Dec 13', '13 dic'],
])('from %s to %s', (first, last, english, spanish) => {
  expect([formatDayRange(first, last), formatDayRange(first, last, 'es')]).toEqual([english, spanish])
})

test('an invalid date is formatted as an empty text', () => {
  const invalid = parseDate(undefined, 'MM/dd/yyyy', new Date())
  expect([invalid.getTime(), parseISO(undefined).getTime()]).toEqual([NaN, NaN])
  expect([formatDate(invalid, 'yyyy'), formatDistanceToNow(invalid)]).toEqual(['', ''])
})

test.each([
  ['2024-03-10', '03/10/2024'],
  ['2024-03-10T23:59:59', '03/10/2024'],
  ['March 10, 2024', '03/10/2024'],
  ['soon', 'invalid date format'],
  ['', 'date not set'],
])('the registration date "%s" is shown as "%s"', (text, shown) => {
  expect(getRegistrationDateText(text)).toBe(shown)
})
