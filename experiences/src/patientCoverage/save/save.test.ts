/*
 * Tests the way of a save from the form's values to the stored records: building the variables of
 * the mutations, naming the changed fields for analytics, and finding out afterwards what was
 * stored. Most tests call these functions directly with variations of one patient, one coverage
 * and the form's values for them. The last two render hooks, whose mutations all end in
 * `mockSend`, so nothing leaves the test.
 */
import { act, renderHook } from '@testing-library/react-native'
import { noop } from '@zelto/utils/noop'
import { trimTexts } from '@zelto/utils/texts'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { ELIGIBILTY_EXCLUSION_URI } from '../../insurance/codeSystems'
import { valuesOf } from '../form/coverageValues'
import { coverageEvents, patientEvents } from './coverageEvents'
import { toCoverageUpdate } from './coverageUpdate'
import { isStoredCoverage, isStoredPatient } from './isStored'
import { toNewCoverage } from './newCoverage'
import { outcomeOf } from './outcomeOf'
import { toPatientUpdate } from './patientUpdate'
import { useSave } from './useSave'
import { useSendChanges } from './useSendChanges'

const mockSend = jest.fn(async (_sent: object) => ({}))
jest.mock('@zelto/utils/graphql', () => ({
  ...jest.requireActual<object>('@zelto/utils/graphql'),
  // Each mutation gets the same function, so a test can tell them apart only by the variables that
  // were sent.
  useMutation: () => [mockSend],
}))

const v = <Value>(value: Value) => ({ value })

/**
 * The usual name "Tay" and the middle name "Ann" are here because an update would lose them if it
 * were built from the form alone.
 */
const patient: Patient = {
  meta: { versionId: v('7') },
  gender: v(2),
  birthDate: { valueUs: Date.parse('2000-01-02') * 1000 },
  name: [
    { use: v(1), given: [v('Tay')] },
    { use: v(2), given: [v('Taylor'), v('Ann')], family: v('Hill') },
  ],
}
/**
 * There is no `type`, so the exclusion of this coverage reads as "None".
 */
const coverage: Coverage = {
  meta: { versionId: v('3') },
  subscriberId: v('A1'),
  grouping: { group: v('G-1'), plan: v('Plan') },
  payor: [{ display: v('Juniper'), uri: v('Organization/o1') }],
}
/**
 * What the form shows before anybody types. Tests spread it and replace single fields to play an
 * edit.
 */
const values = valuesOf({ patient, coverage })

test('the patient goes out with the names that the form does not show', () => {
  expect(toPatientUpdate(patient, { ...values, firstName: 'Tyler' }, 'p1')).toEqual({
    patientId: 'p1',
    versionId: '7',
    gender: 2,
    firstName: 'Tyler',
    lastName: 'Hill',
    middleName: 'Ann',
    preferredName: 'Tay',
    birthDate: '2000-01-02',
  })
  // Neither a usual name nor a second given name is stored, so both must stay undefined instead of
  // becoming empty texts.
  const single = { name: [{ use: v(2), given: [v('Taylor')] }] }
  expect(toPatientUpdate(single, values, 'p1')).toMatchObject({
    middleName: undefined,
    preferredName: undefined,
  })
})

test('a coverage goes out with its carrier, and an unchanged exclusion without a new end', () => {
  // The result has no `period`, since "None" is also what the stored coverage reads as. Months
  // count from 0, so the date is January 31.
  expect(toCoverageUpdate(coverage, values, 'p1', new Date(2026, 0, 31))).toEqual({
    grouping: coverage.grouping,
    subscriberId: v('A1'),
    subscriber: { uri: v('Patient/p1') },
    payor: coverage.payor,
    type: { coding: [{ system: v(ELIGIBILTY_EXCLUSION_URI), code: v('None'), version: v('2026-01-31') }] },
  })
  // An empty organization and "NONE" both mean that no organization is chosen. As this differs
  // from the stored "o1", the insurer is replaced by one that has just a name.
  for (const payerOrganization of ['', 'NONE'])
    expect(toCoverageUpdate(coverage, { ...values, payerOrganization }, 'p1').payor).toEqual([
      { display: v('Juniper') },
    ])
})

test('what nobody has changed goes back as it is stored, whatever is missing', () => {
  // An exclusion without a code is shown as an empty text. It must go back as null, and without a
  // `period`, because nobody has chosen another one.
  const exclusion = { system: v(ELIGIBILTY_EXCLUSION_URI), code: null }
  const other = { system: v('types'), code: v('PPO') }
  const stored: Coverage = {
    subscriberId: v('A1'),
    grouping: { group: null, plan: v('Plan') },
    payor: [{ display: v('Prairie') }, { uri: v('Organization/o1') }],
    type: { coding: [exclusion, other] },
  }
  const shown = valuesOf({ patient, coverage: stored })
  const change = toCoverageUpdate(stored, shown, 'p1', new Date(2026, 0, 31))
  // The coding of the exclusion moves behind the others, since the update takes it out and appends
  // it with the new day.
  expect(change).toEqual({
    ...stored,
    subscriber: { uri: v('Patient/p1') },
    type: { coding: [other, { ...exclusion, version: v('2026-01-31') }] },
  })
  expect(coverageEvents(stored, change)).toEqual([])
  // The form trims what it sends. A stored blank doesn't make the insurer a changed one, which would replace all others.
  const payor = [{ display: v('Juniper '), uri: v('Organization/o1') }, { display: v('Prairie') }]
  const withBlank = { ...stored, payor }
  expect(
    toCoverageUpdate(withBlank, trimTexts(valuesOf({ patient, coverage: withBlank })), 'p1').payor,
  ).toEqual(payor)
  // The insurer without a name is shown by that of the plan, and isn't named after it.
  const renamed = { ...shown, grouping: { ...shown.grouping, plan: v('New plan') } }
  // Plays what the back end holds after the update: the stored fields, the updated ones over them,
  // and a new version.
  const now = {
    ...stored,
    ...toCoverageUpdate(stored, renamed, 'p1'),
    period: null,
    meta: { versionId: v('8') },
  }
  expect(now.payor).toEqual(stored.payor)
  // The form sent "Plan" as the insurer's name, but the new record shows "New plan". A comparison
  // with the sent values would fail, so the expected ones are derived from the update.
  expect(isStoredCoverage(stored, now, renamed)).toBe(true)
})

// February 2026 has 28 days, so February 31 becomes March 3, at the same hour. Changing from one
// exclusion to another starts a new month, and "None" ends at the time of the save.
test.each([
  ['Bug', 'None', new Date(2026, 2, 3, 9)],
  ['ManuallyVerified', 'Bug', new Date(2026, 2, 3, 9)],
  ['None', 'Bug', new Date(2026, 0, 31, 9)],
])('on January 31 the exclusion %s, which was %s, ends at %s', (eligibilityExclusion, before, end) => {
  const stored = { type: { coding: [{ system: v(ELIGIBILTY_EXCLUSION_URI), code: v(before) }] } }
  const change = toCoverageUpdate(stored, { ...values, eligibilityExclusion }, 'p1', new Date(2026, 0, 31, 9))
  // Three zeros after the milliseconds make microseconds, as a string like the one that is sent.
  expect(change.period).toEqual({ end: { valueUs: `${+end}000` } })
})

test('a new coverage has the name that the form shows', () => {
  const typed = { ...values, payerDisplay: 'Typed', payerOrganization: 'NONE' }
  // With a list of insurers the name comes from `payerDisplay`, without one from the plan, which
  // is still "Plan" here.
  expect(
    [true, false].map(
      hasStructuredPayers => toNewCoverage(typed, { patientId: 'p1', hasStructuredPayers }).planName,
    ),
  ).toEqual(['Typed', 'Plan'])
  expect(toNewCoverage(typed, { patientId: 'p1', hasStructuredPayers: true })).toMatchObject({
    memberId: 'A1',
    organizationId: undefined,
  })
})

test('events name what was changed, and nothing else', () => {
  // The last name differs only in its capital, which counts as a change.
  const typed = { ...values, lastName: 'hill', birthDateString: '01/03/2000', payerOrganization: 'o2' }
  expect(patientEvents(patient, typed)).toEqual([
    'Patient Coverage: User updated last name',
    'Patient Coverage: User updated DOB',
  ])
  expect(coverageEvents(coverage, toCoverageUpdate(coverage, typed, 'p1'))).toEqual([
    'Patient Coverage: User updated payor id',
  ])
  // With nothing stored, all four fields of the coverage are new.
  expect(coverageEvents({}, toCoverageUpdate({}, typed, 'p1'))).toHaveLength(4)
})

test('a change without an answer counts as stored if a new version has what was sent', () => {
  const typed = { ...values, firstName: 'Tyler', subscriberId: v('A2') }
  const newer = { meta: { versionId: v('8') } }
  const renamed = { ...patient, ...newer, name: [{ use: v(2), given: [v('Tyler')], family: v('Hill') }] }
  // The first record has the old version, and the second a new version with the old name, as after
  // somebody else's edit. Only the third has both. It lacks the middle and the usual name, which
  // aren't compared.
  expect(
    [patient, { ...patient, ...newer }, renamed].map(now => isStoredPatient(patient, now, typed)),
  ).toEqual([false, false, true])
  const changed = { ...coverage, ...newer, subscriberId: v('A2') }
  // Without a coverage before, any version is a new one, and only the exclusion, the member id and
  // the group are compared.
  expect([coverage, undefined].map(before => isStoredCoverage(before, changed, typed))).toEqual([true, true])
  // No coverage at all also differs in its version, but has no member id "A2". The second has the
  // old version, the third a new version with the old id.
  for (const now of [undefined, coverage, { ...coverage, ...newer }])
    expect(isStoredCoverage(coverage, now, typed)).toBe(false)
})

// "unknown" stands for a reload that failed, where only confirmations count. In the last two rows
// just the patient is stored: the insurer is asked if there is still a coverage, and otherwise
// not.
test.each<[confirmed: [boolean, boolean], now: 'as sent' | 'as before' | 'no coverage' | 'unknown', object]>([
  [[true, true], 'unknown', { isStored: true, isInsurerAsked: true }],
  [[false, false], 'as sent', { isStored: true, isInsurerAsked: true }],
  [[false, false], 'as before', { isStored: false, isInsurerAsked: false }],
  [[false, false], 'unknown', { isStored: false, isInsurerAsked: false }],
  [[true, false], 'as before', { isStored: false, isInsurerAsked: true }],
  [[true, false], 'no coverage', { isStored: false, isInsurerAsked: false }],
])(
  'a save that was confirmed for the patient and the coverage: %j, with the records %s',
  (confirmed, now, outcome) => {
    const [isPatientConfirmed, isCoverageConfirmed] = confirmed
    // The member id is the only edit, so for the patient a new version is enough to count as
    // stored.
    const typed = { ...values, subscriberId: v('A2') }
    const before = { patient, coverage }
    const newer = { meta: { versionId: v('8') } }
    const records = {
      'as sent': {
        patient: { ...patient, ...newer },
        coverage: { ...coverage, ...newer, subscriberId: v('A2') },
      },
      'as before': before,
      'no coverage': { patient, coverage: undefined },
      unknown: undefined,
    }
    const change = { before, values: typed, isPatientConfirmed, isCoverageConfirmed }
    expect(outcomeOf(change, records[now])).toEqual(outcome)
  },
)

test('for somebody without an insurance no insurer is asked, also if nobody knows what is stored now', () => {
  const before = { patient, coverage: undefined }
  const change = { before, values, isPatientConfirmed: true, isCoverageConfirmed: false }
  // Without newer records, the ones from before the save decide whether there is a coverage.
  expect(outcomeOf(change, undefined)).toEqual({ isStored: false, isInsurerAsked: false })
})

test('a new coverage isn’t saved as long as its exclusion is missing', async () => {
  const options = { patientId: 'p1', hasStructuredPayers: false, logEvent: noop }
  // The reload finds no coverage, so there is none to which the exclusion could be added. That
  // doesn't matter for "None", but "Bug" would get lost unnoticed if the promise didn't reject.
  const reload = async () => ({ patient, coverage: undefined })
  const { result } = renderHook(() => useSendChanges({ ...options, reload }))
  const send = (eligibilityExclusion: string) =>
    result.current.sendCoverage(undefined, { ...values, eligibilityExclusion })
  await expect(send('None')).resolves.toBeUndefined()
  await expect(send('Bug')).rejects.toThrow('no exclusion')
})

test('what a colleague has corrected stays, also if the name before had a blank at its end', async () => {
  const named = (family: string) => ({ patient: { name: [{ use: v(2), family: v(family) }] }, coverage })
  const options = { patientId: 'p1', hasStructuredPayers: false, logEvent: noop, onFailure: noop }
  const reload = async () => named('Hills')
  // The form still has "Hill " while the back end already has "Hills". As `base` and `mine` are
  // the same, staff have edited nothing, and the save must send the reloaded name. The blank must
  // not pass for an edit, which would overwrite the correction.
  const { result } = renderHook(() => useSave({ ...options, records: named('Hill '), isStale: true, reload }))
  const shown = valuesOf(named('Hill '))
  await act(() => result.current.submitCoverageAndPatient({ base: shown, mine: shown }, noop))
  const variables = expect.objectContaining({ lastName: 'Hills' })
  expect(mockSend).toHaveBeenCalledWith({ variables })
})
