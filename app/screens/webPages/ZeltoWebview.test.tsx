import { act } from '@testing-library/react-native'
import type { WebViewProps } from '@zelto/platform/webView'
import { NavigationRouter } from '../../navigation/router'
import { refreshSuccess } from '../../store/creators/auth'
import { renderScreen } from '../../testing/renderScreen'
import { ZeltoWebview } from './ZeltoWebview'

let mockView: WebViewProps
jest.mock('@zelto/platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockView = props
    return null
  },
}))

const mockDismiss = jest.fn()
jest.mock('@zelto/platform/navigation', () => ({
  ...jest.requireActual('@zelto/platform/navigation'),
  dismissModal: (id: string) => mockDismiss(id),
}))

const SITE = 'http://localhost:3000'
const pageOf = (path: string) => `${SITE}${path}?usingMobileApp=true`
/** Follows a link of the page. Gives whether it loads in place. */
const follow = (address: string) => {
  const replacement = mockView.replaceLoad!(address, false)
  act(() => replacement?.())
  return !replacement
}

test('a link to another page of the website is requested anew, with the token', () => {
  const { store } = renderScreen(<ZeltoWebview url="/food-guide" name="Food Guide" />)
  act(() => void store.dispatch(refreshSuccess('SECRET', 9e9, 'next')))
  expect(mockView.source.uri).toBe(pageOf('/food-guide'))
  expect(follow(`${pageOf('/food-guide')}#fish`)).toBe(true)

  jest.spyOn(NavigationRouter, 'shouldPerformAppNavigation').mockReturnValue(false)
  expect(follow(`${SITE}/terms`)).toBe(false)
  expect(mockView.source).toEqual({
    uri: pageOf('/terms'),
    headers: expect.objectContaining({ Authorization: 'SECRET' }),
  })
  expect(mockView.siteScript!.script).toBe('')

  const navigate = jest.spyOn(NavigationRouter, 'navigateTo').mockImplementation(() => {})
  expect(follow('https://other.example/')).toBe(false)
  expect(navigate).toHaveBeenCalledWith({ id: 'https://other.example/' })
  expect(mockView.source.uri).toBe(pageOf('/terms'))
})

test('pulled far down, the page closes; what else it says goes to the host, whose errors stay there', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {})
  const hear = jest.fn(() => {
    throw new Error('Unexpected')
  })
  renderScreen(<ZeltoWebview url="/food-guide" name="Food Guide" onMessage={hear} />)
  mockView.onMessage!('hello')
  mockView.onMessage!('negative scroll')
  expect(hear.mock.calls).toEqual([['hello']])
  expect(warn).toHaveBeenCalledWith('Webview Error: Error: Unexpected')
  expect(mockDismiss.mock.calls).toEqual([['/zelto_webview']])
})
