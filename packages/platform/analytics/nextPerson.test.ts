import { AppState, NativeModules } from 'react-native'
import { forgetAnalyticsUser, identifyAnalyticsUser, logEvent, startAnalytics } from '.'

// The library loads this module with require().
jest.mock('@react-native-async-storage/async-storage', () => ({
  __esModule: true,
  default: jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
}))

test('nothing joins the events of two people who use the same phone', async () => {
  // The library's timers never end.
  jest.useFakeTimers()
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  NativeModules.AmplitudeReactNative = {
    getApplicationContext: async () => ({ idfv: 'phone', appSetId: 'phone', carrier: 'phone' }),
    getLegacyEvents: async () => [],
    getLegacySessionData: async () => ({}),
  }
  const changeAppState = jest.spyOn(AppState, 'addEventListener')
  const events: Record<string, unknown>[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, init) => {
    events.push(...JSON.parse(String(init?.body)).events)
    return new Response('{"code":200}')
  })
  const log = async (name: string) => {
    logEvent(name)
    await jest.advanceTimersByTimeAsync(5000)
    return events.at(-1)!
  }

  startAnalytics({ apiKey: 'key', appVersion: '1.0.0' })
  identifyAnalyticsUser('ana', {})
  const first = await log('Logged out')
  forgetAnalyticsUser()
  const next = await log('Viewed LoginScreen')
  expect([first.user_id, next.user_id]).toEqual(['ana', undefined])
  for (const key of ['device_id', 'session_id']) expect([key, next[key]]).not.toEqual([key, first[key]])
  expect(next.event_id).toBe(1)
  expect(JSON.stringify(events)).not.toContain('"phone"')

  // The new session ends as any other.
  const [, setAppState] = changeAppState.mock.lastCall!
  setAppState('background')
  jest.setSystemTime(Date.now() + 60 * 60_000)
  setAppState('active')
  expect((await log('Opened app')).session_id).not.toBe(next.session_id)
})
