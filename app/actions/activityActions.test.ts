/*
 * Runs the history loads against a test store and a scripted row of answers, then checks which
 * pages were asked for and what the store holds. `answers` hands out one page per request, so its
 * arguments have to stand in the order in which a test loads. The clock stands still until a test
 * advances it, which lets the limit of freshness be checked to the millisecond.
 */
import { type HistoryAnswer, type HistoryEntry } from '@zelto/wire/history'
import { invalidateAllHistory } from '../store/creators/activity'
import { selectActivityEntries, selectMostRecentKetoneActivity } from '../store/slices/activity'
import { answerWith, refusal } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { fetchActivityIfNeeded, fetchMoreActivity } from './activityActions'

// These two stay real. Faked ones would run only when a test advances the clock, and an awaited
// load that depends on them would never end.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }))
afterEach(() => jest.useRealTimers())

const entry = (own: Partial<HistoryEntry> = {}): HistoryEntry => ({
  activity_name: 'Blood Ketones',
  activity_type_id: 'ketone',
  occurred_on: '2024-05-01 08:30:00 MDT-0600',
  unit_types_string: 'mmol/L',
  value: '1.2',
  verb_for_activity: 'Logged',
  ...own,
})

const NEXT = 'http://localhost:3000/api/v1/history?limit=14&before=2024-04-29'

const answers = (...pages: (HistoryAnswer | (() => Response))[]) => {
  const requests = answerWith({
    'GET /api/v1/history': () => {
      const page = pages.shift()
      return typeof page === 'function' ? page() : page
    },
  })
  return () => requests.mock.calls.map(([url]) => String(url).replace(/^.*history/, ''))
}

const page = (next: string | null, ...days: [date: string, value: string][]): HistoryAnswer => ({
  data: days.map(([date, value]) => ({ [date]: [entry({ value })] })),
  next,
})

test('pages are joined by days, the newest first, and a day that comes again replaces the old one', async () => {
  const { dispatch, getState } = testStore()
  const OLDER = `${NEXT}-older`
  const requested = answers(
    page(NEXT, ['2024-05-01', 'a'], ['2024-04-29', 'b']),
    page(OLDER, ['2024-04-27', 'c'], ['2024-04-28', 'd']),
    page(NEXT, ['2024-05-02', 'e'], ['2024-05-01', 'f']),
    page(NEXT, ['2024-06-01', 'g']),
  )
  const values = () =>
    selectActivityEntries(getState())
      .flatMap(day => Object.values(day).flat())
      .map(({ value }) => value)
      .join('')
  await dispatch(fetchActivityIfNeeded())
  expect(values()).toBe('ab')

  // The older page doesn't have the reading that has been sent meanwhile.
  dispatch(invalidateAllHistory())
  // The second call finds the load of the first one under way and does nothing, so `requested`
  // holds the older link once. The days of `c` and `d` arrive oldest first and are sorted to `dc`.
  await Promise.all([dispatch(fetchMoreActivity()), dispatch(fetchMoreActivity())])
  expect(values()).toBe('abdc')

  const reload = dispatch(fetchActivityIfNeeded())
  // This falls into the reload, whose answer may lack the newest reading, so `shouldUpdate` has to
  // stay true although the load succeeds.
  dispatch(invalidateAllHistory())
  await reload
  expect(values()).toBe('efbdc')
  // The reloaded page shares 2024-05-01 with the store, so the older days stay, and with them the
  // link that follows the oldest one, not the `NEXT` of the new page.
  expect(getState().activity).toMatchObject({ shouldUpdate: true, nextLink: OLDER })

  // These days don't reach the stored ones: there may be others between them.
  await dispatch(fetchActivityIfNeeded())
  expect(values()).toBe('g')
  expect(getState().activity).toMatchObject({ shouldUpdate: false, nextLink: NEXT })
  expect(requested()).toEqual(['?limit=14', '?limit=14&before=2024-04-29', '?limit=14', '?limit=14'])
})

test('the history is fresh for half an hour; a failed load keeps it', async () => {
  const { dispatch, getState } = testStore()
  const requested = answers(page(null, ['2024-05-01', 'a']), refusal(503, {}))
  await dispatch(fetchActivityIfNeeded())
  jest.advanceTimersByTime(30 * 60_000)
  await dispatch(fetchActivityIfNeeded())
  expect(requested()).toHaveLength(1)
  // At exactly 1,800,000 ms nothing was requested. One more millisecond reaches `FRESH_MS`, where
  // `isStale` turns true.
  jest.advanceTimersByTime(1)
  await dispatch(fetchActivityIfNeeded())
  expect(requested()).toHaveLength(2)
  expect(getState().activity).toMatchObject({
    error: 'We were unable to load your past activity. :(',
    isFetching: false,
    entries: [{}],
  })
})

test('the page that could not be loaded is tried again', async () => {
  const { dispatch, getState } = testStore()
  const failure = refusal(503, {})
  const first = page(NEXT, ['2024-05-01', 'a'])
  const requested = answers(failure, first, failure, page(null, ['2024-04-29', 'b']), failure, first)
  await dispatch(fetchActivityIfNeeded())
  // The first press repeats the first page, because `lastFetch` isn't above 0 yet. The second
  // follows `NEXT` and is refused, and the third follows the same link again.
  for (let presses = 0; presses < 3; presses++) await dispatch(fetchMoreActivity())
  dispatch(invalidateAllHistory())
  await dispatch(fetchActivityIfNeeded())
  // After the failed reload this asks for the first page, although two days are stored and no
  // older link is left.
  await dispatch(fetchMoreActivity())
  const older = '?limit=14&before=2024-04-29'
  expect(requested()).toEqual(['?limit=14', '?limit=14', older, older, '?limit=14', '?limit=14'])
  expect(getState().activity).toMatchObject({ error: null, entries: [{}, {}] })
})

test('entries show the local time, and one whose time or value is none shows neither', async () => {
  const { dispatch, getState } = testStore()
  const today = [
    entry({ activity_type_id: 'glucose', measurement_time_key: 'blood_glucose_morning_fasting' }),
    entry({ occurred_on: 'soon', activity_id: 7, value: { low: 1 } as never }),
    entry({ measurement_time_key: 'blood_glucose_other', occurred_on: '2024-05-01 20:30:00 JST+0900' }),
  ]
  answers({ data: [{ '2024-05-01': today }], next: null })
  await dispatch(fetchActivityIfNeeded())
  const entries = Object.values(selectActivityEntries(getState())[0]!).flat()
  // 08:30 at -0600 is 14:30 UTC and 20:30 at +0900 is 11:30 UTC, so the expected times hold for a
  // local zone of UTC-7.
  expect(entries.map(({ createdOn }) => createdOn)).toEqual(['7:30 AM', '', '4:30 AM'])
  expect(entries.map(({ glucoseMeasurementTime }) => glucoseMeasurementTime)).toEqual([
    'FASTING',
    undefined,
    'OTHER',
  ])
  // The glucose entry is passed over, and the ketone entry after it counts even without a readable
  // time. Its value is a record instead of a text and becomes empty.
  expect(selectMostRecentKetoneActivity(getState())).toMatchObject({ readingId: 7, value: '' })
})
