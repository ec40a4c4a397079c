/*
 * Tests the way of an entry from the stored coverage to the requests: the values with which a form
 * starts, its errors, the merge with what was stored meanwhile, and the bodies that are sent. One
 * stored coverage and the matching form values serve as the base, and each test changes a few
 * fields of them.
 */
import { type Coverage } from '@zelto/wire/insurance'
import { entryErrors } from './entryErrors'
import { startingCoverage, startingEntry } from './entryValues'
import { mergeEntry } from './mergeEntry'
import { type Place } from './places'
import { cardImages, consentBody, correctedCoverage, enteredCoverage, newCoverage, payorOf } from './requests'

const v = <Value>(value: Value) => ({ value })
/**
 * `group` is a record without a value, which the forms show as an empty group id. `order` is 0, so
 * it would get lost if a copy kept only truthy values.
 */
const stored: Coverage = {
  id: v('c1'),
  order: v(0),
  subscriberId: v('A1'),
  grouping: { plan: v('Juniper'), group: {} },
  payor: [{ display: v('Juniper') }],
}
const entered = { plan: 'Juniper', groupId: '', subscriberId: 'A1' }
const user = { firstName: 'Taylor', lastName: 'Hill', dateOfBirth: '1966-08-30', gender: 'f' }

test.each<[string, Parameters<typeof startingCoverage>[0], object]>([
  ['no coverage', { coverage: {}, insurerOptions: [] }, { plan: '', groupId: '', subscriberId: '' }],
  ['a proposed plan', { coverage: {}, insurerOptions: [], planName: 'Blue' }, { plan: 'Blue' }],
  ['insurers to choose from', { coverage: {}, insurerOptions: ['Juniper'], planName: 'Blue' }, { plan: '' }],
  [
    'a coverage',
    { coverage: stored, insurerOptions: [], planName: 'Blue', aobAccepted: true },
    { ...entered, aobAccepted: true },
  ],
])('the first form begins with %s', (_, known, values) => {
  expect(startingCoverage(known)).toMatchObject(values)
})

test.each([
  ['', 'Required'],
  ['02/3', 'Please enter a valid date (MM/DD/YYYY)'],
  // Held as it was typed, since there is no such day.
  ['02/31/1990', 'Please enter a valid date (MM/DD/YYYY)'],
  ['2990-02-28', 'Please enter a valid date (MM/DD/YYYY)'],
  ['1990-02-28', undefined],
])('the birth date "%s": %s', (dateOfBirth, error) => {
  // The other fields are filled in, so just the date can fail. `toEqual` treats undefined keys as
  // absent, so the last row also proves that no other field has an error.
  expect(entryErrors({ ...startingEntry(user, stored), dateOfBirth })).toEqual({ dateOfBirth: error })
})

test('only what was changed in a form takes the place of what somebody else has stored meanwhile', () => {
  const theirs = { plan: 'Prairie', groupId: 'G-7', subscriberId: 'A7' }
  const mine = { ...entered, subscriberId: 'A2', aobAccepted: true }
  // Compared with `base`, only the member id was changed here, from "A1" to "A2", and the consent
  // was added. The plan and the group id are untouched, so "Prairie" and "G-7" win.
  expect(mergeEntry({ base: entered, mine, theirs })).toEqual({
    plan: 'Prairie',
    groupId: 'G-7',
    subscriberId: 'A2',
    aobAccepted: true,
  })
})

test('a saved coverage keeps what is not changed, and an empty plan of the insurer replaces nothing', () => {
  const subscriber = { uri: v('Patient/z1') }
  expect(
    enteredCoverage(stored, { ...entered, groupId: 'G', subscriberId: 'A2' }, { zeltoId: 'z1' }),
  ).toEqual({
    ...stored,
    subscriberId: v('A2'),
    grouping: { group: v('G'), plan: v('Juniper') },
    subscriber,
  })
  // A payor that is passed in replaces the stored list. Without one, as in the call above, the
  // stored payor stays.
  expect(enteredCoverage(stored, entered, { zeltoId: 'z1', payor: payorOf('Prairie', 'o2') }).payor).toEqual([
    { display: v('Prairie'), uri: v('Organization/o2') },
  ])
  expect(correctedCoverage(stored, { plan: '', subscriberId: 'A3' }, 'z1')).toEqual({
    ...stored,
    subscriberId: v('A3'),
    grouping: { plan: v('Juniper') },
    subscriber,
  })
  // An empty plan and a last name leave nothing to change in the coverage, so there is no request
  // body.
  expect(correctedCoverage(stored, { plan: '', lastName: 'Rivers' }, 'z1')).toBeUndefined()
})

test('a new coverage has all that was entered, and the photos of its card belong to it', () => {
  const fieldsOf = (form: FormData) => Object.fromEntries(form as unknown as Iterable<[string, unknown]>)
  expect(fieldsOf(newCoverage({ ...entered, groupId: 'G' }, 'o2'))).toEqual({
    member_id: 'A1',
    plan_name: 'Juniper',
    group_id: 'G',
    organization_id: 'o2',
  })
  const front = new File(['a'], 'front.jpg')
  // The missing second photo must not add a field: `FormData` would turn undefined into the text
  // "undefined".
  expect(fieldsOf(cardImages(front, undefined, stored))).toEqual({ front, coverage_id: 'c1' })
})

test.each<[Place, boolean]>([
  ['finalSteps', false],
  ['standAlone', false],
  ['hhApplication', true],
  ['biApplication', true],
])('the consent at "%s" opens the health history: %s', (place, isOpened) => {
  // Checks whether the key is there, not its value.
  expect('is_complete' in consentBody(place)).toBe(isOpened)
})
