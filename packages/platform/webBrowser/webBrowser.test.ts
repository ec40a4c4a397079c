/*
 * Checks on a simulated Android which browser `openWebBrowser` names, when its promise resolves,
 * and when it rejects. `openBrowserAsync` is a mock whose result type decides the path: "opened"
 * waits for the app state, "locked" rejects and "cancel" resolves at once. The rest of
 * `expo-web-browser` stays real, because the code compares the result with its
 * `WebBrowserResultType`.
 */
import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { AppState, type AppStateStatus } from 'react-native'
import { openWebBrowser } from '.'

jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  openBrowserAsync: jest.fn(),
  getCustomTabsSupportingBrowsersAsync: jest.fn(async () => ({ browserPackages: ['browser'] })),
}))
jest.mock('../name', () => ({ isAndroid: () => true }))

const PAGE = 'https://www.example.com'
const open = openBrowserAsync as jest.Mock

test('on Android the page counts as closed when the app is active again', async () => {
  let changeAppState!: (state: AppStateStatus) => void
  const remove = jest.fn()
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener
    return { remove } as never
  })
  open.mockResolvedValue({ type: 'opened' })
  const closed = jest.fn()
  const call = openWebBrowser(PAGE).then(closed)
  // Lets the pending promises settle, so that the app state listener is registered. Before that,
  // `changeAppState` is still undefined.
  await new Promise(resolve => setTimeout(resolve, 0))
  changeAppState('background')
  await new Promise(resolve => setTimeout(resolve, 0))
  expect(closed).not.toHaveBeenCalled()
  changeAppState('active')
  await call
  expect(remove).toHaveBeenCalled()
})

test('it rejects if no page is shown', async () => {
  open.mockResolvedValue({ type: 'locked' })
  await expect(openWebBrowser(PAGE)).rejects.toThrow('still open')
  // The locked attempt did call the browser, so its call has to go before the check below.
  open.mockClear()
  await expect(openWebBrowser('file:///etc/hosts')).rejects.toThrow('not opened')
  expect(open).not.toHaveBeenCalled()
})

test.each([
  ['the preferred one', { preferredBrowserPackage: 'a', defaultBrowserPackage: 'b' }, 'a'],
  ['the default one', { preferredBrowserPackage: null, defaultBrowserPackage: 'b' }, 'b'],
  ['any', { preferredBrowserPackage: null, defaultBrowserPackage: null }, 'c'],
])(
  'on Android a browser is named, so that no app takes the page: %s',
  async (_, browsers, browserPackage) => {
    // The list begins with "c", so taking its first entry too early would fail the first two
    // cases.
    const found = { ...browsers, browserPackages: ['c', 'b', 'a'] }
    jest.mocked(getCustomTabsSupportingBrowsersAsync).mockResolvedValueOnce(found as never)
    open.mockResolvedValue({ type: 'cancel' })
    await openWebBrowser(PAGE)
    expect(open).toHaveBeenLastCalledWith(PAGE, expect.objectContaining({ browserPackage }))
  },
)

test('without any browser it rejects', async () => {
  jest.mocked(getCustomTabsSupportingBrowsersAsync).mockResolvedValueOnce({ browserPackages: [] } as never)
  open.mockClear()
  // The search for a browser throws while the options are still being built, before the page is
  // opened.
  await expect(openWebBrowser(PAGE)).rejects.toThrow('no browser')
  expect(open).not.toHaveBeenCalled()
})
