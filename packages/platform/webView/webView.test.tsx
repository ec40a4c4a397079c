/*
 * Drives `WebView` as a phone would, without a native view. The mock of `react-native-webview`
 * keeps its latest properties in `mockView`, and the tests call the listeners found there in the
 * order of iOS or Android. The results are read from `mockLoads`, `leave`, `onLoadEnd` and the
 * texts on screen. A load stays pending until `ends` or, on Android, its start event, so the order
 * of calls decides whether the next address counts as a redirect. The tests share these mocks,
 * which are emptied before each one.
 */
import { act, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Text } from 'react-native'
import type { WebViewProps as NativeProps } from 'react-native-webview'
import { WebView, type WebViewHandle, type WebViewProps } from '.'
import { controlAppState } from '../appState/testing'
import * as name from '../name'

/**
 * Jest moves `jest.mock` above these declarations, and refuses outer variables like these in its
 * factory unless their names start with `mock`.
 */
const mockInject = jest.fn()
const mockLoads: NativeProps['source'][] = []
let mockView: NativeProps
jest.mock('react-native-webview', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual('react')
  return {
    // As the library does, it loads each new source.
    WebView: ({ ref, ...props }: NativeProps & { ref: unknown }) => {
      mockView = props
      useImperativeHandle(ref, () => ({ injectJavaScript: mockInject, goBack: () => {} }))
      // The effect compares by identity: the same source object after a rerender adds nothing, but
      // an equal copy would count as another load.
      useEffect(() => void mockLoads.push(props.source), [props.source])
      return null
    },
  }
})

const SITE = 'https://my.example.com'
const PAGE = `${SITE}/community/`
const view = createRef<WebViewHandle>()
const withToken = (token: string, props?: Partial<WebViewProps>) => (
  <WebView
    ref={view}
    name="Community"
    source={{ uri: PAGE, headers: { Authorization: token } }}
    siteScript={{ site: SITE, script: `keep('${token}')` }}
    loading={<Text>Loading</Text>}
    error={<Text>Failed</Text>}
    {...props}
  />
)
/**
 * Without a `navigationType` the request counts as "other", so it is a redirect while a load is
 * pending.
 */
const asks = (url: string, request = {}) =>
  mockView.onShouldStartLoadWithRequest!({ url, ...request } as never)

beforeEach(() => {
  jest.useFakeTimers()
  mockLoads.length = 0
  // `leave` and `onLoadEnd` are declared further down. That works because this callback runs only
  // once the whole module has been evaluated.
  for (const mock of [mockInject, leave, onLoadEnd]) mock.mockClear()
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('a new token goes into the page on show, and into the headers of its next load', () => {
  const { rerender } = render(withToken('OLD'))
  rerender(withToken('NEW'))
  // The address is still the same, so `usePageLoad` holds on to the old source and the native view
  // gets nothing new to load.
  expect(mockLoads).toHaveLength(1)
  expect(mockInject).toHaveBeenLastCalledWith(expect.stringContaining("keep('NEW')"))
  act(() => view.current!.reload())
  expect(mockLoads.at(-1)).toEqual({ uri: PAGE, headers: { Authorization: 'NEW' } })
})

test('the script of a site runs only there', () => {
  render(withToken('SECRET'))
  const runAt = (origin: string) => {
    // The script gets this `keep` and a made-up `location` as parameters, so the origin decides
    // whether `keep` is called.
    const keep = jest.fn()
    // oxlint-disable-next-line no-new-func
    new Function('location', 'keep', mockView.injectedJavaScriptBeforeContentLoaded!)({ origin }, keep)
    return keep.mock.calls
  }
  expect([runAt(SITE), runAt('https://other.example')]).toEqual([[['SECRET']], []])
})

test('a script may use names that the page has, too', () => {
  // `new Function` only compiles the joined text. Two `const nav` in one scope would be a syntax
  // error at that point, so the script needs a scope of its own.
  render(withToken('', { script: 'const nav = 1' }))
  // oxlint-disable-next-line no-new-func
  expect(() => new Function(`const nav = 0; ${mockView.injectedJavaScript}`)).not.toThrow()
})

const leave = jest.fn()
const onLoadEnd = jest.fn()
/** A page that keeps only addresses below its own. */
const show = () =>
  render(
    withToken('', {
      onLoadEnd,
      replaceLoad: (address, isRedirect) =>
        address.startsWith(PAGE) ? undefined : () => leave(address, isRedirect),
    }),
  )
/**
 * `handleNavigation` opens a refused address in a `setTimeout`, so `leave` is called only when the
 * timers run.
 */
const settle = () => act(() => void jest.runAllTimers())
const ends = (event = {}) => act(() => mockView.onLoadEnd!({ nativeEvent: event } as never))

test('what may not load is refused at once, and dealt with afterwards', () => {
  show()
  expect([asks(PAGE), asks(`${PAGE}#/`), asks('https://player.example/', { isTopFrame: false })]).toEqual([
    true,
    true,
    true,
  ])
  // Ends the pending load. Otherwise the next address would count as a redirect, and `leave` would
  // get true.
  ends()
  expect(asks('https://other.example/')).toBe(false)
  expect(leave).not.toHaveBeenCalled()
  act(() => mockView.onOpenWindow!({ nativeEvent: { targetUrl: `${SITE}/care-plan` } } as never))
  settle()
  expect(leave.mock.calls).toEqual([
    ['https://other.example/', false],
    [`${SITE}/care-plan`, false],
  ])
  expect(screen.queryByText('Failed')).toBeNull()
})

test('a first page that leads away leaves an error, until there is another address', () => {
  show()
  // A press while the page is loading takes nothing away from it.
  act(() => expect(asks('https://other.example/', { navigationType: 'click' })).toBe(false))
  expect(screen.queryByText('Failed')).toBeNull()
  // The refused press left the load pending, so this request without a press is a redirect: the
  // awaited page won't come, and `onLoadEnd` gets false.
  act(() => expect(asks('https://other.example/')).toBe(false))
  settle()
  expect(leave).toHaveBeenLastCalledWith('https://other.example/', true)
  expect(onLoadEnd).toHaveBeenLastCalledWith(false)
  screen.getByText('Failed')
  screen.rerender(withToken('', { source: { uri: `${PAGE}?r=1` } }))
  expect(screen.queryByText('Failed')).toBeNull()
})

test.each([
  ['a page', 200, {}, true],
  ['an answer of a server that is down', 503, {}, false],
  ['no answer', undefined, { code: -1009 }, false],
])('%s: %s', (_name, statusCode, event, hasLoaded) => {
  show()
  // The native view reports an HTTP error before the end of the load, and `onLoadEnd` then reads
  // the status that was kept. A 200 has no such event.
  if (statusCode && statusCode >= 400)
    act(() => mockView.onHttpError!({ nativeEvent: { statusCode } } as never))
  ends(event)
  expect(onLoadEnd).toHaveBeenLastCalledWith(hasLoaded)
  // The page before is no failure.
  act(() => view.current!.goBack())
  expect(screen.queryByText('Failed')).toBeNull()
})

test('a page that does not come gives way to the error, and still shows if it comes at last', () => {
  show()
  // The mocked view draws nothing, so the test renders the loading element itself. The error is
  // due after 30,000 ms: not at 29,999, but one later.
  render(mockView.renderLoading!())
  act(() => jest.advanceTimersByTime(29_999))
  expect([screen.queryByText('Loading') !== null, onLoadEnd.mock.calls]).toEqual([true, []])
  act(() => jest.advanceTimersByTime(1))
  expect([screen.queryByText('Failed') !== null, onLoadEnd.mock.calls]).toEqual([true, [[false]]])
  ends()
  expect(onLoadEnd).toHaveBeenLastCalledWith(true)
})

test.each(['onContentProcessDidTerminate', 'onRenderProcessGone'] as const)(
  'after hours in the background, when the system has ended the page, it is there again: %s',
  event => {
    const become = controlAppState()
    const endProcess = () => act(() => mockView[event]!({} as never))
    const { rerender } = render(withToken('OLD', { onLoadEnd }))
    ends()
    become('background')
    endProcess()
    // The reload is already waiting for the app to be on show. It reads the source only when it
    // runs, so it sends NEW and not OLD.
    rerender(withToken('NEW', { onLoadEnd }))
    expect(mockLoads).toHaveLength(1)
    act(() => become('active'))
    expect(mockLoads.slice(1)).toEqual([{ uri: PAGE, headers: { Authorization: 'NEW' } }])

    // One that never comes so far would go on like this for ever.
    endProcess()
    expect(mockLoads).toHaveLength(2)
    expect(onLoadEnd).toHaveBeenLastCalledWith(false)
    screen.getByText('Failed')
    act(() => view.current!.reload())
    expect(mockLoads).toHaveLength(3)
    expect(screen.queryByText('Failed')).toBeNull()
  },
)

test.each(['iOS', 'Android'])(
  'on %s a first page whose token had run out comes with the next one',
  system => {
    jest.spyOn(name, 'isAndroid').mockReturnValue(system === 'Android')
    const { rerender } = render(withToken('OLD'))
    const refuse = () => mockView.onHttpError!({ nativeEvent: { statusCode: 401 } } as never)
    const start = () => mockView.onLoadStart!({} as never)
    // On iOS the start comes with the request, before the refusal. On Android it comes with the
    // first content, after it.
    const comes = (isRefused: boolean) => {
      act(() => {
        if (system === 'iOS') start()
        if (isRefused) refuse()
        if (system === 'Android') start()
      })
      ends()
    }
    const sent = () => mockLoads.map(source => (source as WebViewProps['source']).headers!.Authorization)
    comes(true)
    // An empty token is not a new one, so the refused page isn't requested again until NEW
    // arrives.
    rerender(withToken(''))
    expect(sent()).toEqual(['OLD'])
    rerender(withToken('NEW'))
    comes(true)
    expect(sent()).toEqual(['OLD', 'NEW'])

    // The refusal has a form to log in, and what follows it is the person's.
    comes(false)
    rerender(withToken('NEWER'))
    comes(true)
    rerender(withToken('NEWEST'))
    expect(sent()).toEqual(['OLD', 'NEW'])

    // As for a notification, hours later.
    const post = { uri: `${PAGE}post/1`, headers: { Authorization: 'NEWEST' } }
    // Another address starts afresh: it loads with NEWEST and, once refused, may load one more
    // time with FRESH.
    rerender(withToken('', { source: post }))
    comes(true)
    rerender(withToken('', { source: { ...post, headers: { Authorization: 'FRESH' } } }))
    expect(sent().slice(2)).toEqual(['NEWEST', 'FRESH'])
  },
)

test('the page of Android about a failed load is none that anybody waits for', () => {
  jest.spyOn(name, 'isAndroid').mockReturnValue(true)
  const onLoadStart = jest.fn()
  render(withToken('', { onLoadStart }))
  const starts = () => act(() => mockView.onLoadStart!({} as never))
  // Android reports the end of the load first, and the start of the page last.
  ends()
  ends({ code: -2 })
  starts()
  expect(onLoadStart).not.toHaveBeenCalled()
  asks(`${PAGE}post/1`)
  starts()
  expect(onLoadStart).toHaveBeenCalledTimes(1)
})

test('on an iPhone, which never reports the end of a jump within the page, that jump is no load', () => {
  const onLoadStart = jest.fn()
  render(withToken('', { onLoadStart }))
  const go = (url: string, navigationType: string) => {
    expect(asks(url, { isTopFrame: true, navigationType })).toBe(true)
    act(() => mockView.onLoadStart!({} as never))
  }
  go(PAGE, 'other')
  ends()
  // No load is pending and only the part after "#" differs, so this is allowed without becoming a
  // request, and the start that follows isn't reported.
  go(`${PAGE}#rules`, 'click')
  expect(onLoadStart).toHaveBeenCalledTimes(1)
  // The address is the same as before, but a "reload" does request the page, so the count goes
  // from 1 to 2.
  go(`${PAGE}#rules`, 'reload')
  expect(onLoadStart).toHaveBeenCalledTimes(2)
})
