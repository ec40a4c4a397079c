/*
 * Checks, with small hand-made records, which insurer values are listed as differing from the
 * stored patient and coverage, and how the history is split into pages. Each row pairs the
 * insurer's records with the expected endings of the labels.
 */
import { type ContainedRecord } from '@zelto/wire/insurance'
import { getDiscrepancyItems } from './getDiscrepancyItems'
import { countPages, itemsOnPage } from './historyPages'

const v = <Value>(value: Value) => ({ value })
/**
 * `valueUs` counts microseconds, so the milliseconds from `Date.parse` are multiplied by 1000.
 */
const person = (first: string, last: string, born = '1966-08-30') => ({
  birthDate: { valueUs: Date.parse(born) * 1000 },
  name: [{ use: v(2), given: [v(first)], family: v(last) }],
})
const grouping = { group: v('G-1'), plan: v('Plan') }

// A record with only a patient or only a coverage leaves the other values undefined, and those
// never count as different.
test.each<[string, ContainedRecord[] | null, string[]]>([
  ['no data', null, []],
  ['only other capitals', [{ patient: person('TAYLOR', 'hill') }, { coverage: { grouping } }], []],
  ['another last name', [{ patient: person('Taylor', 'Rivers') }], ['last name: Rivers']],
  ['another birth date', [{ patient: person('Taylor', 'Hill', '1966-08-03') }], ['birth date: 08/03/1966']],
  [
    'another membership',
    [{ coverage: { subscriberId: v('A2'), grouping: { group: v('G-5'), plan: v('') } } }],
    ['group id: G-5', 'member id: A2'],
  ],
  ['a member id without a grouping', [{ coverage: { subscriberId: v('A2') } }], []],
])('what differs at the insurer: %s', (_, contained, items) => {
  const coverage = { subscriberId: v('A1'), grouping }
  const found = getDiscrepancyItems({ contained }, person('Taylor', 'Hill'), coverage)
  expect(found.map(({ label, value }) => label + value)).toEqual(
    items.map(item => `Eligibility check ${item}`),
  )
})

test('the history has ten answers on each of at most ten pages', () => {
  // No items still give one page, 11 need a second, and 150 would fill 15 but stop at 10.
  expect([0, 10, 11, 100, 150].map(countPages)).toEqual([1, 1, 2, 10, 10])
  expect(itemsOnPage([...Array(12).keys()], 1)).toEqual([10, 11])
})
