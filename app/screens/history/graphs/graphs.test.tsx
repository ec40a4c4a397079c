/*
 * Renders the graphs of the past month with made-up readings, and checks their goal lines, marks,
 * selected values, announcements and messages for missing data. Apart from one direct check of
 * `graphColumns`, the tests go through `renderGraphs`, which puts a plan in the store and returns
 * the mock for scrolling. The clock stands at one fixed noon, so that readings keep their place on
 * the x axis.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native'
import { Path } from '@zelto/platform/drawing'
import * as haptics from '@zelto/platform/haptics'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { AccessibilityInfo } from 'react-native'
import { FetchingStatus } from '../../../store/fetchingStatus'
import { initialUserState } from '../../../store/slices/user'
import { renderScreen } from '../../../testing/renderScreen'
import { graphColumns } from './graphColumns'
import { type DatedPoint, type DatedSeries } from './graphDomain'
import { GraphsView } from './GraphsView'

/**
 * The past month then begins with June 15th.
 */
const NOON = new Date(2026, 6, 15, 12)

// The faked clock also lets a test step through the delay before a touch counts as a hold.
beforeEach(() => jest.useFakeTimers({ now: NOON }))
afterEach(() => jest.useRealTimers())

/** Values by the day of July. */
const points = (values: Record<number, number>): DatedPoint[] =>
  Object.entries(values).map(([day, val]) => ({ dt: new Date(2026, 6, Number(day)), val }))

/**
 * The default plan hides the three graphs that are only for reversal, so four of seven remain.
 */
const renderGraphs = (
  graphData: Partial<DatedSeries>,
  { status = FetchingStatus.LOADED, plan = 'diabetes-management' as PlanDefinitionName } = {},
) => {
  const setScrollIsEnabled = jest.fn()
  const user = {
    ...initialUserState,
    currentPlanDefinition: { name: { value: plan } },
  }
  renderScreen(
    <GraphsView
      graphData={graphData as DatedSeries}
      graphTimeframe="month"
      graphDataFetchStatus={status}
      setScrollIsEnabled={setScrollIsEnabled}
    />,
    { state: { user } },
  )
  return setScrollIsEnabled
}

test('a blood pressure without its other half is left out', () => {
  // Day 2 becomes [undefined, 85] and day 3 [130, undefined], so only day 1 has both ends.
  const pairs = graphColumns({ kind: 'ranges' }, [points({ 1: 120, 3: 130 }), points({ 1: 80, 2: 85 })])
  expect(pairs).toEqual([{ date: new Date(2026, 6, 1), values: [120, 80] }])
})

test('both graphs of glucose name the goal, whose lines go through values of 70 and 137', () => {
  renderGraphs({
    bloodGlucoseMorningFasting: points({ 1: 70, 14: 137 }),
    bloodGlucoseBeforeMeal: points({ 1: 70, 14: 137 }),
  })
  for (const name of [/^Fasting Glucose/, /^Non-fasting Glucose/]) {
    const graph = within(screen.getByLabelText(name))
    graph.getByText('Goal 70 - 137')
    const paths = graph.UNSAFE_getAllByType(Path).map(({ props }) => String(props.d))
    // The path through the readings has `L` segments, the goal lines have `H`. The numbers after
    // the commas are heights: first that of 70, then that of 137. Both goal lines must lie at
    // exactly these heights.
    const lineOfValues = paths.find(path => path.includes('L'))!
    const [low, high] = lineOfValues.match(/(?<=,)[\d.]+/g)!
    expect(paths).toContainEqual(expect.stringMatching(`^M[\\d.]+,${low}H[\\d.]+M[\\d.]+,${high}H`))
  }
})

test('each graph of two series has dots for one and squares for the other, so that nobody needs their colours', () => {
  const values = points({ 1: 2, 2: 3 })
  renderGraphs(
    {
      bloodGlucoseBeforeMeal: values,
      bloodGlucoseAfterMeal: values,
      mood: values,
      energy: values,
      hunger: values,
      cravings: values,
    },
    { plan: 'reversal' },
  )
  // The first series is drawn last, to lie on top. So the squares of the second one come first: no
  // arc, then an arc.
  for (const name of [/^Non-fasting Glucose/, /^Mood/, /^Hunger/]) {
    const filled = within(screen.getByLabelText(name))
      .UNSAFE_getAllByType(Path)
      .filter(({ props }) => props.fill && props.fill !== 'none')
    // Only round marks have arcs.
    expect(filled.map(({ props }) => String(props.d).includes('a'))).toEqual([false, true])
  }
})

test('a finger that rests on a graph holds the page, and sees the value of each day that it slides to', () => {
  const haptic = jest.spyOn(haptics, 'triggerHaptic').mockImplementation(() => {})
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  const setScrollIsEnabled = renderGraphs({
    bloodGlucoseBeforeMeal: points({ 1: 110.2, 14: 99 }),
    bloodGlucoseAfterMeal: points({ 1: 145 }),
  })
  const graph = screen.getByLabelText(
    /^Non-fasting Glucose, mg\/dl\. .* Newest value: Before Meal 99, Jul 14th$/,
  )
  const touch = (event: string, locationX = 0) => fireEvent(graph, event, { nativeEvent: { locationX } })
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

  touch('responderGrant', 580)
  wait(90)
  // The page takes over: the finger is scrolling.
  touch('responderTerminate')
  // Long enough for a hold to begin, if the end of the touch hadn't cancelled it.
  wait(500)
  expect(setScrollIsEnabled).not.toHaveBeenCalled()

  touch('responderGrant', 580)
  wait(100)
  expect(setScrollIsEnabled.mock.calls).toEqual([[false]])
  screen.getByText('99')
  screen.getByText('Jul 14th')
  expect(graph.props.onResponderTerminationRequest()).toBe(false)

  // At 560 the 14th stays selected, so nothing is felt. At 300 the selection moves to the 1st, the
  // only other date with values.
  touch('responderMove', 560)
  expect(haptic).not.toHaveBeenCalled()
  touch('responderMove', 300)
  expect(haptic.mock.calls).toEqual([['selection', false]])
  screen.getByText('110,145')
  expect(announce).toHaveBeenLastCalledWith('Before Meal 110, After Meal 145, Jul 1st', expect.anything())

  touch('responderRelease')
  expect(setScrollIsEnabled).toHaveBeenLastCalledWith(true)
  expect(screen.queryByText('Jul 1st')).toBeNull()
})

test.each([
  [FetchingStatus.LOADING, 0],
  [FetchingStatus.ERROR, 0],
  [FetchingStatus.LOADED, 3],
])('while the status is %s, %d of the four graphs say that there is no data', (status, count) => {
  // June 15th is just inside the axis, June 14th just outside. So after a successful load only
  // weight has data, and the other three graphs show the message.
  const june = (day: number): DatedPoint[] => [{ dt: new Date(2026, 5, day), val: 100 }]
  renderGraphs(
    {
      weight: june(15),
      // From before the past month.
      bloodGlucoseMorningFasting: june(14),
      // The graph of the blood pressure needs both values.
      bloodPressureTop: points({ 1: 120 }),
    },
    { status },
  )
  expect(screen.getAllByRole('img')).toHaveLength(4)
  expect(screen.queryAllByText('No data to display')).toHaveLength(count)
})
