/*
 * Checks when the browser overlay opens a page, removes itself, calls its caller back or hands the
 * address to another app. The browser module and the overlay navigation are mocked, and promises
 * that the tests resolve stand for the browser view closing. `calls` sums up the three outcomes,
 * so each check also proves what did not happen.
 */
import { act, render } from '@testing-library/react-native'
import { closeWebBrowser, openWebBrowser } from '@zelto/platform/webBrowser'
import { Alert, Linking } from 'react-native'
import { dismissInAppWebBrowserOverlay } from '../../navigation/overlays'
import InAppWebBrowser from './InAppWebBrowser'

jest.mock('@zelto/platform/webBrowser')
jest.mock('../../navigation/overlays')

const PAGE = 'https://www.example.com/a'
const browse = jest.mocked(openWebBrowser)
const openOutside = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
const dialog = jest.spyOn(Alert, 'alert').mockReturnValue()
const onClose = jest.fn()
// Clears the recorded calls but keeps mocked results, so a test that opens a web page sets its own
// result for `browse`.
beforeEach(() => jest.clearAllMocks())

const open = async (uri: string) => {
  const { unmount } = render(<InAppWebBrowser componentId="/web_browser" uri={uri} onClose={onClose} />)
  // Lets the promises started by the effect run on before the test looks at the outcome.
  await act(async () => {})
  return unmount
}

/** Presses a button of the dialog on show, or dismisses it. */
const answer = (label?: string) => {
  const [, , buttons, options] = dialog.mock.lastCall!
  // Without a label no button matches, so this falls back to `onDismiss`, as if the person had
  // pressed beside the dialog.
  return act(async () => (buttons!.find(({ text }) => text === label)?.onPress ?? options!.onDismiss)?.())
}

const calls = () => ({
  closed: onClose.mock.calls.length,
  removed: jest.mocked(dismissInAppWebBrowserOverlay).mock.calls.length,
  outside: openOutside.mock.calls.flat(),
})

test('the overlay goes when the browser is closed, and tells its caller', async () => {
  let close = () => {}
  browse.mockReturnValue(new Promise(resolve => void (close = resolve)))
  await open(PAGE)
  expect(calls()).toEqual({ closed: 0, removed: 0, outside: [] })
  await act(async () => close())
  expect(calls()).toEqual({ closed: 1, removed: 1, outside: [] })
})

test('a page goes with its overlay, and the next one opens after that and stays', async () => {
  // An iPhone answers both calls once the page has slid away.
  let slideAway = () => {}
  const isAway = new Promise<void>(resolve => void (slideAway = resolve))
  browse.mockReturnValue(isAway)
  const replace = await open(PAGE)
  jest.mocked(closeWebBrowser).mockReturnValueOnce(isAway)
  replace()
  browse.mockReturnValue(new Promise(() => {}))
  await open(`${PAGE}/next`)
  // Still the first page's call: the next one waits until the old view has gone.
  expect(browse).toHaveBeenCalledTimes(1)
  await act(async () => slideAway())
  expect(browse).toHaveBeenLastCalledWith(`${PAGE}/next`, expect.anything())
  // The replaced page still tells its caller, but must not remove the overlay, which by now
  // belongs to the next page.
  expect(calls()).toEqual({ closed: 1, removed: 0, outside: [] })
})

// Handing the page to the system browser doesn't count as closing, so `onClose` stays silent
// there. Cancelling and dismissing must both call it once.
test.each([
  ['Open in web browser', { closed: 0, removed: 1, outside: [PAGE] }],
  ['Cancel', { closed: 1, removed: 1, outside: [] }],
  [undefined, { closed: 1, removed: 1, outside: [] }],
])('a page that fails can be opened in the system browser: %s', async (label, expected) => {
  browse.mockRejectedValue(new Error('locked'))
  await open(PAGE)
  await answer(label)
  expect(calls()).toEqual(expected)
})

test('other apps get the addresses for them, and no app the rest', async () => {
  await open('mailto:care@example.com')
  expect(calls()).toEqual({ closed: 0, removed: 1, outside: ['mailto:care@example.com'] })
  expect(dialog).not.toHaveBeenCalled()
  await open('javascript:alert(1)')
  // The counts add up within a test: the second overlay is removed as well, but no second address
  // goes out, and a dialog appears instead.
  expect(calls()).toEqual({ closed: 0, removed: 2, outside: ['mailto:care@example.com'] })
  expect(dialog).toHaveBeenCalledTimes(1)
  expect(browse).not.toHaveBeenCalled()
})
