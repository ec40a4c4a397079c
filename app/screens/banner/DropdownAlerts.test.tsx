/*
 * Plays through the life of alerts, from a dispatch to the store until their banner has closed.
 * `texts` tells what is on the screen, `pass` moves the simulated clock, and `layOut` and
 * `closeBanner` stand for the layout and the press that a device would deliver. The waits are
 * chosen around two limits: an alert counts as read after 1000 ms, and the banner of a short text
 * starts to close after 4000 ms.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native'
import { animationDuration } from '@zelto/platform/animationDuration'
import { controlAppState } from '@zelto/platform/appState/testing'
import { registerComponents } from '@zelto/platform/navigation'
import { AccessibilityInfo, View } from 'react-native'
import { modalDismisser, openModal } from '../../navigation/operations'
import {
  ADD_KETONES_ID,
  componentNames,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
} from '../../navigation/screenIds'
import { alertError, alertSuccess } from '../../store/creators/alerts'
import { logoutRequest } from '../../store/creators/auth'
import { renderScreen } from '../../testing/renderScreen'
import { DropdownAlerts } from './DropdownAlerts'

jest.mock('@zelto/platform/animationDuration', () => ({ animationDuration: jest.fn(ms => ms) }))
// A simulated native driver moves nothing.
jest.mock('@zelto/platform/name', () => ({
  ...jest.requireActual<object>('@zelto/platform/name'),
  hasNativeDriver: false,
}))
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Returns a list, so that an empty screen gives `[]` and two banners at once would fail a
 * comparison with one text.
 */
const texts = () => screen.queryAllByRole('alert').map(alert => within(alert).getByText(/./).props.children)
/** In short steps, since `act` renders only at its end. */
const pass = (ms: number) => {
  // For 120 ms, the steps are 50, 50 and 20. With 0 there is still one `act`, which runs the
  // timers that are due at once.
  for (let left = ms; left >= 0; left -= 50) act(() => jest.advanceTimersByTime(Math.min(left, 50)))
}

/**
 * The test renderer computes no layout. Until the banner gets a height above 0, it starts no
 * animation, so it could neither slide in nor report that it has closed.
 */
const layOut = () =>
  fireEvent(screen.getByRole('alert'), 'layout', { nativeEvent: { layout: { height: 60 } } })
const closeBanner = (ms = 1000) => {
  layOut()
  fireEvent.press(screen.getByRole('alert'))
  pass(ms)
}

test('what comes together is shown in turn, errors first', () => {
  const { store } = renderScreen(<DropdownAlerts />)
  act(() => {
    for (const text of ['No Internet Connection', 'First', 'An Invariant Violation: x', 'Second'])
      store.dispatch(alertError(text))
    store.dispatch(alertSuccess('Saved'))
  })
  // The two other errors are ignored by the banner, and so take no turn. These texts are short:
  // 'Second' would need 70 × 6 = 420 ms, so the minimum of 4000 ms applies. After 3900 ms each is
  // still open, and the next 500 ms cover its closing.
  for (const text of ['First', 'Second', 'Saved']) {
    layOut()
    pass(3900)
    expect(texts()).toEqual([text])
    pass(500)
  }
  expect(texts()).toEqual([])
  expect(store.getState().alerts).toEqual({ successes: [], errors: [] })
})

test('what has stood for a second gives way to an error for good', () => {
  const { store } = renderScreen(<DropdownAlerts />)
  for (const alert of [alertSuccess('Weight saved'), alertError('Too high'), alertError('Too low')]) {
    act(() => void store.dispatch(alert))
    // Longer than the 1000 ms after which an alert counts as read. It has then left the store and
    // lives on only in its open banner, which the next error replaces.
    pass(1200)
  }
  expect(texts()).toEqual(['Too low'])
  act(() => void store.dispatch(alertSuccess('Saved')))
  pass(1200)
  expect(texts()).toEqual(['Too low'])
  closeBanner()
  expect(texts()).toEqual(['Saved'])
  closeBanner()
  expect(texts()).toEqual([])
})

test('of what comes while the phone is put away only errors are still there at the return', () => {
  const become = controlAppState()
  const { store } = renderScreen(<DropdownAlerts />)
  const succeed = () => {
    for (const text of ['Weight saved', 'Ketones saved']) act(() => void store.dispatch(alertSuccess(text)))
    pass(50)
  }
  succeed()
  expect(texts()).toEqual(['Weight saved'])
  // The open success closes without an animation and leaves the store. This changes the list of
  // successes, and the effect that watches the list then drops 'Ketones saved', too.
  act(() => become('background'))
  expect(texts()).toEqual([])
  // In the background, Android's timers wait for the return.
  act(() => void store.dispatch(alertSuccess('Glucose saved')))
  act(() => become('active'))
  pass(50)
  expect(texts()).toEqual([])
  act(() => become('background'))
  succeed()
  act(() => void store.dispatch(alertError('Not saved')))
  pass(60_000)
  layOut()
  pass(60_000)
  // The banner's 4000 ms start only here, and start again after the inactive phase below. So the
  // two waits of 3900 ms don't add up, and the alert closes in the 200 ms after the second one.
  act(() => become('active'))
  pass(3900)
  // Once more, before it was read.
  act(() => become('inactive'))
  pass(60_000)
  act(() => become('active'))
  pass(3900)
  expect(texts()).toEqual(['Not saved'])
  pass(200)
  pass(1000)
  expect(texts()).toEqual([])

  // Nobody has read the first one when the second one comes.
  act(() => become('background'))
  // Its second for being read runs out in the background, where it doesn't count. So it is still
  // the first error in the store when 'Too low' arrives.
  act(() => void store.dispatch(alertError('Not saved')))
  pass(60_000)
  act(() => become('active'))
  act(() => void store.dispatch(alertError('Too low')))
  expect(texts()).toEqual(['Not saved'])
})

test('quick presses that fail alike leave one banner, and a later one is told anew', () => {
  const { store } = renderScreen(<DropdownAlerts />)
  const fail = (ms: number) => {
    act(() => void store.dispatch(alertError('Not saved')))
    pass(ms)
  }
  // The four presses take 800 ms, so the error is still unread and stands in the store several
  // times. Closing the one banner has to remove all the copies.
  for (let press = 0; press < 4; press++) fail(200)
  expect(texts()).toEqual(['Not saved'])
  closeBanner()
  expect(texts()).toEqual([])

  fail(50)
  layOut()
  pass(3900)
  // The first banner has used up 3950 of its 4000 ms. The new alert has the same text but a higher
  // count in its key, so it gets a new banner with its full time, and is still there 3000 ms
  // later.
  fail(50)
  layOut()
  pass(3000)
  expect(texts()).toEqual(['Not saved'])
  closeBanner()
  expect(texts()).toEqual([])
})

test('the next person reads nothing of the one before, but why the session has ended', () => {
  const { store } = renderScreen(<DropdownAlerts />)
  act(() => {
    for (const text of ['Weight saved', 'Ketones saved', 'Glucose saved']) store.dispatch(alertSuccess(text))
  })
  pass(50)
  act(() => {
    store.dispatch(logoutRequest())
    store.dispatch(alertError('Your session has expired'))
  })
  pass(500)
  expect(texts()).toEqual(['Your session has expired'])
  closeBanner()
  expect(texts()).toEqual([])

  // Its banner stays open after it was read.
  act(() => void store.dispatch(alertSuccess('Weight saved')))
  pass(1200)
  expect(texts()).toEqual(['Weight saved'])
  // A success that was read is no longer in the store, only in the component's state. The logout
  // changes the key of `SessionAlerts`, and the new instance starts without it.
  act(() => void store.dispatch(logoutRequest()))
  expect(texts()).toEqual([])
})

// The number is how long 'Weight saved' is shown before the modal opens. After 1200 ms it counts
// as read and doesn't come back. After 300 ms it is unread, so it stays in the store and is shown
// before 'Glucose saved'.
test.each([
  ['a form for a reading', 'not what has stood for a second', ADD_KETONES_ID, 1200, ['Glucose saved']],
  [
    'a question about glucose',
    'also what nobody had the time to read',
    REFLECTION_MODAL_ID,
    300,
    ['Weight saved', 'Glucose saved'],
  ],
] as const)(
  'over %s only errors are shown, afterwards %s',
  async (_modal, _name, id, shownMs, afterwards) => {
    registerComponents({ [componentNames[id]]: View })
    const { store } = renderScreen(<DropdownAlerts />)
    act(() => void store.dispatch(alertSuccess('Weight saved')))
    pass(shownMs)
    await act(() => openModal(id))
    expect(texts()).toEqual([])
    act(() => {
      store.dispatch(alertSuccess('Glucose saved'))
      store.dispatch(alertError('Too high'))
    })
    pass(50)
    expect(texts()).toEqual(['Too high'])
    closeBanner()
    expect(texts()).toEqual([])
    await act(modalDismisser(id))
    pass(500)
    for (const text of afterwards) {
      expect(texts()).toEqual([text])
      closeBanner()
    }
    expect(texts()).toEqual([])
  },
)

test('what waits for the end of a question neither appears nor is announced above the reply that opens at once', async () => {
  for (const id of [REFLECTION_MODAL_ID, REFLECTION_RESPONSE_MODAL_ID] as const)
    registerComponents({ [componentNames[id]]: View })
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear()
  const become = controlAppState()
  const { store } = renderScreen(<DropdownAlerts />)
  const succeed = (text: string) => act(() => void store.dispatch(alertSuccess(text)))
  // Neither what was read before the question nor what comes while the phone is put away waits for its end.
  succeed('Weight saved')
  pass(1200)
  await act(() => openModal(REFLECTION_MODAL_ID))
  act(() => become('background'))
  succeed('Ketones saved')
  act(() => become('active'))
  succeed('Glucose saved')
  pass(500)
  // A banner that mounts between the two modals has no height yet, so it is transparent and has
  // nothing to announce. Only the call of `layOut` after the reply has closed makes it appear, and
  // then it is announced once.
  await act(modalDismisser(REFLECTION_MODAL_ID))
  await act(() => openModal(REFLECTION_RESPONSE_MODAL_ID))
  pass(500)
  expect([texts(), announce.mock.calls]).toEqual([[], []])

  await act(modalDismisser(REFLECTION_RESPONSE_MODAL_ID))
  layOut()
  expect([texts(), announce.mock.calls]).toEqual([['Glucose saved'], [['Glucose saved', { queue: true }]]])
})

test('with reduced motion it goes without sliding', () => {
  // Replaces the function from the top of the file, which returns its argument. Nothing here puts
  // that back, so a test added below may run without animations, too.
  jest.mocked(animationDuration).mockReturnValue(0)
  const { store } = renderScreen(<DropdownAlerts />)
  act(() => void store.dispatch(alertSuccess('Saved')))
  pass(50)
  closeBanner(0)
  expect(texts()).toEqual([])
})
