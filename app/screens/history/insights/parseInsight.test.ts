/*
 * Checks how parseInsight locks, rounds and compares values, and that it reports only malformed
 * data. The crash reporter is replaced by a mock, so a report can be counted.
 */
import { setReportSink } from '@zelto/platform/crashReporter'
import { type BiomarkerInsight } from '@zelto/wire/graphData'
import { parseInsight } from './parseInsight'

const report = jest.fn()
beforeEach(() => setReportSink(report))

/**
 * Takes unknown values and casts them, so that the tests can pass shapes the type would reject,
 * such as a null or a text.
 */
const averages = (baseline: unknown, current: unknown) =>
  ({ averages: { baseline, current } }) as BiomarkerInsight

const missingBaseline = { isLocked: true, isMissingBaseline: true }
const missingCurrent = { isLocked: true, isMissingBaseline: false }

// The row with 142.4 and 118.6 shows why rounding comes first: 119 - 142 gives -23, while the raw
// difference of -23.8 would show as -24. Zero counts as a reading, not as a missing one.
test.each([
  [undefined, {}, missingCurrent],
  [{}, {}, missingCurrent],
  [averages(undefined, 5), {}, missingBaseline],
  [averages({ value: null }, { value: 0 }), {}, missingBaseline],
  [averages(5, null), {}, missingCurrent],
  [averages(142.4, { value: 118.6 }), {}, { start: '142', end: '119', change: '-23', direction: 'down' }],
  [averages(0.84, 1.26), { decimals: 1 }, { start: '0.8', end: '1.3', change: '0.5', direction: 'up' }],
  [averages(1.96, 2.04), { decimals: 1 }, { start: '2.0', change: '0.0', direction: undefined }],
  [averages(0, 25), { unit: '%' }, { start: '0%', end: '25%', change: '25%' }],
])('%j with %j', (data, options, expected) => {
  expect(parseInsight(data, 'averages', options)).toMatchObject(expected)
  expect(report).not.toHaveBeenCalled()
})

test('a value that is not a number is reported, without breaking the page', () => {
  expect(parseInsight(averages('soon', 5), 'averages')).toEqual(missingCurrent)
  expect(report).toHaveBeenCalledTimes(1)
})
