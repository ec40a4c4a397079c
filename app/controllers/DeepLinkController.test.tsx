/*
 * Follows links from outside the app through the screens that replace each other at a login. The
 * stub page mounts the real link controllers by screen id and prints its id and props, so the text
 * on the screen tells which page a link has led to. A stubbed `Linking` delivers the presses. One
 * store serves all tests and keeps its login between them, so each begins by logging in or out.
 */
import { act, render, screen } from '@testing-library/react-native'
import { registerComponents, type ScreenProps } from '@zelto/platform/navigation'
import { AppWindow } from '@zelto/platform/navigation/AppWindow'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { Linking, Text } from 'react-native'
import { Provider } from 'react-redux'
import { endSession, logout } from '../actions/session/logout'
import { switchToPerson } from '../actions/session/switchToPerson'
import {
  FULL_LOADING_USER_DATA_ROOT,
  FULL_LOGGED_OUT_ROOT,
  FULL_LOGGED_OUT_ROOT_DATA_LOADED,
} from '../navigation/layouts'
import { selectFullLoggedInRoot } from '../navigation/patientRoot'
import { type RootLayout } from '../navigation/rootLayout'
import { componentNames } from '../navigation/screenIds'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { backgroundApp, foregroundApp } from '../store/creators/appState'
import { authSuccess, logoutRequest } from '../store/creators/auth'
import { rootReducer } from '../store/rootReducer'
import { answerWith } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { DeepLinkController } from './DeepLinkController'
import { EarlyLinkController } from './EarlyLinkController'

const store = testStore()
const { user, ...rest } = rootReducer(undefined, { type: 'start' })
const reversal = { name: { value: 'reversal' as PlanDefinitionName } }
const LOGGED_IN = selectFullLoggedInRoot({ ...rest, user: { ...user, currentPlanDefinition: reversal } })!

/**
 * `forwardedUri` is left out of the printed props, so a page reads the same whether or not a link
 * was forwarded to it.
 */
const Page = ({ componentId, forwardedUri, ...props }: ScreenProps & { forwardedUri?: string }) => (
  <Provider store={store}>
    {componentId === '/prelogindata' && <EarlyLinkController />}
    {['/login', '/loading', '/today'].includes(componentId) && (
      <DeepLinkController componentId={componentId} forwardedUri={forwardedUri} />
    )}
    <Text>{`${componentId} ${JSON.stringify(props)}`}</Text>
  </Provider>
)

const show = (layout: RootLayout) => act(async () => void setRootWithPropsAndUpdateNavigationService(layout))
const showLogin = async () => {
  await act(async () => store.dispatch(logoutRequest()))
  await show(FULL_LOGGED_OUT_ROOT_DATA_LOADED)
}
const showToday = async () => {
  await act(async () => store.dispatch(authSuccess('token', 4_000_000_000, 'refresh')))
  await show(LOGGED_IN)
}
/**
 * Holds whoever listens at the moment, so that a test can send a link to all of them and count
 * them. Removal has to work, or a screen that is gone would still get links.
 */
const listeners = new Set<(event: { url: string }) => void>()
jest.spyOn(Linking, 'addEventListener').mockImplementation((_type, listener) => {
  listeners.add(listener)
  return { remove: () => void listeners.delete(listener) } as ReturnType<typeof Linking.addEventListener>
})
const open = (url: string) => act(async () => listeners.forEach(listener => listener({ url })))
const isShown = (text: string) => !!screen.queryByText(text)

const initialLink = jest.spyOn(Linking, 'getInitialURL')

beforeEach(() => {
  jest.useFakeTimers()
  // A test that sets no link of its own starts as if the app was opened without one.
  initialLink.mockResolvedValue(null)
  registerComponents(Object.fromEntries(Object.values(componentNames).map(name => [name, Page])))
  render(<AppWindow />)
})
afterEach(() => jest.useRealTimers())

test('the link that opened the app waits for the login, and is followed only once', async () => {
  initialLink.mockResolvedValue('https://my.zelto.example/care-plan')
  await showLogin()
  await show(FULL_LOADING_USER_DATA_ROOT)
  await showToday()
  expect(isShown('/care_plan {}')).toBe(true)

  // Later Android makes the window anew.
  act(() => jest.advanceTimersByTime(500))
  // Mounting the whole tree again runs the effects anew. The first link has been handled by then,
  // so the care plan stays a single page.
  screen.unmount()
  render(<AppWindow />)
  await act(async () => {})
  expect(screen.getAllByText('/care_plan {}')).toHaveLength(1)

  // A new root takes the care plan away. The return to the foreground then asks for the first link
  // again, which must not open a second time.
  await showToday()
  await act(async () => store.dispatch(backgroundApp()))
  await act(async () => store.dispatch(foregroundApp()))
  expect(isShown('/care_plan {}')).toBe(false)
})

const CARE_PLAN = 'https://my.zelto.example/care-plan'

test('a link that is pressed while the loading screen shows is followed once', async () => {
  await showLogin()
  await act(async () => store.dispatch(authSuccess('token', 4_000_000_000, 'refresh')))
  await show(FULL_LOADING_USER_DATA_ROOT)
  await open(CARE_PLAN)
  // The loading screen is too early for the page, so the link travels on as a prop to Today, which
  // this layout mounts.
  await show(LOGGED_IN)
  expect(screen.getAllByText('/care_plan {}')).toHaveLength(1)
})

test('between two screens no link is lost, and none is heard twice', async () => {
  await act(async () => store.dispatch(logoutRequest()))
  await show(FULL_LOGGED_OUT_ROOT)
  // Login isn't there yet, so the EarlyLinkController keeps this link for it as a prop.
  await open('https://my.zelto.example/user/reset/a-b')
  await show(FULL_LOGGED_OUT_ROOT_DATA_LOADED)
  expect(isShown('/reset {"token":"a-b"}')).toBe(true)
  await act(async () => store.dispatch(authSuccess('token', 4_000_000_000, 'refresh')))
  for (const [layout, link] of [
    [FULL_LOADING_USER_DATA_ROOT, 'https://my.zelto.example/skills'],
    [LOGGED_IN, CARE_PLAN],
  ] as const) {
    // Both steps share one act, so React has no chance to swap the listeners of the two screens
    // before the link arrives.
    await act(async () => {
      void setRootWithPropsAndUpdateNavigationService(layout)
      // The new screen isn't drawn yet.
      listeners.forEach(listener => listener({ url: link }))
    })
    // Besides the one that only notes each link.
    expect(listeners.size).toBe(2)
  }
  expect(screen.getAllByText('/care_plan {}')).toHaveLength(1)
})

test.each([
  ['is there for the person when the session has ended by itself', endSession, 'ana', true],
  ['is not there for somebody else then', endSession, 'ben', false],
  ['is dropped when the person logs out', logout, 'ana', false],
])('a link that an applicant has opened %s', async (_name, leave, next, isThere) => {
  answerWith({})
  await showLogin()
  await open('https://my.zelto.example/care-plan')
  // The link is for the person who logs in next.
  await act(() => store.dispatch(switchToPerson({ email: 'ana@example.com', zeltoId: 'ana' })))
  // After `endSession` the link is kept for the same person, so somebody else who logs in next
  // doesn't get it. After `logout` even the same person doesn't.
  await act(() => store.dispatch(leave()))
  await act(() => store.dispatch(switchToPerson({ email: `${next}@example.com`, zeltoId: next })))
  await showToday()
  expect(isShown('/care_plan {}')).toBe(isThere)
})

test.each([
  ['https://my.zelto.example/user/reset/a-b?utm=1', '/reset {"token":"a-b"}'],
  ['zeltohealth://account/confirm/c', '/confirm {"token":"c"}'],
  ['https://my.zelto.example/user/forgot', '/forgot_password {}'],
])('%s opens a screen for people who are logged out', async (url, text) => {
  await showLogin()
  await open('https://my.zelto.example/forgot-password')
  // Login's debounce drops a call within 500 ms of the last one, so without this pause the second
  // link would be swallowed.
  act(() => jest.advanceTimersByTime(500))
  await open(url)
  expect(isShown(text)).toBe(true)
  await showToday()
  await open(url)
  expect(isShown(text)).toBe(false)
})

test('a link that the system reports twice is opened once', async () => {
  await showToday()
  await open('/care_plan')
  // The fake clock hasn't moved since the first press, so this one falls within the 500 ms and is
  // dropped.
  await open('/care_plan')
  expect(screen.getAllByText('/care_plan {}')).toHaveLength(1)
})

test.each([
  ['https://my.zelto.example/a?next=%2Fskills', '/skills {}'],
  ['https://my.zelto.example/care-plan?utm=1', '/care_plan {}'],
  ['https://other.example/a?next=%2Fb', '/web_browser {"uri":"https://other.example/a?next=%2Fb"}'],
])('a marketing link that leads to %s opens that', async (url, text) => {
  // `fetch` reports in `url` where the redirects have ended. `/a?next=%2Fskills` leads to the
  // decoded `/skills`, while the same form on another host opens as a web page with its whole
  // address.
  const request = jest.spyOn(globalThis, 'fetch').mockResolvedValue({ url } as Response)
  await showToday()
  await open('https://ablink.mail.example/x')
  expect(isShown(text)).toBe(true)
  // The request goes to the host of the mail link, so it must not carry the person's login.
  expect(request.mock.calls[0]![1]!.headers).not.toHaveProperty('Authorization')
})

test('a marketing link that is pressed without a connection opens in the browser, which says so', async () => {
  // `fetch` rejects with a TypeError when there is no connection. The browser then gets the link
  // as it was pressed, since its target is unknown.
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Network request failed'))
  await showToday()
  await open('https://ablink.mail.example/x')
  expect(isShown('/web_browser {"uri":"https://ablink.mail.example/x"}')).toBe(true)
})
