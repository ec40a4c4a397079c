import { render, waitFor } from '@testing-library/react-native'
import { network, type NetworkState } from '@zelto/platform/network'
import type { HistoryAnswer } from '@zelto/wire/history'
import type { LoginAnswer } from '@zelto/wire/session'
import { Provider } from 'react-redux'
import { submitWeight } from '../app/actions/readings/submitReadings'
import { ProcessBiomarkerQueue } from '../app/controllers/ProcessBiomarkerQueue'
import { authSuccess } from '../app/store/creators/auth'
import { selectAuthToken } from '../app/store/slices/auth'
import { selectQueuedBiomarkerReadings } from '../app/store/slices/biometrics'
import { testStore } from '../app/testing/testStore'
import { Calls } from './calls'
import { SAMPLE_PASSWORD } from './people'
import { makeWebsite } from './website'

// React renders at once, as in the app, and not only at the end of an act().
beforeAll(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

/** Connects the app with a new local back end, over a line that can be cut. */
const connect = () => {
  const website = makeWebsite(new Calls())
  let isUp = true
  let cuts = 0
  const listeners: ((state: NetworkState) => void)[] = []
  const notify = () => listeners.forEach(listener => listener({ type: 'cellular', isReachable: isUp }))
  jest.spyOn(network, 'onChange').mockImplementation(listener => {
    listeners.push(listener)
    notify()
    return () => {}
  })

  /** Fails at once, or only when the line is back. */
  const fail = async () => {
    await wait(cuts % 2 ? 0 : 200)
    throw new TypeError('Network request failed')
  }
  /** The weights that have arrived, but whose answers were lost. */
  const unanswered: string[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const { pathname, search } = new URL(String(address))
    const { method, headers, body } = init as {
      method: 'GET'
      headers: Record<string, string>
      body?: string
    }
    const cutsBefore = cuts
    await wait(20)
    if (!isUp) return fail()
    const answer = await website.inject({ method, headers, url: pathname + search, payload: body })
    await wait(20)
    if (cuts !== cutsBefore) {
      if (pathname === '/api/v1/weight') unanswered.push(JSON.parse(body!).weight)
      return fail()
    }
    return new Response(answer.payload || null, {
      status: answer.statusCode,
      headers: { 'content-type': String(answer.headers['content-type']) },
    })
  })

  /** The phone notices both the end and the return of the line a little later than the requests. */
  const cut = async () => {
    for (const state of [false, true]) {
      isUp = state
      if (!isUp) cuts++
      await wait(20)
      notify()
      await wait(60)
    }
  }
  return { website, cut, unanswered }
}

test('200 readings arrive over a line that comes and goes', async () => {
  const { website, cut, unanswered } = connect()
  const store = testStore()
  const { dispatch, getState } = store
  const payload = { email: 'nonclinical@example.com', password: SAMPLE_PASSWORD }
  const login = await website.inject({ method: 'POST', url: '/api/v1/login', payload })
  const { token, refresh_token } = login.json<LoginAnswer>()
  // The token has expired, so the session is renewed under way.
  dispatch(authSuccess(token, 1, refresh_token))
  render(
    <Provider store={store}>
      <ProcessBiomarkerQueue />
    </Provider>,
  )

  const weights = Array.from({ length: 200 }, (_, index) => String(100 + index))
  for (const [index, weight] of weights.entries()) {
    await dispatch(submitWeight(weight, new Date()))
    if (index % 20) continue
    // After this time the first readings are under way.
    await wait(130)
    await cut()
  }
  await waitFor(() => expect(selectQueuedBiomarkerReadings(getState())).toEqual([]), { timeout: 20_000 })

  const headers = { authorization: selectAuthToken(getState())! }
  const history = await website.inject({ url: '/api/v1/history', headers })
  const stored = history
    .json<HistoryAnswer>()
    .data.flatMap(day => Object.values(day).flat())
    .map(({ value }) => String(value))
  expect(unanswered.length).toBeGreaterThan(0)
  expect(stored.sort()).toEqual([...weights, ...unanswered].sort())
})
