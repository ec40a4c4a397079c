/*
 * Checks the header's day count, the words chosen from that count, and the registration date, all
 * against a fixed clock.
 */
import { calculateDaysSinceDate, getAdaptationDaysText, getRegistrationDateText } from './patientHeaderDates'

// One second after midnight, 23:59:59 of March 9 is only two seconds ago, yet must count as a
// whole day, because calendar days are compared and not hours.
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
  ['2024-03-10', '03/10/2024'],
  ['2024-03-10T23:59:59', '03/10/2024'],
  ['March 10, 2024', '03/10/2024'],
  ['soon', 'invalid date format'],
  ['', 'date not set'],
])('the registration date "%s" is shown as "%s"', (text, shown) => {
  expect(getRegistrationDateText(text)).toBe(shown)
})
