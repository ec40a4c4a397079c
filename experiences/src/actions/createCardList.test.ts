/*
 * Runs a card list against mocked clients and a mocked clock, and checks what reaches the back end
 * and the page, and when. `openList` builds the list and its host, `list.open()` starts the load,
 * and `pass` moves the time on so that answers arrive and waits end. `changeAppState` plays the
 * app leaving the foreground, and works once the list has subscribed to `AppState`. The tests then
 * count the calls of the mocks or compare their arguments.
 */
import { type SharedValues } from '@zelto/components/context/clients'
import { setReportSink } from '@zelto/platform/crashReporter'
import { AppState } from 'react-native'
import { actionContentIds } from '../contentIds'
import { type CardListHost } from './CardListHost'
import { createCardList } from './createCardList'
import { toActionCardProps } from './toActionCardProps'

/**
 * The list identifies an action by its content id followed by the id of its assignment, so this
 * step is "reada" in the tests.
 */
const STEP = { patientActionId: 'a', actionContentId: 'read', type: 'checkmark', title: 'Read' }

/** An open list, whose back end has these answers. */
const openList = (step = STEP) => {
  const query = jest.fn(async () => ({
    data: { seriesList: [], actions: { oneTimeActions: [step] } } as object | undefined,
    error: undefined as Error | undefined,
  }))
  const mutate = jest.fn(async (_mutation: object) => ({
    data: { markAction: { hasNewHabitualAction: true } },
  }))
  const client = { get: jest.fn(), patch: jest.fn(), post: jest.fn(async () => undefined) }
  const gqlClient = {
    cache: { reset: async () => {} },
    query,
    mutate,
  } as unknown as SharedValues['gqlClient']
  const callbacks = {
    doneLoading: jest.fn(),
    refreshRoviviyHabits: jest.fn(),
    displayActionDetails: jest.fn(),
    closeActionDetails: jest.fn(),
    onMarkedComplete: jest.fn(),
  }
  // The slash in `zeltoId` lets the last test see that the id is encoded in the path of the
  // request.
  const host: { current: CardListHost } = { current: { gqlClient, client, zeltoId: 'me/1', ...callbacks } }
  const list = createCardList(host)
  return { list, host, query, mutate, client, ...callbacks }
}

/**
 * The async variant also lets promises settle, so `pass(0)` is enough for a mocked answer to
 * arrive.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

let changeAppState: () => void
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    changeAppState = () => listener('background')
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>
  })
})
// `void`, since Jest accepts only a promise or undefined from a hook, and `useRealTimers` returns
// the `jest` object.
afterEach(() => void jest.useRealTimers())

test('leaving the foreground sends at once what is marked, and only that', async () => {
  const { list, mutate, doneLoading, refreshRoviviyHabits } = openList()
  list.open()
  await pass(100)
  changeAppState()
  // The page still hears that the cards are there.
  await pass(250)
  expect(doneLoading).toHaveBeenCalledTimes(1)

  list.toggleComplete('reada')
  await pass(1000)
  expect(mutate).not.toHaveBeenCalled()
  changeAppState()
  await pass(0)
  expect(mutate).toHaveBeenCalledTimes(1)
  expect(refreshRoviviyHabits).toHaveBeenCalledTimes(1)
  // The wait that the press has started would be over by now, and must not send the action a
  // second time.
  await pass(5000)
  expect(mutate).toHaveBeenCalledTimes(1)
})

test('each press starts the wait again, and closing the list ends it', async () => {
  const { list, mutate } = openList()
  const close = list.open()
  await pass(0)
  // An odd number of presses, so that the action ends up marked. The 7200 ms in total are longer
  // than the wait, but each press comes 2400 ms after the last one, just before the wait would
  // end.
  for (const _press of [1, 2, 3]) {
    list.toggleComplete('reada')
    await pass(2400)
  }
  expect(mutate).not.toHaveBeenCalled()
  close()
  await pass(0)
  expect(mutate).toHaveBeenCalledTimes(1)
})

test.each([
  ['reada', 1],
  ['another', 0],
])('sending closes only the details of what is sent: %s', async (detailed, closings) => {
  const { list, closeActionDetails } = openList()
  list.open()
  await pass(0)
  list.toggleComplete('reada')
  list.showDetails(null, detailed)
  await pass(2500)
  expect(closeActionDetails).toHaveBeenCalledTimes(closings)
})

test('of a course that was assigned twice only the open step is sent', async () => {
  const { list, query, mutate } = openList()
  // The id of a step in a series ends with the content id of the series instead, so both
  // assignments contain the same "readcourse". The end date decides which of them is still to be
  // sent.
  const course = (patientActionId: string, endDateUtc?: string) => ({
    patientSeriesId: `course of ${patientActionId}`,
    seriesContentId: 'course',
    oneTimeActions: [{ ...STEP, patientActionId, endDateUtc }],
  })
  query.mockResolvedValue({
    data: { seriesList: [course('new'), course('old', '2026-01-01')] },
    error: undefined,
  })
  list.open()
  await pass(0)
  list.toggleComplete('readcourse', { isImmediate: true })
  await pass(1)
  expect(mutate.mock.calls).toMatchObject([[{ variables: { patientActionId: 'new' } }]])
})

test('after a logout nothing is sent for the next person', async () => {
  const { list, host, mutate, query } = openList()
  const close = list.open()
  await pass(0)
  list.toggleComplete('reada')
  // This has to come before `close`, which would otherwise send the marked action, as an earlier
  // test shows.
  host.current = { ...host.current, zeltoId: 'next' }
  close()
  await pass(5000)
  expect(mutate).not.toHaveBeenCalled()
  expect(query).toHaveBeenCalledTimes(1)
})

test('the page is told as soon as the second try has failed, and each failure is reported', async () => {
  const reports = jest.fn()
  setReportSink(reports)
  const { list, query, doneLoading } = openList()
  query.mockResolvedValue({ data: undefined, error: new Error('Offline') })
  list.open()
  await pass(0)
  expect(query).toHaveBeenCalledTimes(2)
  expect(reports).toHaveBeenCalledTimes(2)
  expect(doneLoading).toHaveBeenCalledTimes(1)
})

test('an action counts as complete once the back end has accepted it', async () => {
  const { list, mutate, onMarkedComplete } = openList()
  list.open()
  await pass(0)
  // The first try and the automatic second one are refused. From the third call on the mock
  // accepts again, so `retry` succeeds without another press.
  mutate.mockRejectedValueOnce(new Error('Refused')).mockRejectedValueOnce(new Error('Refused'))
  list.toggleComplete('reada', { isImmediate: true })
  await pass(5000)
  expect(mutate).toHaveBeenCalledTimes(2)
  expect(onMarkedComplete).not.toHaveBeenCalled()
  list.retry()
  await pass(0)
  expect(onMarkedComplete.mock.calls).toEqual([['reada']])
})

test.each([
  [actionContentIds.PRODUCTION['complete-health-info']!, ['ACTION_VIEWED_HH']],
  [actionContentIds.LOCALHOST['start-your-labwork']!, ['ACTION_VIEWED_LABS']],
  ['read', []],
])('the details of %s send the marketing events %s', async (actionContentId, names) => {
  const { list, client, displayActionDetails } = openList({ ...STEP, actionContentId })
  list.open()
  await pass(0)
  const { singleAction } = list.getState().entries[0]!
  toActionCardProps(singleAction!, undefined, list).onPress!()
  expect(displayActionDetails).toHaveBeenCalledWith(expect.anything(), `${actionContentId}a`)
  // The mocked clock stands still between the press and this line, so both times are equal.
  expect(client.post.mock.calls).toEqual(
    names.map(name => ['/api/v1/users/me%2F1/braze', { events: [{ name, time: new Date().toISOString() }] }]),
  )
})
