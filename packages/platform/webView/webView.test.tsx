import { act, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Text } from 'react-native'
import type { WebViewProps as NativeProps } from 'react-native-webview'
import { WebView, type WebViewHandle, type WebViewProps } from '.'

const mockInject = jest.fn()
const mockLoads: NativeProps['source'][] = []
let mockView: NativeProps
jest.mock('react-native-webview', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual('react')
  return {
    // As the library does, it loads each new source.
    WebView: ({ ref, ...props }: NativeProps & { ref: unknown }) => {
      mockView = props
      useImperativeHandle(ref, () => ({ injectJavaScript: mockInject }))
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
const asks = (url: string, isTopFrame?: boolean) =>
  mockView.onShouldStartLoadWithRequest!({ url, isTopFrame } as never)

beforeEach(() => {
  jest.useFakeTimers()
  mockLoads.length = 0
  mockInject.mockClear()
})
afterEach(() => void jest.useRealTimers())

test('a new token goes into the page on show, and into the headers of its next load', () => {
  const { rerender } = render(withToken('OLD'))
  rerender(withToken('NEW'))
  expect(mockLoads).toHaveLength(1)
  expect(mockInject).toHaveBeenLastCalledWith(expect.stringContaining("keep('NEW')"))
  act(() => view.current!.reload())
  expect(mockLoads.at(-1)).toEqual({ uri: PAGE, headers: { Authorization: 'NEW' } })
})

test('the script of a site runs only there', () => {
  render(withToken('SECRET'))
  const runAt = (origin: string) => {
    const keep = jest.fn()
    // oxlint-disable-next-line no-new-func
    new Function('location', 'keep', mockView.injectedJavaScriptBeforeContentLoaded!)({ origin }, keep)
    return keep.mock.calls
  }
  expect([runAt(SITE), runAt('https://other.example')]).toEqual([[['SECRET']], []])
})

test('what may not load is refused at once, and dealt with afterwards', () => {
  const leave = jest.fn()
  render(
    withToken('', { replaceLoad: address => (address.startsWith(PAGE) ? undefined : () => leave(address)) }),
  )
  // The first page has led elsewhere.
  act(() => expect(asks('https://other.example/')).toBe(false))
  expect(leave).not.toHaveBeenCalled()
  act(() => void jest.runAllTimers())
  expect(leave.mock.calls).toEqual([['https://other.example/']])
  screen.getByText('Failed')

  expect([asks(`${PAGE}#/`, true), asks('https://player.example/', false)]).toEqual([true, true])
  act(() => mockView.onOpenWindow!({ nativeEvent: { targetUrl: `${SITE}/care-plan` } } as never))
  act(() => void jest.runAllTimers())
  expect(leave).toHaveBeenLastCalledWith(`${SITE}/care-plan`)
})
