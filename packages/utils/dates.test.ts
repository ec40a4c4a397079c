/*
 * Checks how dates are read, rewritten and shown in English and Spanish, with the clock frozen one
 * second after midnight on 10 March 2024. The cases about the latest day also switch the time
 * zone, because "today" depends on it.
 */
import { convertDate, formatDate, formatDayRange, isTodayOrEarlier, parseDate, parseISO } from './dates'
import { setTimeZone } from './testing/setTimeZone'
import { formatDistanceToNow } from './timeDistances'

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 10, 0, 0, 1) }))
afterEach(() => jest.useRealTimers())

test.each([
  ['02/29/2024', '2024-02-29'],
  ['02/30/2024', '02/30/2024'],
  ['02/3', '02/3'],
  // What the field shows if there are too many digits. A date has as many characters.
  ['1302202100', '1302202100'],
  ['', ''],
])('"%s" is converted to "%s"', (text, converted) => {
  // There is no 30 February, so parsing gives an invalid date, which formats as "", and
  // `convertDate` falls back to the typed text.
  expect(convertDate('MM/dd/yyyy', 'yyyy-MM-dd', text)).toBe(converted)
})

// At the same moment, it is a day earlier in the west than in the east.
test.each([
  ['Pacific/Honolulu', '03/09/2024', '03/10/2024'],
  ['America/Los_Angeles', '03/10/2024', '03/11/2024'],
  ['Pacific/Kiritimati', '03/10/2024', '03/11/2024'],
])('in %s the latest day that has come is %s', (zone, today, tomorrow) => {
  setTimeZone(zone)
  // The year 2062 is complete but in the future. 30 February has the full length, but its time is
  // NaN, which fails the comparison. The last two are shorter than the ten characters of the
  // pattern.
  const texts = [today, tomorrow, '03/10/2062', '02/30/2020', '03/10/20', '']
  expect(texts.filter(text => isTodayOrEarlier(text, 'MM/dd/yyyy'))).toEqual([today])
})

test.each([
  ['MMM d, yyyy', 'Dec 24, 2026', '24 dic 2026'],
  ['MMM d, yyyy — h:mm a', 'Dec 24, 2026 — 3:05 PM', '24 dic 2026 — 3:05 PM'],
  ['M/d/yyyy h:mm a', '12/24/2026 3:05 PM', '24 dic 2026 3:05 PM'],
  ['MM/dd', '12/24', '24 dic'],
  ['M/d', '12/24', '24 dic'],
  // In "dic '26", Spanish readers take the year for the day.
  ["MMM ''yy", "Dec '26", 'dic 2026'],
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
  // `format` of date-fns throws on an invalid date, so `formatDate` has to test for one first.
  expect([formatDate(invalid, 'yyyy'), formatDistanceToNow(invalid)]).toEqual(['', ''])
})
