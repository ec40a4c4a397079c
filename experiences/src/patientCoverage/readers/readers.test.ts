/*
 * Checks the functions that turn stored insurance records into texts, codes and menu options.
 * Small helpers build records in the wire format, where values are wrapped in objects, and each
 * test passes such records straight to the readers. Besides the normal case, most tests cover
 * records with missing or foreign parts, which have to give a fixed fallback instead of an error.
 */
import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import {
  DEPLOYMENT_KEY_URL,
  ELIGIBILTY_EXCLUSION_URI,
  REASON_URL,
  STATUS_URL,
} from '../../insurance/codeSystems'
import { getCarrierDropdownOptions } from './carrierOptions'
import { getEligibilityExclusion } from './coverageReaders'
import { getBirthDateString, getFirstName, getLastName } from './patientReaders'
import {
  getResponseDeployment,
  getResponseLastCheckedText,
  getResponseReasonCode,
  getResponseReasonText,
  getResponseStatusText,
} from './responseReaders'

const v = <Value>(value: Value) => ({ value })
/**
 * `Date.parse` gives milliseconds and the records hold microseconds, hence the factor 1000.
 */
const at = (time: string) => ({ valueUs: Date.parse(time) * 1000 })
const coding = (system: string, code: string) => ({ system: v(system), code: v(code) })

test('names are those of the official name', () => {
  const usual = { use: v(1), given: [v('Tay')], family: v('H') }
  const official = { use: v(2), given: [v('Taylor'), v('Ann')], family: v('Hill') }
  const namesIn = (name: object[] | null) => [getFirstName({ name }), getLastName({ name })]
  expect(namesIn([usual, official])).toEqual(['Taylor', 'Hill'])
  // Without an official name there is no fallback to the usual one, and an official name may
  // itself be empty.
  for (const name of [[usual], [{ use: v(2), given: [] }], null])
    expect(namesIn(name)).toEqual([undefined, undefined])
})

// Both times catch a reader that uses the local day: midnight UTC is still May 31 in America, and
// 22:13 UTC is already November 15 from UTC+2 on.
test.each([
  ['1990-06-01T00:00Z', '06/01/1990'],
  ['2023-11-14T22:13:20Z', '11/14/2023'],
])('somebody born at %s has the birthday %s, wherever the browser is', (time, text) => {
  expect(getBirthDateString(at(time))).toBe(text)
})

// "None" means that no exclusion is stored, whereas undefined means that one is stored without a
// code. A "Bug" of another code system doesn't count.
test.each<[string | undefined, Coverage | undefined]>([
  ['None', undefined],
  ['None', {}],
  ['None', { type: { coding: [coding('other', 'Bug')] } }],
  ['Bug', { type: { coding: [coding('other', 'x'), coding(ELIGIBILTY_EXCLUSION_URI, 'Bug')] } }],
  [undefined, { type: { coding: [{ system: v(ELIGIBILTY_EXCLUSION_URI) }] } }],
])('the exclusion %s', (exclusion, coverage) => {
  expect(getEligibilityExclusion(coverage)).toBe(exclusion)
})

test('an answer is read by its code systems, and what is missing is "--"', () => {
  const deployments = [{ id: '1', key: 'one' }]
  const answer: EligibilityResponse = {
    outcome: { coding: [coding(REASON_URL, 'no plan'), coding(STATUS_URL, 'notEligible')] },
    identifier: [{ system: v(DEPLOYMENT_KEY_URL), value: v('one') }],
    meta: { lastUpdated: at('2026-03-05T20:05:00Z') },
  }
  const read = (response: EligibilityResponse | undefined) => [
    getResponseStatusText(response),
    getResponseReasonText(response),
    getResponseReasonCode(response),
    // Browsers put a narrow space before "PM".
    getResponseLastCheckedText(response).replace(/\s/g, ' '),
    getResponseDeployment(response, deployments)?.id,
  ]
  // 20:05 UTC is 12:05 PM only eight hours behind UTC, so this expectation depends on the time
  // zone and the language in which the tests run. The reason code is "--" because the answer has
  // no coding of that system.
  expect(read(answer)).toEqual(['NotEligible', 'no plan', '--', '3/5/2026 12:05:00 PM', '1'])
  for (const missing of [undefined, {}, { meta: {}, identifier: [{ system: v('other') }] }])
    expect(read(missing)).toEqual(['--', '--', '--', '--', undefined])
})

test('carriers are those of the deployment that are an organization, after "None"', () => {
  const payors = [
    { deploymentId: '12', name: 'Juniper', payorOrganizationId: 'o1' },
    { deploymentId: '12', name: 'Boat', payorOrganizationId: null },
    { deploymentId: '7', name: 'Prairie', payorOrganizationId: 'o2' },
  ]
  const labels = (deployment?: { id: string }) =>
    getCarrierDropdownOptions(payors, deployment).map(({ value, label }) => [value, label.defaultMessage])
  // The id is a number here but a string in the payors, and the two must still match. "Boat" is
  // left out for want of an organization, "Prairie" because of its deployment.
  expect(labels({ id: 12 as never })).toEqual([
    ['NONE', 'None'],
    ['o1', 'Juniper'],
  ])
  expect(labels()).toEqual([['NONE', 'None']])
})
