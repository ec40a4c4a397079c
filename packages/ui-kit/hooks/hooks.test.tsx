/*
 * Drives the kit's small hooks one at a time through `renderHook` and checks what they do over
 * time and across renders. Most callbacks come from `call(name)`, which writes its name into the
 * shared `calls` list, so a test reads from it which render's callback ran and in what order.
 * Timer tests install fake timers before they render and then move the clock by hand. The tests of
 * `useCallOnce` and `useLoad` wait for promises instead.
 */
import { act, renderHook } from '@testing-library/react-native'
import { storage } from '@zelto/platform/storage'
import { setTimeZone } from '@zelto/utils/testing/setTimeZone'
import { type ReactNode } from 'react'
import { IntlProvider } from 'react-intl'
import { Alert } from 'react-native'
import { kitMessage } from '../intl/kitMessage'
import { useAbortController } from './useAbortController'
import { useAlert } from './useAlert'
import { useCallOnce } from './useCallOnce'
import { useDebouncedCallback } from './useDebouncedCallback'
import { useInterval } from './useInterval'
import { useLoad } from './useLoad'
import { useTimeout } from './useTimeout'
import { useToday } from './useToday'
import { useZIndexForSelects } from './useZIndexForSelects'

// Fake timers would otherwise stay on for the later tests, which wait for storage and promises.
afterEach(() => jest.useRealTimers())

const calls: string[] = []
// Empties the list in place, because the functions made by `call` keep pushing to this same array.
beforeEach(() => calls.splice(0))
const call = (name: string) => () => calls.push(name)

test('useAlert turns messages into texts and leaves everything else as it is', () => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <IntlProvider locale="en">{children}</IntlProvider>
  )
  const { alert, prompt } = renderHook(useAlert, { wrapper }).result.current
  const [showAlert, showPrompt] = [
    jest.spyOn(Alert, 'alert'),
    jest.spyOn(Alert, 'prompt').mockImplementation(),
  ]
  // The provider has no translations, so the default text given here is what the dialogs must
  // show.
  const title = kitMessage('yo0WlW', 'Delete?')
  const onPress = jest.fn()
  alert(title, 'For good', [{ text: 'Yes', style: 'cancel', onPress }], { cancelable: true })
  // A missing message must arrive as undefined, not as an empty string.
  alert(title)
  expect(showAlert.mock.calls).toEqual([
    ['Delete?', 'For good', [{ text: 'Yes', style: 'cancel', onPress }], { cancelable: true }],
    ['Delete?', undefined, undefined, undefined],
  ])
  // On iOS React Native's `Alert.alert` itself goes through `Alert.prompt`, so calls left by the
  // two alerts are dropped before the prompts are compared.
  showPrompt.mockClear()
  prompt(title, undefined, onPress, 'plain-text', 'Ana')
  prompt(title, undefined, [{ text: title, onPress }])
  expect(showPrompt.mock.calls).toEqual([
    ['Delete?', undefined, onPress, 'plain-text', 'Ana'],
    ['Delete?', undefined, [{ text: 'Delete?', onPress }]],
  ])
})

// Midnight in Kathmandu is 18:15 UTC, so waking only at whole UTC hours would miss it.
test.each([
  // The clocks go forward in the night after it.
  ['America/Los_Angeles', '2026-03-07T23:50-08:00'],
  ['Asia/Kathmandu', '2026-03-07T23:50+05:45'],
])('in %s, today ends at midnight', (zone, now) => {
  setTimeZone(zone)
  jest.useFakeTimers({ now: new Date(now) })
  const { result } = renderHook(useToday)
  const dayAfter = (minutes: number) => {
    act(() => jest.advanceTimersByTime(minutes * 60_000))
    return new Date(result.current).getDate()
  }
  // From 23:50 the steps lead to 23:59, then 00:00. The next 1379 minutes end at 22:59 in
  // Kathmandu, but at 23:59 in Los Angeles, where the 8th has only 23 hours. Another 61 minutes
  // reach the 9th in both.
  expect([dayAfter(9), dayAfter(1), dayAfter(23 * 60 - 1), dayAfter(61)]).toEqual([7, 8, 8, 9])
})

describe('timers', () => {
  interface Props {
    name: string
    delay: number | null
  }
  const start = (useTimer: typeof useTimeout) => {
    jest.useFakeTimers()
    // `call(name)` is a new function on each render, so a timer that depended on its callback
    // would start anew each time.
    return renderHook(({ name, delay }: Props) => useTimer(call(name), delay), {
      initialProps: { name: 'first', delay: 1000 },
    })
  }
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

  test('useTimeout starts again only when its delay changes', () => {
    const { rerender } = start(useTimeout)
    rerender({ name: 'second', delay: 1000 })
    wait(1000)
    expect(calls).toEqual(['first'])
    rerender({ name: 'third', delay: 500 })
    wait(400)
    // 400 of the 500 ms have passed, so "third" never runs. The new delay counts from here:
    // nothing after 1900 ms, "fourth" after 2000.
    rerender({ name: 'fourth', delay: 2000 })
    wait(1900)
    expect(calls).toEqual(['first'])
    wait(100)
    expect(calls).toEqual(['first', 'fourth'])
  })

  test('useInterval calls the latest callback until it gets null or goes away', () => {
    const { rerender, unmount } = start(useInterval)
    wait(1000)
    rerender({ name: 'second', delay: 1000 })
    wait(2000)
    rerender({ name: 'third', delay: null })
    wait(5000)
    expect(calls).toEqual(['first', 'second', 'second'])
    rerender({ name: 'fourth', delay: 1000 })
    unmount()
    wait(5000)
    expect(calls).toHaveLength(3)
  })

  test('a burst stays one burst when the component renders in between', () => {
    jest.useFakeTimers()
    const { result, rerender } = renderHook(
      (name: string) => useDebouncedCallback(call(name), 1000, { leading: true, trailing: false }),
      { initialProps: 'first' },
    )
    result.current()
    rerender('second')
    // Falls into the burst that "first" opened and is swallowed. If rendering made a new debounced
    // function, "second" would be called here too and appear twice.
    result.current()
    wait(1000)
    result.current()
    expect(calls).toEqual(['first', 'second'])
  })
})

test('useCallOnce remembers its call on the device', async () => {
  // Only a stored "true" counts as called, so the first `callOnce` still runs `callback`.
  await storage.setItem('seen', 'false')
  const once = () => renderHook(() => useCallOnce('seen', call('first'), call('later'))).result.current
  await once().callOnce()
  await once().callOnce()
  await once().reset()
  await once().callOnce()
  expect(calls).toEqual(['first', 'later', 'first'])
})

test('useAbortController aborts when the component goes away', () => {
  const { result, unmount } = renderHook(useAbortController)
  const signal = result.current()
  expect(signal.aborted).toBe(false)
  unmount()
  // A request that starts after the component has gone gets a signal that is already aborted.
  expect([signal.aborted, result.current().aborted]).toEqual([true, true])
})

test('useZIndexForSelects lifts the open select', () => {
  const { result } = renderHook(useZIndexForSelects)
  const open = (key: string, isOpen: boolean) => act(() => result.current.onOpenChange(key)(isOpen))
  const order = () => ['a', 'b'].map(result.current.getZIndex)
  open('a', true)
  expect(order()).toEqual([1, 0])
  open('b', true)
  expect(order()).toEqual([0, 1])
  // Closing the newest select doesn't lift "a" again, although "a" was never closed.
  open('b', false)
  expect(order()).toEqual([0, 0])
})

test('useLoad shows the newest load, keeps what is loaded when a later one fails, and drops it for a new subject', async () => {
  const ends: ((result: string | false) => void)[] = []
  // `ends` collects one resolver per load in the order they start, so `ends[2]` ends the third
  // load. A result of false means failure.
  const load = () => new Promise<string | false>(resolve => ends.push(resolve))
  const { result, rerender } = renderHook(({ id }: { id: number }) => useLoad(load, id), {
    initialProps: { id: 1 },
  })
  const end = (index: number, given: string | false) => act(async () => ends[index]!(given))
  const state = () => {
    const { data, isLoading, hasFailed } = result.current
    return [data, isLoading ? 'loading' : hasFailed ? 'failed' : 'loaded']
  }
  expect(state()).toEqual([undefined, 'loading'])
  await end(0, false)
  expect(state()).toEqual([undefined, 'failed'])
  act(() => result.current.tryAgain())
  act(() => result.current.tryAgain())
  await end(2, 'new')
  // Load 1 ends after the newer load 2, and its result must be ignored.
  await end(1, 'old')
  expect(state()).toEqual(['new', 'loaded'])
  act(() => result.current.tryAgain())
  await end(3, false)
  expect(state()).toEqual(['new', 'failed'])
  rerender({ id: 2 })
  expect(state()).toEqual([undefined, 'loading'])
  await end(4, false)
  expect(state()).toEqual([undefined, 'failed'])
  rerender({ id: 3 })
  // Subject 2 failed before, but returning to it starts afresh instead of showing that failure.
  rerender({ id: 2 })
  expect(state()).toEqual([undefined, 'loading'])
})
