/*
 * Checks the edges of the readings: values on a limit show as they are, and texts that aren't
 * plain numbers stay unchanged.
 */
import { formatReadingValue, getBiomarkersInDateRange, getMostRecentBiomarker } from './biomarkers'

test.each<[value: number | string, kind: 'glucose' | 'ketone', shown: number | string]>([
  [601, 'glucose', 'HI'],
  [600, 'glucose', 600],
  [20, 'glucose', 20],
  ['19', 'glucose', 'LO'],
  [8.1, 'ketone', 'HI'],
  [0.1, 'ketone', 0.1],
  [0, 'ketone', 'LO'],
  ['', 'glucose', ''],
  [' ', 'glucose', ' '],
  ['1,200', 'glucose', '1,200'],
  ['1200 mg', 'glucose', '1200 mg'],
])('the reading %p of %s shows as %p', (value, kind, shown) => {
  expect(formatReadingValue(value, kind)).toBe(shown)
})

const at = (effective: string) => ({ effective, value: { value: 1 } })
const list = [
  at('soon'),
  at('2024-01-01T10:00:00.100Z'),
  at('2024-01-02T10:00:00.100Z'),
  at('2024-01-02T10:00:00.900Z'),
]

test('the most recent observation is the first of the latest second', () => {
  // Both times on 2 January fall into the same second, so the stable sort leaves the .100 one
  // ahead of the later .900 one.
  expect(getMostRecentBiomarker(list)).toBe(list[2])
  expect([[], undefined, [at('soon')]].map(getMostRecentBiomarker)).toEqual([null, null, null])
})

test('both ends belong to a range', () => {
  const [start, end] = [list[1]!, list[2]!].map(({ effective }) => new Date(effective))
  // The range compares milliseconds: .900 lies 800 ms past the end.
  expect(getBiomarkersInDateRange(list, start!, end)).toEqual([list[1], list[2]])
})
