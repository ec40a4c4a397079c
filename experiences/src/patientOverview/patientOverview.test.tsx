/*
 * Checks the patient overview from its small helpers up to the rendered page. The tests of texts
 * and times fix the clock or the zone and compare exact results at the edges of a day, a week or a
 * limit. The last test renders the page in real time, with a client that gets its answers from
 * here, and counts the requests.
 */
import { act, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { GraphQLProvider } from '@zelto/utils/graphql'
import { createGraphQLClient } from '@zelto/utils/graphqlClient'
import { setTimeZone } from '@zelto/utils/testing/setTimeZone'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'
import { StyleSheet } from 'react-native'
import { UniversalPatientHeader } from '../patientHeader/UniversalPatientHeader'
import { BIOMARKER_ROWS, getChange, getReadings, splitWeeks } from './biomarkerRows'
import { ChangeSinceLastPeriod } from './ChangeSinceLastPeriod'
import { getBaselineA1c, getEstimatedA1c, roundTo, getSummary } from './overviewFacts'
import { formatTimeAgo, isWithinThreeDays, findLatest } from './overviewTimes'
import { PatientOverview } from './PatientOverview'

const setNow = (now: string) => jest.useFakeTimers({ now: new Date(now) })
// The last test waits for a real `setTimeout`, which would not fire if the fake clock of an
// earlier test stayed.
afterEach(() => void jest.useRealTimers())

const patient = (fields: Partial<PatientOverviewData>): PatientOverviewData => ({ id: '1', ...fields })

// These halves are exact in binary, so the direction of rounding is tested: -0.25 becomes -2.5,
// then -2, then -0.2.
test.each([
  [-0.25, 1, -0.2],
  [0.625, 2, 0.63],
  ['6.0', 1, 6],
  [5.75, 1, 5.8],
])('%s with %d decimals is %d', (value, decimals, rounded) => {
  expect(roundTo(value, decimals)).toBe(rounded)
})

test.each<[Partial<PatientOverviewData>, string]>([
  [{ dob: '1966-03-02', gender: 'FEMALE', summaryStatementFreetext: 'walks' }, '59 Female, walks'],
  [{ dob: '1966-03-01' }, '60'],
  [{ dob: '2058-03-01', gender: 'MALE' }, 'Male'],
  [{ summaryStatementFreetext: 'walks' }, 'walks'],
  [{}, ''],
])('%j on the first of March 2026 reads "%s"', (fields, text) => {
  // In UTC this is already 04:00 on the second of March. Someone born on 1966-03-02 is 59 only by
  // the local day.
  setNow('2026-03-01T20:00:00-08:00')
  expect(getSummary(patient(fields))).toBe(text)
})

test('what there is of an A1c', () => {
  const estimated = (status: string | null) =>
    getEstimatedA1c(patient({ eA1c: { status, estimatedValue: '6.0', lower: 5.75, upper: 6.25 } }))
  expect(estimated('normal')).toEqual({ boldText: '6 (5.8 - 6.3)' })
  expect([estimated(null), estimated('no_estimate')]).toEqual([
    { text: 'eA1c unavailable' },
    { text: 'eA1c unavailable' },
  ])
  // `Number(null)` is 0, so a missing estimate has to become NaN before it is rounded.
  expect(getEstimatedA1c(patient({ eA1c: { status: 'normal', estimatedValue: null } }))).toEqual({
    text: 'eA1c unavailable',
  })
  expect(getEstimatedA1c(patient({}))).toEqual({ text: 'eA1c Data Not Found' })
  const baseline = (effective: string) =>
    getBaselineA1c(patient({ baselineA1c: { value: { value: 8.1 }, effective } }))
  // In America `new Date` would give the day before.
  expect(baseline('2026-03-01')).toEqual({ boldText: '8.1', text: ' on 3/1/26' })
  expect(baseline('')).toEqual({ boldText: '8.1', text: ' on Unknown Date' })
  expect(getBaselineA1c(patient({}))).toEqual({ text: 'No a1C data found.' })
})

test('how long ago something was', () => {
  setNow('2026-03-04T12:00:00Z')
  expect(formatTimeAgo('2026-03-01T12:00:00')).toBe('3 Days Ago')
  expect([undefined, 'soon'].map(formatTimeAgo)).toEqual(['Never', 'soon'])
  // The clock is at 12:00 UTC on the fourth. The first time is exactly 72 hours old and still
  // counts, one second more doesn't. A future time has a negative age, which is within the limit.
  expect(
    ['2026-03-01T12:00:00', '2026-03-01T11:59:59', '2026-03-05T00:00:00', undefined].map(isWithinThreeDays),
  ).toEqual([true, false, true, false])
  // 13:30+01:00 is 12:30 UTC, half an hour after the other real time. Null and "soon" both count
  // as 0.
  expect(findLatest([null, 'soon', '2026-03-01T12:00:00Z', '2026-03-01T13:30:00+01:00'])).toBe(
    '2026-03-01T13:30:00+01:00',
  )
})

// In America the clocks change on the 8th of March 2026.
test.each(['America/New_York', 'America/Los_Angeles', 'Asia/Kolkata'])(
  'the weeks end at midnight in %s',
  zone => {
    setTimeZone(zone)
    const now = new Date(2026, 2, 12, 15)
    // Gives a reading some minutes after local midnight, with the day as its value. The slice cuts
    // off the milliseconds and the Z, so `getReadings` has to restore the zone. Days below 1 fall
    // in February: -2 is the 26th.
    const at = (day: number, minutes = 0) => ({
      effective: new Date(2026, 2, day, 0, minutes).toISOString().slice(0, 19),
      value: { value: day },
    })
    // These lie in the current week, so they would appear in the result if they weren't filtered
    // out.
    const unmeasured = [null, { value: null }].map(value => ({ ...at(6), value: value as never }))
    // With now on 12 March, the weeks begin on 26 February and 5 March. So -3 is too early and 13
    // too late, while midnight of the 5th is in both lists.
    const measured = [at(-3), at(-2), at(4, 59), at(5), at(5, 1), at(12), at(13)]
    const glucoseObservations = [...unmeasured, ...measured]
    const { current, previous } = splitWeeks(
      getReadings(patient({ glucoseObservations }), 'glucoseObservations'),
      now,
    )
    const valuesOf = (list: typeof current) => list.map(({ value }) => value.value)
    expect([valuesOf(previous), valuesOf(current)]).toEqual([
      [-2, 4, 5],
      [5, 5, 12],
    ])
  },
)

// The arrow follows the change before rounding: 0.04 reads as 0 but still points up.
test.each([
  ['BG', 120, 120.04, '▴ 0 mg/dL', 'textErrorColor'],
  ['BG', 120, 110, '▾ -10 mg/dL', 'textSuccessColor'],
  ['Ketones', 1, 1.5, '▴ 0.5 mmol/L', 'textSuccessColor'],
  ['Weight', 200, 200, '0 lbs', undefined],
] as const)('%s from %d to %d shows %s', (label, before, after, text, color) => {
  const { unit, isRiseGood, decimals } = BIOMARKER_ROWS.find(row => row.label === label)!
  const mean = (value: number) => [{ effective: '', value: { value } }]
  render(
    <ZeltoContext theme={designTokens.base}>
      <ChangeSinceLastPeriod
        previousPeriod={mean(before)}
        currentPeriod={mean(after)}
        period="week"
        {...{ unit, isRiseGood }}
        round={change => roundTo(change, decimals + 1)}
      />
    </ZeltoContext>,
  )
  expect(screen.getByText(text)).toBeTruthy()
  const arrow = screen.queryByText(/^[▴▾]$/)
  expect(arrow && StyleSheet.flatten(arrow.props.style).color).toBe(color ? designTokens.base[color] : null)
})

test('without readings in one of the weeks there is no change', () => {
  const one = [{ effective: '', value: { value: 1 } }]
  expect([getChange([], one), getChange(one, [])]).toEqual([undefined, undefined])
})

test('whoever comes back from another patient sees what is new', async () => {
  Object.defineProperty(globalThis, 'location', { value: { href: '' }, configurable: true })
  // Makes a new response for each request, as a body can be read only once.
  const ask = jest.fn(async () => Response.json({ data: { user: null } }))
  const client = createGraphQLClient('/graphql', {}, ask)
  const pageOf = (id: string) => (
    <GraphQLProvider client={client}>
      <ZeltoContext theme={designTokens.base}>
        <PatientOverview id={id} />
        <UniversalPatientHeader id={id} supUrl="" onRender={() => {}} />
      </ZeltoContext>
    </GraphQLProvider>
  )
  const { rerender } = render(pageOf('1'))
  for (const [index, id] of ['1', '2', '1'].entries()) {
    rerender(pageOf(id))
    await act(() => new Promise(resolve => setTimeout(resolve, 50)))
    // Each visit adds two requests, also the return to patient 1, where cached answers would leave
    // the count at 4.
    expect(ask).toHaveBeenCalledTimes(2 * (index + 1))
  }
})
