/*
 * Renders the whole history with canned answers to its requests and checks what the person sees,
 * which requests go out and what the store holds. Each test begins with `show`, which puts
 * `History` on the screen and waits until the first loads have settled. From there, tests press
 * tabs, scroll the pager, or give the container a new `pageSwitch` through `open`. Answers can be
 * functions, so a test can hold back a response or change it between two loads.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import * as analytics from '@zelto/platform/analytics'
import { formatDate } from '@zelto/utils/dates'
import { addDays, dayKey } from '@zelto/utils/days'
import { setTimeZone } from '@zelto/utils/testing/setTimeZone'
import { type HistoryAnswer } from '@zelto/wire/history'
import { createRef, useImperativeHandle, useState } from 'react'
import { AppState, Dimensions, ScrollView } from 'react-native'
import { invalidateAllHistory } from '../../store/creators/activity'
import { backgroundApp, foregroundApp } from '../../store/creators/appState'
import { refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import { HistoryContainer, type HistoryPageSwitch } from './HistoryContainer'

/**
 * The spy is created once for all tests. Clearing it before each test removes its recorded calls
 * but keeps it installed, so exact comparisons of `mock.calls` see one test only.
 */
const logEvent = jest.spyOn(analytics, 'logEvent')
beforeEach(() => jest.clearAllMocks())

/**
 * A single reading, which the list shows as "Fasting BG" and the editor as the chosen type
 * "Fasting". As `next` is null, there is no older page to load.
 */
const history: HistoryAnswer = {
  data: [
    {
      '2026-05-01': [
        {
          activity_id: 7,
          activity_name: 'Glucose',
          activity_type_id: 'glucose',
          occurred_on: '2026-05-01 08:30:00 MDT-0600',
          unit_types_string: 'mg/dL',
          value: '104',
          verb_for_activity: 'Logged',
          measurement_time_key: 'blood_glucose_morning_fasting',
        },
      ],
    },
  ],
  next: null,
}
// What nobody has logged yet may be missing.
const graph = { dt_format: 'YYYY-MM-DD', ketones: [] }

/** Gives the history a new `pageSwitch`, as other screens do. */
const turn = createRef<(pageSwitch: HistoryPageSwitch) => void>()
const History = () => {
  const [pageSwitch, setPageSwitch] = useState<HistoryPageSwitch>()
  // `turn` holds the state setter itself, so it can be called only while `History` is mounted. The
  // first render has no `pageSwitch`, and each later one arrives as a change.
  useImperativeHandle(turn, () => setPageSwitch)
  return <HistoryContainer pageSwitch={pageSwitch} />
}
const open = (pageSwitch: HistoryPageSwitch) => act(() => turn.current!(pageSwitch))

/**
 * The given answers are spread last, so they replace the defaults for the same request.
 */
const show = async (answers: object = {}) => {
  const { store, requests } = renderScreen(<History />, {
    answers: {
      'GET /api/v1/history': history,
      'GET /api/v1/encompass_all_graph/all': graph,
      'GET /api/v1/encompass_all_graph/month': graph,
      ...answers,
    },
  })
  await settle(300)
  return {
    store,
    /** What was loaded since the last call. */
    loaded: () => {
      // Keeps the last part of each path: `/api/v1/encompass_all_graph/month` becomes `month`.
      // Clearing the mock afterwards makes the next call start from an empty list.
      const paths = requests.mock.calls.map(([url]) => new URL(String(url)).pathname.split('/').at(-1))
      requests.mockClear()
      return paths
    },
  }
}

/**
 * Throws unless exactly one tab is selected, so each use checks that too.
 */
const selectedTab = () => screen.getByRole('tab', { selected: true })
const press = async (tab: string) => {
  fireEvent.press(screen.getByRole('tab', { name: tab }))
  await settle(150)
}

test('each page is loaded at the start, and again when it is on show after a reading was saved', async () => {
  const { store, loaded } = await show()
  expect(selectedTab()).toHaveTextContent('Daily')
  expect(screen.getByText('Fasting BG')).toBeTruthy()
  // Sorted, because the order of the three requests doesn't matter here.
  expect(loaded().sort()).toEqual(['all', 'history', 'month'])

  await press('Past Month')
  expect(loaded()).toEqual([])
  act(() => void store.dispatch(backgroundApp()))
  act(() => void store.dispatch(invalidateAllHistory()))
  await settle(150)
  // The month is out of date now, but nothing loads while the app is in the background.
  expect(loaded()).toEqual([])
  act(() => void store.dispatch(foregroundApp()))
  await settle(150)
  expect(loaded()).toEqual(['month'])
  await press('Daily')
  // The list went out of date together with the month, but its load waited until its page was on
  // show.
  expect(loaded()).toEqual(['history'])
})

test('swipes and other screens turn the page', async () => {
  await show()
  const { width } = Dimensions.get('window')
  // The graph pages have scroll views of their own. The pager's encloses them and so comes first
  // in the tree.
  const pager = () => screen.UNSAFE_getAllByType(ScrollView)[0]!
  const scroll = (pages: number) =>
    fireEvent.scroll(pager(), {
      nativeEvent: { contentOffset: { x: pages * width }, layoutMeasurement: { width } },
    })
  // Daily is page 2 and Past Month page 1. At 1.4 the pager is still between them, and the tab
  // changes only when page 1 is reached.
  scroll(1.4)
  expect(selectedTab()).toHaveTextContent('Daily')
  scroll(1)
  expect(selectedTab()).toHaveTextContent('Past Month')
  // From the edge a swipe opens the side menu instead.
  for (const [pageX, isSwipeable] of [
    [10, false],
    [200, true],
  ] as const) {
    // The second touch also shows that an earlier touch at the edge doesn't leave the pager
    // locked.
    fireEvent(pager(), 'touchStart', { nativeEvent: { touches: [{ pageX }] } })
    expect(pager().props.scrollEnabled).toBe(isSwipeable)
  }

  const daily = { segment: 'daily' } as const
  open(daily)
  expect(selectedTab()).toHaveTextContent('Daily')
  // One event: the first display of the list isn't logged, only the return to it from another
  // page.
  expect(logEvent.mock.calls).toEqual([['Viewed Daily History', expect.anything()]])
  scroll(0)
  // The same object again is no new request, and an unknown segment is ignored, so All Time stays.
  // The copy below is a new object and does turn the page.
  open(daily)
  open({ segment: 'weekly' as 'daily' })
  expect(selectedTab()).toHaveTextContent('All Time')
  open({ ...daily })
  expect(selectedTab()).toHaveTextContent('Daily')
})

test('graphs wait for their load, and a reading type that cannot be saved goes back', async () => {
  let answer = () => {}
  const { store } = await show({
    'GET /api/v1/encompass_all_graph/all': refusal(503, {}),
    'GET /api/v1/encompass_all_graph/month': () =>
      new Promise(resolve => {
        // Set only when the request arrives. Until `answer` is called, the month has no data and
        // shows its activity indicator.
        answer = () => resolve(graph)
      }),
    'PUT /api/v2/glucose': refusal(503, {}),
  })
  await press('Past Month')
  expect(screen.getByTestId('activity-indicator')).toBeTruthy()
  answer()
  await settle()
  expect(screen.queryByTestId('activity-indicator')).toBeNull()
  await press('All Time')
  await press('Daily')
  fireEvent.press(screen.getByRole('button', { name: /^Edit Reading Type/ }))
  fireEvent.press(screen.getByRole('radio', { name: 'After Meal' }))
  await settle()
  expect(screen.getByRole('radio', { name: 'Fasting' })).toBeChecked()
  expect(store.getState().alerts.errors).toEqual([
    // Only of the load when the page was opened.
    'There was a problem fetching your data.',
    "We couldn't change the reading type. Please try again.",
  ])
})

test('graphs that cannot be loaded say so and not that there is no data, and stay once they are loaded', async () => {
  const refuse = refusal(503, {})
  let answer: () => unknown = refuse
  // Looks up `answer` at each request, so assigning another function changes the reply to the next
  // load.
  const { store } = await show({ 'GET /api/v1/encompass_all_graph/all': () => answer() })
  await press('All Time')
  const shown = () => ({
    failure: screen.queryAllByText('There was a problem fetching your data.').length,
    graphs: screen.queryAllByRole('img').length,
    empty: screen.queryAllByText('No data to display').length,
  })
  expect(shown()).toEqual({ failure: 1, graphs: 0, empty: 0 })
  answer = () => graph
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }))
  await settle(150)
  // `ketones: []` is enough to count as loaded data, so all seven graphs appear, each saying that
  // it is empty.
  expect(shown()).toEqual({ failure: 0, graphs: 7, empty: 7 })

  answer = refuse
  act(() => void store.dispatch(invalidateAllHistory()))
  await settle(150)
  // The old graphs remain, but after a failed load an empty graph no longer claims that there is
  // no data.
  expect(shown()).toEqual({ failure: 1, graphs: 7, empty: 0 })
})

test('after a flight west, the values of an open graph are still those of their days', async () => {
  // Has to come before `show`, since the listeners are registered while the components mount.
  const subscribe = jest.spyOn(AppState, 'addEventListener')
  const day = addDays(new Date(), -3)
  const ketones = [{ dt: dayKey(day), val: 1.2 }]
  await show({ 'GET /api/v1/encompass_all_graph/month': { ...graph, ketones } })
  await press('Past Month')
  // The expected date is formatted before the time zone changes. Midnight in a zone four hours
  // ahead of Honolulu is 20:00 of the previous day there, so dates kept from the earlier rendering
  // would give the wrong day.
  const newestValue = new RegExp(`Newest value: 1.2, ${formatDate(day, 'MMM do')}$`)
  screen.getByLabelText(newestValue)

  setTimeZone('Pacific/Honolulu')
  // Calls the collected listeners as if the person had just returned to the app.
  await act(async () => subscribe.mock.calls.forEach(([, listener]) => listener('active')))
  expect(screen.getByLabelText(newestValue)).toBeTruthy()
})
