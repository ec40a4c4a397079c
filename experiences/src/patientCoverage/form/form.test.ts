/*
 * Checks the form's logic without rendering anything: how stored records become form values, how
 * these merge with newer ones, what blocks a save and which insurers are offered. The cases vary
 * one shared patient and coverage, so a change to these fixtures shifts the expected values of
 * several tests.
 */
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { type CoverageValues, mergeCoverage, valuesOf } from './coverageValues'
import { findCoverageErrors } from './findCoverageErrors'
import { withStoredCarrier } from './withStoredCarrier'

const v = <Value>(value: Value) => ({ value })

/**
 * `Date.parse` gives milliseconds, and `valueUs` is a thousand times that.
 */
const patient: Patient = {
  gender: v(2),
  birthDate: { valueUs: Date.parse('1966-08-30') * 1000 },
  name: [{ use: v(2), given: [v('Taylor')], family: v('Hill') }],
}
const coverage: Coverage = {
  subscriberId: v('A1'),
  grouping: { group: v('G-1'), plan: v('Old plan') },
  payor: [{ display: v('Juniper'), uri: v('Organization/o1') }],
}
const values = valuesOf({ patient, coverage })

test('the form starts with what is stored, or with empty texts', () => {
  // The insurer has a name of its own, so `payerDisplay` is "Juniper" and not the plan's name. The
  // id loses its "Organization/" prefix.
  expect(values).toEqual({
    firstName: 'Taylor',
    lastName: 'Hill',
    genderString: '2',
    birthDateString: '08/30/1966',
    eligibilityExclusion: 'None',
    payerOrganization: 'o1',
    payerDisplay: 'Juniper',
    subscriberId: v('A1'),
    grouping: { group: v('G-1'), plan: v('Old plan') },
  })
  expect(valuesOf({ patient: {} })).toMatchObject({ firstName: '', genderString: '', subscriberId: v('') })
  // The name of an insurer without an organization, once staff have corrected it.
  expect(valuesOf({ coverage: { ...coverage, payor: [{ display: v('New plan') }] } }).payerDisplay).toBe(
    'New plan',
  )
  // Without any insurer, the name falls back to that of the plan.
  expect(valuesOf({ coverage: { ...coverage, payor: null } }).payerDisplay).toBe('Old plan')
})

test('a field that was changed since the last load keeps its text, the others take what is loaded', () => {
  // The member id is changed on both sides, "A12" here and "B7" in the store, and the form's text
  // must win. The first name differs only here, the last name and the insurer's name only in the
  // store.
  const mine = { ...values, firstName: 'Tay', subscriberId: v('A12') }
  const theirs = { ...values, lastName: 'Hall', subscriberId: v('B7'), payerDisplay: 'Prairie' }
  const merged = { ...theirs, firstName: 'Tay', subscriberId: v('A12') }
  expect(mergeCoverage({ base: values, mine, theirs })).toEqual(merged)
})

const INVALID_DATE = 'Please enter a valid date (MM/DD/YYYY)'

test.each<[string, Partial<CoverageValues>, object]>([
  ['nothing', {}, {}],
  ['an empty name', { firstName: '' }, { firstName: 'Required' }],
  ['no gender', { genderString: '' }, { genderString: 'Required' }],
  ['no member id', { subscriberId: v('') }, { subscriberId: v('Required') }],
  ['no date', { birthDateString: '' }, { birthDateString: 'Required' }],
  ['half a date', { birthDateString: '01/02/20' }, { birthDateString: 'Please enter a complete date' }],
  ['a day that no month has', { birthDateString: '02/31/1990' }, { birthDateString: INVALID_DATE }],
  ['a day still to come', { birthDateString: '08/30/2966' }, { birthDateString: INVALID_DATE }],
])('what keeps a form from being saved: %s', (_, changes, errors) => {
  // `toEqual` ignores keys that are undefined, so valid fields needn't be listed. `subscriberId`
  // is the exception: its object is there even without an error, and the case about the member id
  // overrides it.
  expect(findCoverageErrors({ ...values, ...changes })).toEqual({ subscriberId: {}, ...errors })
})

test('a stored carrier that is not offered can be kept', () => {
  const offered = [{ value: 'o2', label: 'Prairie' }]
  expect(withStoredCarrier(offered, coverage)).toEqual([...offered, { value: 'o1', label: 'Juniper' }])
  // `toBe` demands the very same array: nothing is added without a stored insurer, or if its id,
  // here "o2", is already offered.
  for (const other of [undefined, { payor: [{ uri: v('Organization/o2') }] }])
    expect(withStoredCarrier(offered, other)).toBe(offered)
})
