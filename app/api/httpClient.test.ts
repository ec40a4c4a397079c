import { setReportSink } from '@zelto/platform/crashReporter'
import { device } from '@zelto/platform/device'
import { wait } from '@zelto/utils/wait'
import { authSuccess, logoutRequest } from '../store/creators/auth'
import { answerWith, refusal } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { type ApiErrorRecord } from './apiError'
import { setCodePushVersionHeader } from './headers'
import { get, post, postFormData } from './httpClient'
import type * as Browser from './request'
import { detectFastClock } from './tokenExpiration'
import { handleTokenExpiration } from './tokenRefresh'

const SITE = 'https://my.example.com'
const reports = jest.fn()
const REFRESH = 'POST /api/v1/refresh_token'
const now = () => Math.floor(Date.now() / 1000)

const logIn = (expiration: number) => {
  const store = testStore()
  store.dispatch(authSuccess('old', expiration, 'refresh-1'))
  return store
}
const renewed = { token: 'new', refreshToken: 'refresh-2', expiration: now() + 3600 }
const tokensOf = (requests: jest.SpyInstance, path: string) =>
  requests.mock.calls
    .filter(([url]) => String(url).endsWith(path))
    .map(([, init]) => (init.headers as Record<string, string>).Authorization)

beforeEach(() => {
  reports.mockClear()
  setReportSink(reports)
})

const page = (status: number) => () =>
  new Response('<html>', { status, headers: { 'content-type': 'text/html' } })

test.each([
  ['JSON', { a: 1 }, { a: 1 }],
  [
    'no content',
    () => new Response(null, { status: 204, headers: { 'content-type': 'application/json' } }),
    undefined,
  ],
  ['plain text', () => new Response('OK'), undefined],
  [
    'JSON that has no text',
    () => new Response('', { headers: { 'content-type': 'application/json', 'content-length': '0' } }),
    undefined,
  ],
])('an answer of %s', async (_name, answer, given) => {
  logIn(now() + 60)
  answerWith({ 'GET /a': answer })
  expect(await get(SITE, '/a', 'token')).toEqual(given)
  expect(reports).not.toHaveBeenCalled()
})

test.each([
  [
    'the message of the server',
    refusal(422, { message: 'Too high', error: 'e' }),
    { error: 'Too high', status: 422 },
  ],
  ['its other text', refusal(422, { message: '', error: 'Wrong' }), { error: 'Wrong', status: 422 }],
  ['a bare text', refusal(400, 'No'), { error: 'No', status: 400 }],
  ['the status, if a page came with it', page(503), { error: undefined, status: 503 }],
  ['unreadable JSON', () => new Response('{', { headers: { 'content-type': 'application/json' } }), {}],
  [
    'the status, if unreadable JSON came with it',
    () => new Response('{', { status: 409, headers: { 'content-type': 'application/json' } }),
    { status: 409 },
  ],
])('a failure gives %s', async (_name, answer, failure) => {
  logIn(now() + 60)
  answerWith({ 'GET /api/v1/tasks/7f/confirm/secret': answer })
  await expect(get(SITE, '/api/v1/tasks/7f/confirm/secret?a=secret', 'token')).rejects.toEqual(failure)
  await new Promise(resolve => setTimeout(resolve))
  expect(reports).toHaveBeenCalledTimes(1)
  const [error, { extra, fingerprint }] = reports.mock.calls[0]!
  const { status } = failure as ApiErrorRecord
  expect(extra).toMatchObject({ status, method: 'GET' })
  expect(fingerprint).toEqual(['GET', '/api/v1/tasks/…/confirm/…', String(status)])
  expect(`${error} ${JSON.stringify(extra)}`).not.toMatch(/secret|Too high|Wrong|"No"/)
})

test.each([
  // As phones throw it.
  ['without a connection', new Error('fetch failed: Unable to resolve host'), {}],
  ['in a network that answers with its own page', page(200), { isWebPage: true }],
  [
    // Android gives an empty text then.
    'when the line is lost between the headers and the text',
    () => new Response('', { headers: { 'content-type': 'application/json' } }),
    {},
  ],
])('%s each call fails, and one failure in three is reported', async (_name, answer, failure) => {
  logIn(now() + 60)
  answerWith({ 'GET /a': answer })
  for (let i = 0; i < 3; i++) {
    expect(reports).not.toHaveBeenCalled()
    await expect(get(SITE, '/a')).rejects.toEqual(failure)
    await new Promise(resolve => setTimeout(resolve))
  }
  expect(reports).toHaveBeenCalledTimes(1)
  expect(reports.mock.calls[0]![1].fingerprint).toBeUndefined()
})

test('bodies and tokens go as they are given', async () => {
  logIn(now() + 60)
  const requests = answerWith({ 'POST /a': {}, 'POST /photo': {} })
  await post(SITE, '/a', {}, 'token')
  await post(SITE, '/a')
  await postFormData(SITE, '/photo', new FormData(), 'token')
  const [empty, none, form] = requests.mock.calls.map(([, init]) => init!)
  expect(empty).toMatchObject({
    body: '{}',
    credentials: 'include',
    headers: { Authorization: 'token', 'Cache-Control': 'no-store' },
  })
  expect(none!.body).toBeUndefined()
  expect(none!.headers).not.toHaveProperty('Authorization')
  // Only the platform knows the boundary between the parts, which the type has to name.
  expect(form!.headers).not.toHaveProperty('Content-Type')
})

test('browsers keep no answer in their files', async () => {
  let browser!: typeof Browser
  jest.isolateModules(() => {
    jest.doMock('@zelto/platform/name', () => ({ platformName: 'web' }))
    browser = require('./request')
  })
  const requests = answerWith({ 'GET /a': {} })
  await browser.request(`${SITE}/a`, {})
  expect(requests.mock.calls[0]![1]).toMatchObject({ cache: 'no-store' })
})

test('a request gets through, whatever the phone or the update is called', async () => {
  logIn(now() + 60)
  jest.replaceProperty(device, 'model', 'Téléphone 7')
  setCodePushVersionHeader('Größere Knöpfe –\nnow “faster”')
  answerWith({
    'GET /a': ({ headers }: RequestInit) => {
      // Android's check of each value.
      for (const value of Object.values(headers as Record<string, string>))
        if (/[^\t -~]/.test(value)) throw new Error('Unexpected char in a header')
      return headers
    },
  })
  expect(await get(SITE, '/a')).toMatchObject({
    'X-MOBILE-DEVICE-MODEL': 'T?l?phone 7',
    'X-MOBILE-CODEPUSH-SHA': 'Gr??ere Kn?pfe ??now ?faster?',
  })
  setCodePushVersionHeader('')
})

describe('a token that has run out', () => {
  afterEach(() => jest.useRealTimers())

  test('is renewed first, in the second in which it ends', async () => {
    const store = logIn(now())
    const requests = answerWith({ [REFRESH]: renewed, 'GET /a': {} })
    await get(SITE, '/a', 'old')
    expect(tokensOf(requests, '/a')).toEqual(['new'])
    expect(store.getState().auth).toMatchObject({
      token: 'new',
      refreshToken: 'refresh-2',
      isRefreshingToken: false,
    })
  })

  test('may be renewed later when that fails now', async () => {
    const store = logIn(now())
    answerWith({ [REFRESH]: refusal(500, { message: 'Down' }), 'GET /a': {} })
    await get(SITE, '/a', 'old')
    expect(store.getState().auth).toMatchObject({
      isRefreshingToken: false,
      refreshError: 'Down',
      token: 'old',
    })
    answerWith({ [REFRESH]: renewed })
    expect(await handleTokenExpiration()).toBe('new')
  })

  test('does not bring back a session that has ended meanwhile', async () => {
    const store = logIn(now())
    answerWith({
      [REFRESH]: () => {
        store.dispatch(logoutRequest())
        return renewed
      },
    })
    expect(await handleTokenExpiration()).toBeUndefined()
    expect(store.getState().auth.token).toBeNull()
  })

  test('is replaced by one that comes after 50 seconds, when the calls that waited for it have given up', async () => {
    jest.useFakeTimers()
    const store = logIn(now())
    const requests = answerWith({
      [REFRESH]: async () => {
        await wait(50_000)
        return { ...renewed, expiration: now() + 3600 }
      },
      'GET /a': ({ headers }: RequestInit) =>
        (headers as Record<string, string>).Authorization === 'new' ? { ok: true } : refusal(401, {})(),
    })
    const statuses: unknown[] = []
    const call = () => void get(SITE, '/a', 'old').catch(({ status }) => statuses.push(status))
    call()
    await jest.advanceTimersByTimeAsync(25_000)
    call()
    await jest.advanceTimersByTimeAsync(11_000)
    expect(statuses).toStrictEqual([undefined, undefined])
    await jest.advanceTimersByTimeAsync(15_000)
    expect(store.getState().auth).toMatchObject({ token: 'new', refreshToken: 'refresh-2' })
    expect(await get(SITE, '/a', 'old')).toEqual({ ok: true })
    expect(tokensOf(requests, '/refresh_token')).toHaveLength(1)
  })

  test('is only known by a 401 on a phone whose clock is so fast that new ones look expired', async () => {
    const expiration = now() - 1
    const requests = answerWith({ [REFRESH]: { ...renewed, expiration }, 'GET /a': {} })
    const renewalsOfTwoCalls = async () => {
      requests.mockClear()
      for (const token of ['old', 'new']) await get(SITE, '/a', token)
      return tokensOf(requests, '/refresh_token').length
    }
    logIn(expiration)
    detectFastClock(expiration)
    expect(await renewalsOfTwoCalls()).toBe(0)
    detectFastClock(now() + 60)
    // As restored at a start of the app: this one may really have run out.
    logIn(expiration)
    expect(await renewalsOfTwoCalls()).toBe(1)
    detectFastClock(now() + 60)
  })

  test('is left alone without a refresh token or an end', async () => {
    const store = testStore()
    const requests = answerWith({})
    store.dispatch(authSuccess('token', null, 'refresh'))
    await handleTokenExpiration(true)
    store.dispatch(authSuccess('token', 1, null))
    await handleTokenExpiration(true)
    expect(requests).not.toHaveBeenCalled()
  })
})

describe('a call that is refused with 401', () => {
  afterEach(() => jest.useRealTimers())

  /** What the back end answers while it takes none but the new token. */
  const onlyNew = (init: RequestInit) =>
    (init.headers as Record<string, string>).Authorization === 'new' ? { ok: true } : refusal(401, {})()

  test('is repeated with a new token, which all that are refused at once share', async () => {
    // By this phone's clock the token still holds.
    logIn(now() + 7200)
    const requests = answerWith({
      [REFRESH]: async () => {
        await new Promise(resolve => setTimeout(resolve, 20))
        return renewed
      },
      'GET /a': onlyNew,
      'GET /late': async (init: RequestInit) => {
        await new Promise(resolve => setTimeout(resolve, 40))
        return onlyNew(init)
      },
    })
    const calls = ['/a', '/a', '/late'].map(path => get(SITE, path, 'old'))
    expect(await Promise.all(calls)).toEqual([{ ok: true }, { ok: true }, { ok: true }])
    expect(tokensOf(requests, '/refresh_token')).toHaveLength(1)
    expect(tokensOf(requests, '/a')).toEqual(['old', 'old', 'new', 'new'])
    // Whoever still holds the old token sends the new one.
    await get(SITE, '/a', 'old')
    expect(tokensOf(requests, '/a')).toHaveLength(5)
  })

  test.each([
    ['the renewal is refused', refusal(400, {}), 401],
    ['the new token is refused too', renewed, 401],
    ['the connection is lost', new TypeError('Failed to fetch'), undefined],
    ['the back end is down', refusal(503, {}), undefined],
    ['there are too many calls', refusal(429, {}), undefined],
    ['the answer holds no token', {}, undefined],
  ])('fails with a status only if the session has ended: %s', async (_name, answer, status) => {
    const store = logIn(now() + 60)
    answerWith({ [REFRESH]: answer, 'GET /a': refusal(401, {}) })
    await expect(get(SITE, '/a', 'old')).rejects.toHaveProperty('status', status)
    expect(store.getState().auth.isRefreshingToken).toBe(false)
  })

  test.each([
    ['ends the session if its renewal was refused after the call before had given up', false, 401, 1],
    [
      'asks for a renewal if that was the session before, even with the same refresh token',
      true,
      undefined,
      2,
    ],
  ])('%s', async (_name, isNextLogin, expectedStatus, renewals) => {
    jest.useFakeTimers()
    const store = logIn(now() + 3600)
    const refuseLate = () => wait(15_000).then(refusal(401, {}))
    const requests = answerWith({ [REFRESH]: refuseLate, 'GET /a': refusal(401, {}) })
    const statusOfCall = async (token: string) => {
      const call = get(SITE, '/a', token).catch(({ status }) => status)
      await jest.advanceTimersByTimeAsync(11_000)
      return call
    }
    expect(await statusOfCall('old')).toBeUndefined()
    if (isNextLogin) {
      store.dispatch(logoutRequest())
      store.dispatch(authSuccess('next', now() + 3600, 'refresh-1'))
    }
    await jest.advanceTimersByTimeAsync(10_000)
    expect(await statusOfCall(isNextLogin ? 'next' : 'old')).toBe(expectedStatus)
    expect(tokensOf(requests, '/refresh_token')).toHaveLength(renewals)
    // The next test may use the same refresh token.
    await jest.advanceTimersByTimeAsync(10_000)
  })

  test.each([
    ['has logged in meanwhile', false],
    ['has got a new token by then', true],
  ])('does not touch somebody else who %s', async (_name, isRenewed) => {
    const store = logIn(now() + 60)
    const requests = answerWith({
      [REFRESH]: renewed,
      'GET /a': async () => {
        store.dispatch(authSuccess('of somebody else', now() + 60, 'refresh'))
        if (isRenewed) await handleTokenExpiration(true)
        return refusal(401, {})()
      },
    })
    await expect(get(SITE, '/a', 'old')).rejects.toHaveProperty('status', undefined)
    expect(tokensOf(requests, '/a')).toEqual(['old'])
  })
})
