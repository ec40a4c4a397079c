/*
 * Tests the functions that compare, choose and load insurance data, and the hook that offers the
 * insurers. The comparisons run on small literals, and the loaders get a client that has nothing
 * but `get`, so no request leaves the test. Where a load fails, the tests also look at what is
 * logged, kept or thrown on.
 */
import { act, renderHook } from '@testing-library/react-native'
import { type RestClient } from '@zelto/components/context/clients'
import { noop } from '@zelto/utils/noop'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { getDiscrepancies } from './getDiscrepancies'
import { loadResponses } from './loaders'
import { getCarrierDropdownOptions, getOrganizationIdByName } from './payors'
import { useInsurers } from './useInsurers'

/**
 * Wraps a plain value the way the wire types hold it.
 */
const v = <Value>(value: Value) => ({ value })
/**
 * The cast hides that the other methods are absent. Code under test that calls one of them fails.
 */
const client = (get: RestClient['get']) => ({ get }) as RestClient

const user = { firstName: 'Taylor', lastName: 'Hill', dateOfBirth: '1966-08-30' }
/**
 * The baseline for the comparisons: member id "A1", plan "Juniper" and no group id.
 */
const coverage = { subscriberId: v('A1'), grouping: { plan: v('Juniper'), group: {} } }
/**
 * The usual name comes first on purpose. Code that took the first name in the list would find
 * "Tay" and report a difference from "Taylor".
 */
const official = (given: string, family: string) => ({
  name: [
    { use: v('USUAL'), given: [v('Tay')] },
    { use: v('OFFICIAL'), given: [v(given)], family: v(family) },
  ],
})

// Each row has a title, the insurer's records and the expected differences. Values that differ
// only in capitals don't count. Birth dates are in microseconds, hence the factor 1000 after
// `Date.parse`. Later records win field by field: "G-2" replaces "G-1", while "A2" stays because
// the second record has no member id. An empty plan is still reported. With two insurances, the
// one with "a-1" is used, since it matches "A1", and "B2" adds nothing although it comes last.
test.each<[string, EligibilityResponse['contained'], object]>([
  ['nothing on file', undefined, {}],
  [
    'only other capitals',
    [{ patient: official('TAYLOR', 'HILL') }, { coverage: { grouping: { plan: v('JUNIPER') } } }],
    {},
  ],
  ['another last name', [{ patient: official('Taylor', 'Hall') }], { lastName: 'Hall' }],
  [
    'another birth date',
    [{ patient: { birthDate: { valueUs: Date.parse('1966-08-03') * 1000 } } }],
    { dateOfBirth: '1966-08-03' },
  ],
  [
    'another coverage, the last one counts',
    [
      { coverage: { grouping: { group: v('G-1') }, subscriberId: v('A2') } },
      { coverage: { grouping: { group: v('G-2'), plan: v('') } } },
    ],
    { groupId: 'G-2', subscriberId: 'A2', plan: '' },
  ],
  ['a member id without its plan or group', [{ coverage: { subscriberId: v('A2') } }], {}],
  [
    'a spouse, who has taken out the insurance',
    [
      {
        patient: { ...official('Pat', 'Rivers'), birthDate: { valueUs: 0 } },
        coverage: { grouping: { group: v('G-2') }, subscriberId: v('A1') },
      },
    ],
    {},
  ],
  [
    'a second insurance',
    [
      { coverage: { grouping: { group: v('G-1') }, subscriberId: v('a-1') } },
      { coverage: { grouping: { group: v('G-2'), plan: v('Prairie') }, subscriberId: v('B2') } },
    ],
    { groupId: 'G-1', subscriberId: 'a-1' },
  ],
])('what differs at the insurer: %s', (_, contained, discrepancies) => {
  // `toEqual` treats a key with the value undefined like a missing one.
  expect(getDiscrepancies({ contained }, user, coverage)).toEqual(discrepancies)
})

test('the coverage with the lowest order counts, and of those the newest', () => {
  // Leaves `order` out altogether if it is undefined, instead of wrapping undefined.
  const coverage = (id: string, order: number | undefined, time: number) => ({
    id: v(id),
    meta: { lastUpdated: { valueUs: time } },
    ...(order !== undefined && { order: v(order) }),
  })
  // "none" has the latest time, 9, but no order, so it loses. "old" and "new" share order 0, and
  // time 2 beats 1. Order 0 must therefore not be mistaken for a missing one.
  const all = [coverage('none', undefined, 9), coverage('old', 0, 1), coverage('new', 0, 2)]
  // "next" is newer than "new", 3 against 2, but its order is 1, and the order is compared first.
  expect(findCurrentCoverage([...all, coverage('next', 1, 3)])?.id).toEqual(v('new'))
  expect(findCurrentCoverage([])).toBeUndefined()
})

test('the insurers of a deployment are offered by name; the older check takes a number for its text', () => {
  const payors = [
    { deploymentId: 12, name: 'Juniper', payorOrganizationId: 'o1' },
    { deploymentId: '7', name: 'Prairie', payorOrganizationId: 'o2' },
    { deploymentId: '12', name: null },
  ]
  // The number 12 doesn't equal the string "12", and the payor that does match has no name to
  // offer.
  expect(getCarrierDropdownOptions(payors, { id: '12' })).toEqual([])
  // Now the number matches too. The payor without a name is still left out.
  expect(getCarrierDropdownOptions(payors, { id: '12' }, { ignoresIdType: true })).toEqual(['Juniper'])
  expect(getCarrierDropdownOptions(payors, undefined)).toEqual([])
  expect(getOrganizationIdByName(payors, 'Prairie')).toBe('o2')
  // Unlike the comparison with the insurer's data, this lookup heeds capitals.
  expect(getOrganizationIdByName(payors, 'prairie')).toBeUndefined()
  // Two employers have an insurer with this name.
  const namesakes = [...payors, { deploymentId: '7', name: 'Juniper', payorOrganizationId: 'o3' }]
  // Without the deployment, "Juniper" would be ambiguous between "o1" and "o3". The id "7" settles
  // it.
  expect(getOrganizationIdByName(namesakes, 'Juniper', { id: '7' })).toBe('o3')
})

test('insurers that can’t be loaded again stay on offer, and aren’t reported once more', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  // The client looks up this object at every request, so changing an entry changes the next
  // answer.
  const lists: Record<string, unknown> = {
    '/deployments': [{ id: '12', deploymentKey: 'employer' }],
    '/deployment_payors': [{ deploymentId: '12', name: 'Juniper' }],
  }
  const website = { zeltoId: 'z1', trackPageViewed: noop, trackButtonClicked: noop }
  const applicant = { structuredPayersEnabled: true, deploymentKey: 'employer' }
  const trackGenericEvent = jest.fn()
  const props = { ...website, ...applicant, trackGenericEvent, client: client(async path => lists[path]) }
  const { result } = renderHook(() => useInsurers(props, undefined))
  // Lets the first load finish. Without it there might be no options yet for the failed reload to
  // keep.
  await act(async () => {})
  lists['/deployment_payors'] = undefined
  await act(async () => result.current.reload())
  expect(result.current.options).toEqual(['Juniper'])
  // Counts the calls over both loads, as the mock isn't cleared in between.
  expect(trackGenericEvent).toHaveBeenCalledTimes(1)
})

test('what can’t be loaded or read is in the log', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation()
  const failure = new Error('GET /eligibility_responses: 500')
  // `toBe` asks for the same error object, so the loader must pass it on unwrapped after logging
  // it.
  await expect(loadResponses(client(() => Promise.reject(failure)))).rejects.toBe(failure)
  expect(log).toHaveBeenCalledWith(failure, 'error getting eligibilityResponses')
  // What the client makes of an empty answer.
  await expect(loadResponses(client(async () => ({})))).rejects.toThrow('not readable')
  // An empty list is a valid answer, unlike the empty object above.
  expect(await loadResponses(client(async () => []))).toEqual([])
})
