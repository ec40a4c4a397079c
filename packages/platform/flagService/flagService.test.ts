import type { FlagService } from '.'

// The flag service's library reads it by require().
jest.mock('@react-native-async-storage/async-storage', () => ({
  __esModule: true,
  default: jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
}))

const DEVICE = { key: 'device', anonymous: true, custom: { mobile_app_version: '1.0.0' } }
const PATIENT = { key: 'patient', anonymous: false, custom: {} }

const json =
  (body: unknown, status = 200) =>
  async () =>
    new Response(JSON.stringify(body), { status })
const neverAnswer = (_url: unknown, init?: RequestInit) =>
  new Promise<Response>((_resolve, reject) =>
    init?.signal?.addEventListener('abort', () => reject(new Error('Aborted'))),
  )

let flagService: FlagService
const fetch = jest.spyOn(globalThis, 'fetch')
const asked = () => fetch.mock.calls.map(([url]) => String(url)).filter(url => !url.includes('/mobile'))

/** Starts the app anew, with a back end. */
const startIn = (environment: string) => {
  jest.resetModules()
  require('../configuration').nativeConfiguration.URL_ENVIRONMENT = environment
  flagService = require('.').flagService
  return flagService.configure(
    {
      mobileKeys: { PRODUCTION: 'mob-key' },
      connectionTimeoutMs: 1000,
      waitSeconds: 5,
      localUrl: name => (name === 'LOCALHOST' ? 'http://localhost:3000' : undefined),
    },
    DEVICE,
  )
}

/** How a call ends within the time that it may take. */
const outcome = async (call: Promise<unknown>) => {
  const settled = call.then(
    () => 'done',
    () => 'rejected',
  )
  await jest.advanceTimersByTimeAsync(6000)
  return Promise.race([settled, 'open'])
}

// The flag service's library asks again every few minutes, for ever.
beforeEach(() => void jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  fetch.mockReset()
})

test('the local back end is asked once for each user', async () => {
  const bookmarks = { value: true, reason: { kind: 'RULE_MATCH' } }
  fetch.mockImplementation(json({ bookmarks }))
  await startIn('LOCALHOST')
  expect(await flagService.variationDetail('bookmarks', false, 'LOCALHOST')).toEqual(bookmarks)
  expect(await flagService.variationDetail('other', 7, 'LOCALHOST')).toEqual({
    value: 7,
    reason: { kind: 'FALLTHROUGH' },
  })
  expect(await flagService.allFlags()).toEqual({ bookmarks: true })
  expect(asked()).toEqual(['http://localhost:3000/flags'])

  fetch.mockImplementation(json({ bookmarks: { value: false } }))
  await flagService.identify(PATIENT)
  expect(await flagService.allFlags('LOCALHOST')).toEqual({ bookmarks: false })
  expect(asked()).toHaveLength(2)
})

test('the flag service is asked for the environments in use, and remembers whom it knew', async () => {
  fetch.mockImplementation(json({ bookmarks: { version: 1, value: true, reason: { kind: 'RULE_MATCH' } } }))
  expect(await outcome(startIn('PRODUCTION'))).toBe('done')
  expect(await flagService.variationDetail('bookmarks', false, 'PRODUCTION')).toMatchObject({
    value: true,
    reason: { kind: 'RULE_MATCH' },
  })
  expect(await flagService.variationDetail('other', 7, 'PRODUCTION')).toMatchObject({ value: 7 })
  expect(asked()).toHaveLength(1)
  expect(await flagService.variationDetail('bookmarks', false, 'STAGING')).toMatchObject({ value: false })
  expect(asked()).toHaveLength(1)

  expect(await outcome(flagService.identify(PATIENT))).toBe('done')
  fetch.mockImplementation(neverAnswer)
  expect(await outcome(flagService.identify(DEVICE))).toBe('done')
  expect(await flagService.allFlags()).toEqual({ bookmarks: true })
})

test.each([
  ['does not answer', neverAnswer],
  ['can not be reached', () => Promise.reject(new TypeError('Network request failed'))],
  ['refuses', json({}, 401)],
])('configuring and identifying fail when the service %s', async (_, answer) => {
  for (const environment of ['LOCALHOST', 'PRODUCTION']) {
    fetch.mockImplementation(answer)
    expect(await outcome(startIn(environment))).toBe('rejected')
    fetch.mockImplementation(json({}))
    expect(await outcome(startIn(environment))).toBe('done')
    fetch.mockImplementation(answer)
    expect(await outcome(flagService.identify(PATIENT))).toBe('rejected')
  }
})
