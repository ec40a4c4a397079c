/*
 * Tests the flag service with only `fetch` and the storage replaced, so that the code of both
 * sources runs. `startIn` gives PRODUCTION a mobile key and thus LaunchDarkly's library; other
 * environments use the local back end, which has an address only for LOCALHOST. The tests start as
 * DEVICE, mostly switch users with `identify`, and then check flags, requests or failures. Timers
 * are fake, so `outcome` can pass the timeouts without waiting.
 */
import type { FlagService } from '.'

// The flag service's library loads this module with require().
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
/**
 * Settles only when the caller aborts, so a request without a signal stays pending.
 */
const neverAnswer = (_url: unknown, init?: RequestInit) =>
  new Promise<Response>((_resolve, reject) =>
    init?.signal?.addEventListener('abort', () => reject(new Error('Aborted'))),
  )

let flagService: FlagService
const fetch = jest.spyOn(globalThis, 'fetch')
/**
 * Requests with events have `/mobile` in their URL. They are left out, so that the counts cover
 * requests for flags only.
 */
const flagRequests = () =>
  fetch.mock.calls.map(([url]) => String(url)).filter(url => !url.includes('/mobile'))

/** Restarts the app, by loading its modules again, with the back end of this environment. */
const startIn = (environment: string) => {
  // The service keeps its settings, user and connections in its module, so a new start needs new
  // modules. The environment is set after the reset, because an earlier change would stay in the
  // old configuration module.
  jest.resetModules()
  require('../configuration').nativeConfiguration.URL_ENVIRONMENT = environment
  flagService = require('.').flagService
  return flagService.configure(
    {
      mobileKeys: { PRODUCTION: 'mob-key' },
      localTimeoutMs: 1000,
      launchDarklyTimeoutSeconds: 5,
      localUrl: name => (name === 'LOCALHOST' ? 'http://localhost:3000' : undefined),
    },
    DEVICE,
  )
}

/** Whether a call has resolved or rejected after its timeout, or is still pending. */
const outcome = async (call: Promise<unknown>) => {
  const settled = call.then(
    () => 'done',
    () => 'rejected',
  )
  // 6000 ms is more than both timeouts in `startIn`, 1000 ms and 5 seconds. The handlers of
  // `settled` are attached before the clock moves, so a rejection on the way is already handled.
  await jest.advanceTimersByTimeAsync(6000)
  // `settled` comes first, so it wins over 'pending' if the call has finished.
  return Promise.race([settled, 'pending'])
}

// The flag service's library polls every few minutes and never stops.
beforeEach(() => void jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  fetch.mockReset()
})

test('the flags of the local back end are requested once for each user', async () => {
  const bookmarks = { value: true, reason: { kind: 'RULE_MATCH' } }
  fetch.mockImplementation(json({ bookmarks }))
  await startIn('LOCALHOST')
  expect(await flagService.variationDetail('bookmarks', false, 'LOCALHOST')).toEqual(bookmarks)
  // The response has no flag `other`, so the fallback 7 comes back, without another request.
  expect(await flagService.variationDetail('other', 7, 'LOCALHOST')).toEqual({
    value: 7,
    reason: { kind: 'FALLTHROUGH' },
  })
  expect(await flagService.allFlags()).toEqual({ bookmarks: true })
  expect(flagRequests()).toEqual(['http://localhost:3000/flags?key=device'])

  fetch.mockImplementation(json({ bookmarks: { value: false } }))
  await flagService.identify(PATIENT)
  expect(await flagService.allFlags('LOCALHOST')).toEqual({ bookmarks: false })
  expect(flagRequests().slice(1)).toEqual(['http://localhost:3000/flags?key=patient'])
})

test('a late response for an earlier user changes no flags', async () => {
  fetch.mockImplementation(json({}))
  await startIn('LOCALHOST')
  let respondLate: (response: Response) => void = () => {}
  // `identify` calls `fetch` before it waits for anything, so this pending response goes to the
  // user `earlier`, and PATIENT gets the implementation set afterwards.
  fetch.mockReturnValueOnce(new Promise(resolve => (respondLate = resolve)))
  const first = flagService.identify({ ...DEVICE, key: 'earlier' })
  fetch.mockImplementation(json({ bookmarks: { value: 'patient' } }))
  await flagService.identify(PATIENT)
  respondLate(await json({ bookmarks: { value: 'earlier' } })())
  await first
  // When the late response arrived, the current key was already `patient`, so `localFlags` dropped
  // it.
  expect(await flagService.allFlags()).toEqual({ bookmarks: 'patient' })
})

test('only environments in use are requested, and the flags of earlier users are cached', async () => {
  fetch.mockImplementation(json({ bookmarks: { version: 1, value: true, reason: { kind: 'RULE_MATCH' } } }))
  expect(await outcome(startIn('PRODUCTION'))).toBe('done')
  expect(await flagService.variationDetail('bookmarks', false, 'PRODUCTION')).toMatchObject({
    value: true,
    reason: { kind: 'RULE_MATCH' },
  })
  expect(await flagService.variationDetail('other', 7, 'PRODUCTION')).toMatchObject({ value: 7 })
  expect(flagRequests()).toHaveLength(1)
  // STAGING has neither a mobile key nor a local address, so its source returns the fallback
  // without a request.
  expect(await flagService.variationDetail('bookmarks', false, 'STAGING')).toMatchObject({ value: false })
  expect(flagRequests()).toHaveLength(1)

  expect(await outcome(flagService.identify(PATIENT))).toBe('done')
  fetch.mockImplementation(neverAnswer)
  // The network no longer answers, so this can only succeed with the flags cached for DEVICE at
  // the start.
  expect(await outcome(flagService.identify(DEVICE))).toBe('done')
  expect(await flagService.allFlags()).toEqual({ bookmarks: true })
})

test('flags are chosen by the attributes of a person, which the events about them leave out', async () => {
  fetch.mockImplementation(json({}))
  await outcome(startIn('PRODUCTION'))
  await outcome(flagService.identify({ ...PATIENT, custom: { diagnosis: 'type 2' } }))
  await flagService.variationDetail('bookmarks', false, 'PRODUCTION')
  // The library collects events and sends them later, so the clock has to move before the last
  // call can be one with events.
  await jest.advanceTimersByTimeAsync(60_000)
  // The last part of the path, without the query, holds the user in base64.
  const person = flagRequests().at(-1)!.split('/').at(-1)!.split('?')[0]!
  expect(atob(person)).toContain('type 2')
  const events = String(fetch.mock.lastCall![1]?.body)
  expect(events).toContain('"key":"patient"')
  expect(events).not.toContain('type 2')
})

test.each([
  ['does not answer', neverAnswer],
  ['cannot be reached', () => Promise.reject(new TypeError('Network request failed'))],
  ['refuses the request', json({}, 401)],
])('configuring and identifying fail when the service %s', async (_, answer) => {
  for (const environment of ['LOCALHOST', 'PRODUCTION']) {
    fetch.mockImplementation(answer)
    expect(await outcome(startIn(environment))).toBe('rejected')
    fetch.mockImplementation(json({}))
    // This start succeeds, so that `identify` below fails on a working connection. PATIENT was
    // never loaded here, so no cached flags can hide the failure.
    expect(await outcome(startIn(environment))).toBe('done')
    fetch.mockImplementation(answer)
    expect(await outcome(flagService.identify(PATIENT))).toBe('rejected')
  }
})
