/*
 * Checks what a patient sees in the weekly summary: texts, screen reader labels, and the direction
 * and colour of arrows. The first tests render a single component with a ready-made summary. The
 * later ones open the whole screen with a user state and a faked answer to its request, in the
 * snake_case form of the API. Between them, `insightsByDay` is called directly, without rendering.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { setReportSink } from '@zelto/platform/crashReporter'
import { Colors } from '@zelto/theme/colors'
import { setTimeZone } from '@zelto/utils/testing/setTimeZone'
import { type WeeklySummaryAnswer } from '@zelto/wire/weeklySummary'
import { StyleSheet } from 'react-native'
import { fetchWeeklySummary } from '../../actions/weeklySummary'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { initialUserState } from '../../store/slices/user'
import { type UserSliceState } from '../../store/userState'
import { type WeeklySummaryInsight } from '../../store/weeklySummaryAnswer'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import { A1cEstimation } from './a1c/A1cEstimation'
import { insightsByDay } from './insightsByDay'
import { BiomarkerWeek } from './reports/BiomarkerWeek'
import { GLUCOSE_REPORT, KETONE_REPORT, WEIGHT_REPORT } from './reports/weekReports'
import WeeklySummaryScreen from './WeeklySummaryScreen'

const { hydrogenGreen700: GREEN, ironRed700: RED } = Colors

/**
 * The first value belongs to Monday, June 1, 2026. The template adds a single digit, so it makes
 * valid dates for up to nine values. A week may be shorter than seven days, and the remaining
 * columns then have no reading.
 */
const weekOf = (...values: (number | null)[]) =>
  values.map((value, index) => ({ date: `2026-06-0${index + 1}`, value }))

/** Each arrow with its colour. */
const arrows = () =>
  screen
    .queryAllByText(/[▲▼]/, { includeHiddenElements: true })
    .map(({ props }) => [props.children.at(-1), StyleSheet.flatten(props.style).color])

test.each([
  [GLUCOSE_REPORT, [110.4, 115.6, null], ['6 point decrease from previous week'], ['▼', GREEN]],
  [
    GLUCOSE_REPORT,
    [116, 110, 116],
    ['6 point increase from previous week', 'No change from start'],
    ['▲', RED],
  ],
  // Dangerously low.
  [GLUCOSE_REPORT, [55, 110, null], ['55 point decrease from previous week'], ['▼', RED]],
  [KETONE_REPORT, [1.2, 0.9, 0.2], ['0.3 point increase from previous week'], ['▲', GREEN]],
  [KETONE_REPORT, [0.9, 1.2, null], ['0.3 point decrease from previous week'], ['▼', RED]],
  [KETONE_REPORT, [5, 1, null], ['4 point increase from previous week'], ['▲', GREEN]],
  // Here the app's own guidance says to call 911.
  [KETONE_REPORT, [5.1, 1, null], ['4.1 point increase from previous week'], ['▲', RED]],
  [
    WEIGHT_REPORT,
    [200, null, 215.5],
    ['No data from two weeks ago', '15.5 lbs decrease from start'],
    ['▼', GREEN],
  ],
] as const)('comparison %#', (report, [lastWeekAvg, twoWeeksAgoAvg, firstReading], lines, arrow) => {
  // Without daily values, only the average can make the week an emergency. That is why a glucose
  // average of 55 turns the arrow red although it went down.
  const summary = { lastWeekAvg, twoWeeksAgoAvg, firstReading, lastWeekDaily: [] }
  renderScreen(<BiomarkerWeek report={report} summary={summary} />)
  for (const line of lines) screen.getByText(line)
  // Counting the lines catches a surplus one, such as a comparison of ketones with the first
  // reading of 0.2, which that report leaves out.
  expect(screen.getAllByText(/ from (previous|start|two)/)).toHaveLength(lines.length)
  expect(arrows()).toEqual([arrow])
})

const HIGH_KETONES = /readings of 4.0 or higher/

// Each row has a week, the start of its statement or undefined for none, the weekdays marked as
// successful, and whether the note on high ketones appears. The limits themselves don't count: of
// 60, 61, 125 and 126, only 61 and 125 are successful. Ketones of exactly 5 are no emergency, so
// that Monday counts, but 5.1 and 9 later in the week remove the praise.
test.each([
  [
    GLUCOSE_REPORT,
    weekOf(60, 61, 125, 126, null),
    /^Nice! You've had 2 days below/,
    'Tuesday, Wednesday',
    false,
  ],
  [GLUCOSE_REPORT, weekOf(126, 200, 60), /^Let’s get started! .* reversing/, '', false],
  [GLUCOSE_REPORT, weekOf(55, 58, 59.4, null, 0), undefined, '', false],
  [GLUCOSE_REPORT, weekOf(55, 100), /^You've had 1 day below/, 'Tuesday', false],
  [KETONE_REPORT, weekOf(0.4, 0.5, 0.4, 0), /^Nice! You've had 1 day in/, 'Tuesday', false],
  // Unrounded averages of several readings: 0.4, 0.5 and 5, of which the last was dangerous all the same.
  [KETONE_REPORT, weekOf(1.3 / 3, 1.4 / 3, 5.04), /^You've had 1 day in/, 'Tuesday', true],
  [
    KETONE_REPORT,
    weekOf(1, 1, 1, 1, 4),
    /^Great work! You've had 5 days in/,
    'Monday, Tuesday, Wednesday, Thursday, Friday',
    true,
  ],
  [KETONE_REPORT, weekOf(5, 5.1, 9), /^You've had 1 day in/, 'Monday', true],
  [KETONE_REPORT, weekOf(6, 7, 8, 9, 6, 7, 8), undefined, '', true],
] as const)('successful days %#', (report, lastWeekDaily, statement, successful, hasNote) => {
  // This is just the first reading that isn't null or 0, not a real average. Some average is
  // needed, because without one the component shows the message about absent data instead of a
  // statement.
  const lastWeekAvg = lastWeekDaily.find(({ value }) => value)!.value
  const summary = { lastWeekAvg, twoWeeksAgoAvg: null, firstReading: null, lastWeekDaily }
  renderScreen(<BiomarkerWeek report={report} summary={summary} />)
  // If no statement is expected, a wider pattern makes sure that none of these typical words
  // appears.
  expect(!!screen.queryByText(statement ?? /nutritional ketosis|diabetes|keep it up/)).toBe(!!statement)
  expect(!!screen.queryByText(HIGH_KETONES)).toBe(hasNote)
  const days = screen.getAllByLabelText(/day: /).map(({ props }) => String(props['aria-label']))
  // Even a week of two values has seven columns, because they come from the list of weekday names
  // and not from the readings.
  expect(days).toHaveLength(7)
  const marked = days.filter(day => day.includes('milestone')).map(day => day.split(':')[0])
  expect(marked.join(', ')).toBe(successful)
})

test('unrounded averages are rounded, and the days keep their names after a flight west', () => {
  // The zone changes after the modules were loaded. A weekday date created at that time would now
  // fall on the evening before, and Monday would be called Sunday.
  setTimeZone('Pacific/Honolulu')
  const summary = {
    lastWeekAvg: 8.6 / 7,
    twoWeeksAgoAvg: 0.9,
    firstReading: null,
    lastWeekDaily: weekOf(2.2 / 3, 1),
  }
  renderScreen(<BiomarkerWeek report={KETONE_REPORT} summary={summary} />)
  // 8.6 / 7 is about 1.229 and is shown as 1.2.
  screen.getByText(/^1\.2 /)
  const [monday, tuesday] = screen.getAllByLabelText(/day: /).map(({ props }) => String(props['aria-label']))
  // 2.2 / 3 is about 0.733. The word boundary after 0.7 makes the test fail if more decimals are
  // read out.
  expect(monday).toMatch(/^Monday: 0\.7\b/)
  expect(tuesday).toMatch(/^Tuesday: 1\b/)
})

/**
 * The bounds are shown as 6.5 and 7.1. The day of the record is the last of the seven in the
 * heading, May 28 to June 3.
 */
const estimate = {
  estimatedA1cLowerbound: 6.54,
  estimatedA1cUpperbound: 7.06,
  recordedOn: '2026-06-03',
}

test.each([
  [8, '0.9-1.5', [['▼', GREEN]]],
  [6, '1.1-0.5', [['▲', RED]]],
  [6.8, undefined, []],
])('the A1c estimate beside a baseline of %d', (a1cBaseline, range, shownArrows) => {
  const baseline = { a1cBaseline, labDate: '2026-01-01' }
  renderScreen(<A1cEstimation status={undefined} baseline={baseline} estimate={estimate} />)
  screen.getByText('Last week, May 28th-3rd')
  screen.getByText('6.5–7.1 %')
  screen.getByText('Baseline A1c, Jan 1st, 2026')
  expect(arrows()).toEqual(shownArrows)
  if (range) screen.getByText(range)
})

test('an A1c status without its data, or an unknown one, is reported', () => {
  const reports = jest.fn()
  setReportSink(reports)
  for (const status of ['normal', 'foo', 'no_estimate'])
    renderScreen(<A1cEstimation status={status} baseline={null} estimate={estimate} />)
  // Comparing the whole list also proves that `no_estimate` is not reported. For `normal`, the
  // absent baseline is enough to count as no data, although an estimate is there.
  expect(reports.mock.calls.map(([, context]) => context.extra.message)).toEqual([
    'a1cEstimationStatus is normal but no data was returned',
    'Invalid a1cEstimationStatus: foo',
  ])
})

// The insight of June 1 is dropped as the fourth latest. The time without a "Z" is read as UTC
// too: 06:00 on June 4 is 23:00 on June 3 in Los Angeles, so two insights share that Wednesday.
test('the three latest insights stand under their days', () => {
  const startDates = ['2026-06-01T16:00Z', '2026-06-04T06:00', '2026-06-03T16:00Z', '2026-06-05T16:00Z']
  const insights = startDates.map(startDateUtc => ({ startDateUtc }) as WeeklySummaryInsight)
  const shown = insightsByDay(insights, 'en').map(({ day, insights: ofDay }) => [day, ofDay.length])
  // In Los Angeles the second one began on the evening before.
  expect(shown).toEqual([
    ['Friday, June 5', 1],
    ['Wednesday, June 3', 2],
  ])
})

const WEEK_WITHOUT_READINGS = {
  first_reading: null,
  last_week_avg: null,
  two_weeks_ago_avg: null,
  last_week_daily: weekOf(null, null, null, null, null, null, null),
}

/**
 * Ketones and weight are absent here, and glucose has dates but no values. So all three biomarkers
 * end in the message with the chat button.
 */
const ANSWER: WeeklySummaryAnswer = {
  a1c_estimation_status: 'no_estimate',
  blood_glucose_morning_fasting: WEEK_WITHOUT_READINGS,
  days_on_zelto: 100,
  should_display_ea1c: true,
}

const ESTIMATED: Partial<WeeklySummaryAnswer> = {
  a1c_estimation_status: 'normal',
  baseline_a1c: { a1c_baseline: 8, lab_date: '2026-01-01' },
  last_sunday_a1c_estimation: {
    estimated_a1c_lowerbound: 6.5,
    estimated_a1c_upperbound: 7,
    // The app doesn't show this value, so it may be missing.
    estimated_a1c: null!,
    recorded_on: '2026-06-07',
  },
}

/**
 * `user` is spread last and can therefore replace the condition "Prediabetes". `answer` may also
 * be a function, which lets a test give a different answer to each request.
 */
const open = (answer: unknown, user: Partial<UserSliceState> = {}) =>
  renderScreen(<WeeklySummaryScreen componentId="/weekly_summary" />, {
    state: { user: { ...initialUserState, billableCondition: 'Prediabetes', ...user } },
    answers: { 'GET /api/v1/weekly_summary': answer },
  })

const onPlan = (value: 'reversal' | 'diabetes-management') =>
  ({ currentPlanDefinition: { name: { value } } }) as Partial<UserSliceState>

// Each row says whether the analysis is shown after these changes to the answer and to the user. A
// plan outweighs the condition: with `diabetes-management` it is hidden despite "Prediabetes".
// Without a plan, the condition decides.
test.each<[string, boolean, Partial<WeeklySummaryAnswer>, Partial<UserSliceState>]>([
  ['reversal', true, {}, onPlan('reversal')],
  ['no plan', true, {}, { billableCondition: 'Type 2 Diabetes' }],
  ['no number of days', true, { days_on_zelto: null }, {}],
  ['only weight', true, { blood_glucose_morning_fasting: null, weight_lbs: WEEK_WITHOUT_READINGS }, {}],
  ['another plan', false, {}, onPlan('diabetes-management')],
  ['another condition', false, {}, { billableCondition: 'Obesity' }],
  ['no estimate wanted', false, { should_display_ea1c: false }, {}],
  ['nothing to analyse', false, { a1c_estimation_status: undefined }, {}],
  ['an estimate', true, ESTIMATED, {}],
  [
    'a first A1c without its day',
    false,
    { ...ESTIMATED, baseline_a1c: { a1c_baseline: 8, lab_date: null! } },
    {},
  ],
])('the analysis with %s', async (_name, isShown, answer, user) => {
  open({ ...ANSWER, ...answer }, user)
  // Waiting for this heading comes first, because `queryByText` doesn't wait. While the screen is
  // still loading, the analysis would be absent in every row.
  await screen.findByText('Biomarker Report')
  expect(!!screen.queryByText('Analysis')).toBe(isShown)
  // The period comes from the dates of the daily entries, which are there even if all values are
  // null. In the row with only weight, they are taken from the weight.
  screen.getByText('Results from Jun 1st – Jun 7th')
  expect(screen.getAllByText('Chat with your coach')).toHaveLength(3)
})

test('the summary is loaded once at a time, and again after a failure', async () => {
  const flag = jest.spyOn(ZeltoLaunchDarklyClient, 'getBooleanFlagWithReason').mockResolvedValue(true)
  // The undefined first answer makes the request fail, and the second one serves the retry.
  const answers = [undefined, { ...ANSWER, blood_glucose_morning_fasting: null }]
  const { store, requests } = open(() => answers.shift())
  // The screen has already started loading, so this second call must not send another request.
  void store.dispatch(fetchWeeklySummary())
  await settle()
  expect(requests).toHaveBeenCalledTimes(1)
  fireEvent.press(screen.getByRole('button', { name: /Try Again/ }))
  await screen.findByText('Insight Report')
  // No biomarker has daily entries in this answer, so there are no dates to form a period from.
  expect(screen.queryByText(/Results from/)).toBeNull()
  flag.mockRestore()
})
