/*
 * Drives `BrazeView` and `marketing` with fake timers and records each call that reaches the
 * mocked SDK. The tests share the module's state, the configuration and `mockCalls`, so their
 * order matters: the keys are added step by step, and once the last test has initialized the SDK,
 * it stays so.
 */
import { render } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { BrazeView, marketing } from '.'
import { nativeConfiguration } from '../configuration'
import * as name from '../name'

jest.useFakeTimers()

const mockCalls: unknown[][] = []
// The factory runs when the SDK is first imported, so "load" shows when that happens.
jest.mock('@braze/react-native-sdk', () => {
  const record =
    (name: string) =>
    (...given: unknown[]) =>
      void mockCalls.push([name, ...given])
  mockCalls.push(['load'])
  return {
    initialize: record('initialize'),
    changeUser: record('changeUser'),
    logCustomEvent: record('logCustomEvent'),
  }
})

/** Shows Today for so many milliseconds, by default without a window above it. */
const showToday = async (duration: number, whenNoWindowIsOpen = (start: () => void) => start()) => {
  const today = render(<BrazeView delayTimer={2000} whenNoWindowIsOpen={whenNoWindowIsOpen} />)
  await jest.advanceTimersByTimeAsync(duration)
  today.unmount()
}

test('without keys nothing is sent', async () => {
  await marketing.changeUser('ana')
  await marketing.logCustomEvent('reading logged')
  await showToday(60_000)
  expect(mockCalls).toEqual([])
})

test('on Android 7.0 the SDK is never loaded', async () => {
  jest.spyOn(name, 'isIOS').mockReturnValue(false)
  jest.spyOn(name, 'isAndroid').mockReturnValue(true)
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(24)
  Object.assign(nativeConfiguration, { BRAZE_API_KEY_ANDROID: 'key', BRAZE_ENDPOINT: 'sdk.example' })
  await marketing.changeUser('ana')
  await showToday(60_000)
  expect(mockCalls).toEqual([])
  // Ends the pretence of Android, so that the next test uses the key for iOS.
  jest.restoreAllMocks()
})

test('the SDK starts once Today has shown for a while and nothing covers it, and gets only what belongs to the person there', async () => {
  Object.assign(nativeConfiguration, { BRAZE_API_KEY_IOS: 'key', BRAZE_ENDPOINT: 'sdk.example' })
  await marketing.changeUser('ana')
  await marketing.logCustomEvent('ana logged a reading')
  // One millisecond short of the delay: unmounting clears the timer, and Ana's event stays queued.
  await showToday(1999)

  // A form for a reading, and a second after it has closed, guidance.
  let isWindowOpen = true
  let start = () => {}
  const closeWindow = () => {
    isWindowOpen = false
    start()
  }
  setTimeout(closeWindow, 10_000)
  setTimeout(() => (isWindowOpen = true), 11_000)
  // At 2000 ms the form is open, so the callback is kept. Its closing at 10,000 begins a new
  // delay, which ends at 12,000, when guidance is already open.
  await showToday(60_000, callback => (isWindowOpen ? (start = callback) : callback()))
  // Today is unmounted by now, so this late callback must start nothing.
  closeWindow()

  // The logout, and the next person.
  await marketing.changeUser('phone')
  await jest.advanceTimersByTimeAsync(60_000)
  expect(mockCalls).toEqual([])

  await marketing.changeUser('ben')
  await marketing.logCustomEvent('ben ordered', { id: null, lancets: true })
  await showToday(2000)
  // Ana's event was dropped when the user changed. `splice` also empties the record for the last
  // check.
  expect(mockCalls.splice(0)).toEqual([
    ['load'],
    ['initialize', 'key', 'sdk.example'],
    ['changeUser', 'ben'],
    ['logCustomEvent', 'ben ordered', { lancets: true }],
  ])

  // The SDK is running now, so calls reach it directly, and showing Today again doesn't initialize
  // it twice.
  await marketing.changeUser('phone')
  await showToday(2000)
  await marketing.logCustomEvent('seen')
  expect(mockCalls).toEqual([
    ['changeUser', 'phone'],
    ['logCustomEvent', 'seen', {}],
  ])
})
