import { type GraphDataResponse } from '@zelto/wire/graphData'
import { invalidateAllHistory } from '../store/creators/activity'
import { answerWith, refusal } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { fetchGraphDataIfNeeded } from './graphData'

const MINUTE = 60_000

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] }))
afterEach(() => jest.useRealTimers())

const graph = (...weight_lbs: GraphDataResponse['weight_lbs']) => ({ dt_format: 'yyyy-m', weight_lbs })

/** Each answer is given once. */
const start = (...given: unknown[]) => {
  const store = testStore()
  const next = () => {
    const answer = given.shift()
    return typeof answer === 'function' ? answer() : answer
  }
  const requests = answerWith({ 'GET /api/v1/encompass_all_graph/all': next })
  return { ...store, requests, load: () => store.dispatch(fetchGraphDataIfNeeded('all')) }
}

test('graphs are fresh for half an hour, until a reading is saved', async () => {
  const { dispatch, getState, requests, load } = start(graph(), graph(), graph())
  await load()
  expect(String(requests.mock.lastCall?.[0])).toMatch(/\/all\?includeInsights$/)
  jest.advanceTimersByTime(30 * MINUTE)
  await load()
  expect(requests).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(1)
  await load()
  expect(requests).toHaveBeenCalledTimes(2)

  dispatch(invalidateAllHistory())
  await load()
  expect(requests).toHaveBeenCalledTimes(3)
  expect(getState().graphData).toMatchObject({ shouldUpdateAll: false, shouldUpdateMonth: true })
})

test('a reading that is saved during a load brings another load, but never two at once', async () => {
  const { dispatch, requests, load } = start(graph(), graph())
  const first = load()
  dispatch(invalidateAllHistory())
  await load()
  expect(requests).toHaveBeenCalledTimes(1)
  await first
  await load()
  expect(requests).toHaveBeenCalledTimes(2)
})

test('a failed load keeps the graphs, and is tried again', async () => {
  const points = [{ dt: '2026-5', val: 1 }]
  const { dispatch, getState, load } = start(graph(...points), refusal(503, { error: 'Not now' }), graph())
  await load()
  dispatch(invalidateAllHistory())
  await load()
  expect(getState().graphData).toMatchObject({
    fetchStatusAll: 'error',
    error: 'Not now',
    allTime: { weight: points },
  })
  expect(getState().alerts.errors).toHaveLength(1)
  await load()
  expect(getState().graphData).toMatchObject({ fetchStatusAll: 'loaded', allTime: { weight: [] } })
})
