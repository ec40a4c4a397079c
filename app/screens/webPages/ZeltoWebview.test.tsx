/*
 * Checks where the links and messages of a `ZeltoWebview` lead, without a real web view. The
 * mocked `WebView` keeps its latest props in `mockView`, and the tests call `replaceLoad` and
 * `onMessage` on them as the page would. What comes of it shows in the next `source`, in the spied
 * router or in `mockDismiss`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import type { WebViewProps } from '@zelto/platform/webView'
import { useState } from 'react'
import { Text } from 'react-native'
import { NavigationRouter } from '../../navigation/router'
import { useNavigationOverlay } from '../../navigation/screenTracking'
import { refreshSuccess } from '../../store/creators/auth'
import { renderScreen } from '../../testing/renderScreen'
import { ZeltoWebview } from './ZeltoWebview'

let mockView: WebViewProps
// Jest lifts this call above the imports, and its factory may use outer variables only if their
// names begin with "mock".
jest.mock('@zelto/platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockView = props
    return null
  },
}))

const mockDismiss = jest.fn()
let mockIsModal = false
jest.mock('@zelto/platform/navigation', () => ({
  ...jest.requireActual('@zelto/platform/navigation'),
  dismissModal: (id: string) => mockDismiss(id),
  useIsModal: () => mockIsModal,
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
  // `normalizeAddress` drops "#fish" from the link, which makes it equal to the current page.
  expect(follow(`${pageOf('/food-guide')}#fish`)).toBe(true)

  // If the router claimed "/terms", `decideLoad` would answer "router" instead of "new page".
  jest.spyOn(NavigationRouter, 'shouldPerformAppNavigation').mockReturnValue(false)
  expect(follow(`${SITE}/terms`)).toBe(false)
  expect(mockView.source).toEqual({
    uri: pageOf('/terms'),
    headers: expect.objectContaining({ Authorization: 'SECRET' }),
  })
  expect(mockView.siteScript!.script).toBe('')

  const navigate = jest.spyOn(NavigationRouter, 'navigateTo').mockImplementation(() => {})
  // The router gets other websites although `shouldPerformAppNavigation` still gives false,
  // because `decideLoad` doesn't ask it about them.
  expect(follow('https://other.example/')).toBe(false)
  expect(navigate).toHaveBeenCalledWith({ id: 'https://other.example/' }, { isFromOutside: true })
  expect(mockView.source.uri).toBe(pageOf('/terms'))
})

const Window = () => {
  useNavigationOverlay('/window')
  return null
}
/**
 * One press on "Close" removes the window and sets the next `url` in the same render. With another
 * `url`, the page that was waiting is unmounted.
 */
const CoveredPage = ({ nextUrl }: { nextUrl: string }) => {
  const [isCovered, setCovered] = useState(true)
  return (
    <>
      <ZeltoWebview url={isCovered ? '/food-guide' : nextUrl} name="Food Guide" />
      {isCovered && <Window />}
      <Text onPress={() => setCovered(false)}>Close</Text>
    </>
  )
}

// After the name, each row holds whether the page is in a modal, the paths opened while the window
// is there, and those opened in total once it has closed. In the first row "/care-plan" replaces
// "/history" while both wait.
test.each([
  ['a tab waits for the window above it, and leads only to its last address', false, [], ['/care-plan']],
  ['a tab leads nowhere once another page has taken its place', false, [], [], '/terms'],
  ['a modal leads on at once', true, ['/history', '/care-plan'], ['/history', '/care-plan']],
])('a page in %s', (_name, isModal, atOnce, afterwards, nextPage = '/food-guide') => {
  jest.useFakeTimers()
  mockIsModal = isModal
  jest.spyOn(NavigationRouter, 'shouldPerformAppNavigation').mockReturnValue(true)
  // Spying again on a spied method gives the same spy, so calls from an earlier row have to be
  // cleared.
  const navigate = jest
    .spyOn(NavigationRouter, 'navigateTo')
    .mockReset()
    .mockImplementation(() => {})
  const led = () => navigate.mock.calls.map(([{ id }]) => id.replace(SITE, ''))
  renderScreen(<CoveredPage nextUrl={nextPage} />)
  for (const path of ['/history', '/care-plan']) follow(SITE + path)
  expect(led()).toEqual(atOnce)
  fireEvent.press(screen.getByText('Close'))
  act(() => jest.runAllTimers())
  expect(led()).toEqual(afterwards)
  jest.useRealTimers()
})

test('pulled far down, the page closes; what else it says goes to the host, whose errors stay there', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {})
  const hear = jest.fn(() => {
    throw new Error('Unexpected')
  })
  renderScreen(<ZeltoWebview url="/food-guide" name="Food Guide" onMessage={hear} />)
  // `hear` throws on this message. `LinkedPages` catches that and logs it, so the call returns
  // normally.
  mockView.onMessage!('hello')
  mockView.onMessage!('negative scroll')
  expect(hear.mock.calls).toEqual([['hello']])
  expect(warn).toHaveBeenCalledWith('Webview Error: Error: Unexpected')
  expect(mockDismiss.mock.calls).toEqual([['/zelto_webview']])
})
