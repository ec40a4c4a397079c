/*
 * Drives the push controllers with a simulated phone and back end, and compares the requests that
 * were sent, in order, with what each situation calls for. `start` makes a new store and the steps
 * of a session: log in, show Today, leave the app and return. The phone is shared by the tests:
 * `token` is what it reports next, `allow` sets its permission, and the mock of `giveUpToken` can
 * swap the token. A token takes the same path as in the app, through the listener that the
 * controller's module adds on import.
 */
import { act, render, waitFor } from '@testing-library/react-native'
import { dismissAllModals, registerComponents } from '@zelto/platform/navigation'
import { shellState } from '@zelto/platform/navigation/shellState'
import { push } from '@zelto/platform/push'
import { storage } from '@zelto/platform/storage'
import { Provider } from 'react-redux'
import { setPushNotificationsPreference } from '../actions/notifications/permission'
import { endSession, logout } from '../actions/session/logout'
import { PUSH_NOTIFICATION_PERMISSIONS_MODAL_NAME } from '../navigation/screenIds'
import { setCanShowPushNotificationPermissionsModal } from '../store/creators/appPreferences'
import { backgroundApp, foregroundApp } from '../store/creators/appState'
import { authSuccess, personLoggedIn } from '../store/creators/auth'
import { initialAuthState } from '../store/slices/auth'
import { type Answers, answerWith, refusal } from '../testing/answers'
import { settle } from '../testing/settle'
import { testStore } from '../testing/testStore'
import { OldPushAddressController } from './OldPushAddressController'
import { PushNotificationsController } from './PushNotificationsController'

const BINDINGS = '/api/v1/user_channels/device_bindings'
/**
 * The answer to a binding repeats the token that was sent, so the address in the store shows which
 * token the back end got last.
 */
const answers: Answers = {
  [`POST ${BINDINGS}`]: (init: RequestInit) => ({
    channel: { address: JSON.parse(init.body as string).token, channel_type: 'APNS', date_updated: 'today' },
  }),
  [`DELETE ${BINDINGS}`]: {},
  'POST /api/v1/logout': {},
}

const library = jest.requireMock<Record<'addPushTokenListener', jest.Mock>>('expo-notifications')
/**
 * Importing the controller has already added its listener, so the first recorded call holds it. It
 * looks up the current store only when it is called, so this one function serves the store of each
 * test.
 */
const [reportToken] = library.addPushTokenListener.mock.calls[0]

// What the system of the phone says.
let token: string
// The token isn't returned but reported to the listener. `token` is read at the time of the call,
// so a test changes the phone's token by assigning the variable.
jest.spyOn(push, 'requestToken').mockImplementation(async () => reportToken({ data: token }))
const getPermission = jest.spyOn(push, 'getPermission')
const requestPermission = jest.spyOn(push, 'requestPermission')
const giveUpToken = jest.spyOn(push, 'giveUpToken').mockResolvedValue()
const allow = (isGranted: boolean) => {
  for (const ask of [getPermission, requestPermission])
    ask.mockResolvedValue({ isGranted, allowsAlerts: isGranted })
}

beforeEach(async () => {
  token = 'a'
  // Clears the recorded calls only and keeps the resolved answer, so that each test counts
  // `giveUpToken` from zero.
  giveUpToken.mockClear()
  await storage.removeItem('root')
})

const start = () => {
  const store = testStore({ auth: initialAuthState })
  const requests = answerWith(answers)
  return {
    store,
    /** What the back end was asked, as "METHOD token". */
    sent: () =>
      requests.mock.calls.map(
        ([, init]) => `${init!.method} ${JSON.parse(init!.body as string).token ?? 'logout'}`,
      ),
    logIn: () => act(async () => store.dispatch(authSuccess('session', 4_000_000_000, 'refresh'))),
    showToday: async () => {
      render(
        <Provider store={store}>
          <PushNotificationsController />
        </Provider>,
      )
      // Lets the promises that the effects have started run on, so that their requests are
      // recorded before the test looks.
      await act(async () => {})
    },
    // Both steps are needed: the controller's effects depend on whether the app is in the
    // foreground, and run again only if that changes.
    returnToApp: async () => {
      await act(async () => store.dispatch(backgroundApp()))
      await act(async () => store.dispatch(foregroundApp()))
    },
  }
}

test('a phone is bound once somebody is logged in, and again when its token has changed', async () => {
  const { store, sent, logIn, showToday, returnToApp } = start()
  allow(true)
  reportToken({ data: token })
  // A token that arrives before the login must not be sent, as there is nobody yet to bind the
  // phone to.
  expect(sent()).toEqual([])
  expect(store.getState().notifications.isRegistered).toBe(false)

  await logIn()
  await showToday()
  await returnToApp()
  // Mounting and returning both compare the settings, but an unchanged token is sent only once.
  expect(sent()).toEqual(['POST a'])
  token = 'b'
  await returnToApp()
  expect(sent()).toEqual(['POST a', 'POST b'])
  expect(store.getState().notifications).toMatchObject({ isRegistered: true, address: 'b' })
})

test('the binding follows what the system allows', async () => {
  registerComponents({ [PUSH_NOTIFICATION_PERMISSIONS_MODAL_NAME]: () => null })
  const { store, sent, logIn, showToday, returnToApp } = start()
  allow(false)
  await logIn()
  await showToday()
  expect(shellState.get().modals).toHaveLength(1)
  expect(sent()).toEqual([])

  allow(true)
  await returnToApp()
  allow(false)
  await returnToApp()
  expect(sent()).toEqual(['POST a', 'DELETE a'])
  expect(store.getState().notifications).toMatchObject({ isRegistered: false, address: null })
})

test('who turns notifications off gets none, even if the first removal fails', async () => {
  const { store, sent, logIn, showToday, returnToApp } = start()
  allow(true)
  await logIn()
  await showToday()
  const broken = answerWith({ ...answers, [`DELETE ${BINDINGS}`]: refusal(503, { message: 'Down' }) })
  await act(() => store.dispatch(setPushNotificationsPreference(false)))
  expect(broken).toHaveBeenCalledTimes(1)
  // The back end still has the binding after the failed removal, so the store must go on saying
  // so. Otherwise nothing would prompt another attempt.
  expect(store.getState().notifications).toMatchObject({ isRegistered: true, error: 'Down' })

  answerWith(answers)
  await returnToApp()
  await returnToApp()
  // The first return repeats the removal and succeeds; the second finds nothing left to do. The
  // failed attempt isn't listed, because it came before the latest `answerWith`.
  expect(sent()).toEqual(['DELETE a'])
  await act(() => store.dispatch(setPushNotificationsPreference(true)))
  expect(sent()).toEqual(['DELETE a', 'POST a'])
})

test('notifications stay turned off after the session has ended, until somebody else logs in', async () => {
  const { store, sent, logIn, showToday } = start()
  allow(true)
  await act(() => store.dispatch(setPushNotificationsPreference(false)))
  await act(() => store.dispatch(endSession()))
  // The second argument says whether this is the same person as before. With true the preference
  // survives the end of the session; with false, as for ben below, it is forgotten.
  await act(async () => void store.dispatch(personLoggedIn('ana', true)))
  await logIn()
  await showToday()
  expect(sent()).toEqual([])
  await act(async () => void store.dispatch(personLoggedIn('ben', false)))
  await showToday()
  expect(sent()).toEqual(['POST a'])
})

test.each([
  ['on', [false, true], ['DELETE a', 'POST a']],
  ['off', [true, false], ['POST a', 'DELETE a']],
])('who quickly changes their mind has notifications %s', async (last, wishes, requests) => {
  const { store, logIn } = start()
  allow(true)
  await logIn()
  // There must be a binding first, or turning notifications off would have nothing to remove. This
  // request is answered before the slow answers are set up.
  if (last === 'on') await act(() => store.dispatch(setPushNotificationsPreference(true)))
  const arrived: string[] = []
  // Only the first request takes 30 ms, since `pop` finds nothing for later ones and they take 0.
  // If the second were sent without waiting for the first, it would arrive before it and `arrived`
  // would be in the wrong order.
  const delays = [30]
  const slowly = async (init: RequestInit) => {
    await new Promise(resolve => setTimeout(resolve, delays.pop() ?? 0))
    arrived.push(`${init.method} a`)
    return { channel: { address: 'a' } }
  }
  answerWith({ [`POST ${BINDINGS}`]: slowly, [`DELETE ${BINDINGS}`]: slowly })
  for (const isOn of wishes) {
    void store.dispatch(setPushNotificationsPreference(isOn))
    await settle(10)
  }
  await waitFor(() => expect(arrived).toHaveLength(requests.length), { timeout: 5000 })
  // Waits on after the expected number has arrived, so that a surplus request would show up in the
  // list.
  await settle(60)
  expect(arrived).toEqual(requests)
  expect(store.getState().notifications.isRegistered).toBe(last === 'on')
})

test('a logout removes the binding before it ends the session, and the next login binds again', async () => {
  const { store, sent, logIn, showToday } = start()
  allow(true)
  await logIn()
  await showToday()
  await act(() => store.dispatch(logout()))
  await act(async () => {})
  await logIn()
  await showToday()
  expect(sent()).toEqual(['POST a', 'DELETE a', 'POST logout', 'POST a'])
})

/** Notifications are allowed. Once the phone gives up its push token, it gets another one. */
const startOnSharedPhone = () => {
  const { store, sent, logIn, showToday } = start()
  allow(true)
  // Works once: giving up the token makes the phone report b from then on, so a request with b
  // proves that the old address was dropped.
  giveUpToken.mockImplementationOnce(async () => {
    token = 'b'
  })
  render(
    <Provider store={store}>
      <OldPushAddressController />
    </Provider>,
  )
  const arrive = async (person: string, isSame: boolean) => {
    await act(async () => void store.dispatch(personLoggedIn(person, isSame)))
    await logIn()
    await showToday()
  }
  return { store, sent, arrive }
}

test('who logs in after somebody who has only closed the app gets a push address of their own', async () => {
  const { sent, arrive } = startOnSharedPhone()
  await arrive('ana', false)
  await arrive('ana', true)
  await arrive('ben', false)
  // Ana's second arrival sends nothing. Ben's sends no removal either: the phone gives up address
  // a by itself, and only b is bound to him.
  expect(sent()).toEqual(['POST a', 'POST b'])
})

test('who is logged out by the app gets notifications until the next login, which registers the phone anew', async () => {
  const { store, sent, arrive } = startOnSharedPhone()
  await arrive('ana', false)
  await act(() => store.dispatch(endSession()))
  expect(giveUpToken).not.toHaveBeenCalled()

  // What has arrived since then stays in the phone's list.
  const setBadge = jest.spyOn(push, 'setBadge')
  await arrive('ana', true)
  // The controller sets the number to 0 when there is neither a registration nor an address. That
  // must not happen between ana's login and her new registration.
  expect(setBadge).not.toHaveBeenCalled()
  await act(() => store.dispatch(endSession()))
  await arrive('ben', false)
  expect(sent()).toEqual(['POST a', 'POST logout', 'POST a', 'POST logout', 'POST b'])
})

test('on a shared iPhone each person is asked once whether they want notifications', async () => {
  registerComponents({ [PUSH_NOTIFICATION_PERMISSIONS_MODAL_NAME]: () => null })
  const { store, showToday } = start()
  allow(false)
  const people = ['ana', 'ana', 'ben', 'ana', 'ben']
  const asked: string[] = []
  for (const [index, person] of people.entries()) {
    // Only the second arrival counts as the same person, since the list is ana, ana, ben, ana,
    // ben. The last two follow somebody else, yet aren't asked again, so the answer has to be
    // remembered for each person and not just for the latest.
    await act(async () => void store.dispatch(personLoggedIn(person, person === people[index - 1])))
    // The question waits until no window is open.
    await act(dismissAllModals)
    await showToday()
    if (!shellState.get().modals.length) continue
    asked.push(person)
    act(() => void store.dispatch(setCanShowPushNotificationPermissionsModal(false)))
  }
  expect(asked).toEqual(['ana', 'ben'])
})

// The numbers are the attempts on showing Today, in each of the next three minutes, and in the
// hour after. With pauses of one and two minutes, attempts fall at minutes 1 and 3, which gives 1,
// 1, 0, 1. The last 0 shows that success ends the repetition.
test.each<[string, { answer: unknown; hasToken?: boolean; logsOut?: boolean }, number[]]>([
  ['meets a dead spot', { answer: new TypeError('Network request failed') }, [1, 1, 0, 1, 0]],
  ['meets a server that is down', { answer: refusal(503, {}) }, [1, 1, 0, 1, 0]],
  ['gets no token from the phone', { answer: {}, hasToken: false }, [0, 0, 0, 1, 0]],
  ['is refused', { answer: refusal(404, {}) }, [1, 0, 0, 0, 0]],
  ['fails before a logout', { answer: refusal(503, {}), logsOut: true }, [1, 0, 0, 0, 0]],
])(
  'a registration that %s is repeated after a minute, and then more rarely, if that can help',
  async (_name, { answer, hasToken = true, logsOut = false }, expected) => {
    jest.useFakeTimers()
    const { store, logIn, showToday } = start()
    allow(true)
    await logIn()
    const requests = answerWith({ ...answers, [`POST ${BINDINGS}`]: answer })
    const requestToken = jest.mocked(push.requestToken)
    const noToken = async () => Promise.reject(new Error('Fetching the token failed'))
    // The phone fails on showing Today and at minute 1, so no request is made until its third try
    // at minute 3.
    if (!hasToken) requestToken.mockImplementationOnce(noToken).mockImplementationOnce(noToken)
    const attempts: number[] = []
    const countAttempts = () => {
      // Counts registrations and removals but not the logout, which has another URL. Clearing the
      // calls afterwards makes each number stand for its own span.
      attempts.push(requests.mock.calls.filter(([url]) => String(url).endsWith(BINDINGS)).length)
      requests.mockClear()
    }

    await showToday()
    countAttempts()
    if (logsOut) await act(() => store.dispatch(logout()))
    for (const minutes of [1, 1, 1, 60]) {
      // Whatever is tried in the third minute or later succeeds.
      if (attempts.length === 3) answerWith(answers)
      await act(() => jest.advanceTimersByTimeAsync(minutes * 60_000))
      countAttempts()
    }
    expect(attempts).toEqual(expected)
    jest.useRealTimers()
  },
)

describe('after a logout on a bad line', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())
  // Even two of these spans, 40 seconds, stay below the controller's first pause of a minute, so
  // its own repetition plays no part in these tests.
  const passTime = () => act(() => jest.advanceTimersByTimeAsync(20_000))

  test('the binding is removed later, and who has logged in again meanwhile stays bound', async () => {
    const { store, sent, logIn, showToday } = start()
    allow(true)
    await logIn()
    await showToday()
    answerWith({ ...answers, [`DELETE ${BINDINGS}`]: refusal(503, {}) })
    await act(() => store.dispatch(logout()))
    await logIn()
    await showToday()
    expect(sent()).toEqual(['DELETE a', 'POST a'])
    answerWith(answers)
    await passTime()
    // The late removal also takes away the binding of the new login, as both use address a. The
    // last request restores it.
    expect(sent()).toEqual(['DELETE a', 'POST logout', 'POST a'])
    expect(store.getState().notifications).toMatchObject({ isRegistered: true, address: 'a' })
  })

  test('the phone gives up its address until that works, and the next person gets another', async () => {
    const { store, sent, logIn, showToday } = start()
    allow(true)
    await logIn()
    await showToday()
    // The first attempt fails and the second changes the token. The count of two below also shows
    // that the attempts stop once one has worked.
    giveUpToken.mockRejectedValueOnce(new Error('Offline')).mockImplementationOnce(async () => {
      token = 'b'
    })
    await act(() => store.dispatch(logout()))
    render(
      <Provider store={store}>
        <OldPushAddressController />
      </Provider>,
    )
    await logIn()
    await showToday()
    // While the old address isn't given up, the store keeps it and marks it as old, even though
    // somebody is logged in again.
    expect(store.getState().notifications).toMatchObject({ hasOldAddress: true, address: 'a' })
    await passTime()
    await passTime()
    expect(giveUpToken).toHaveBeenCalledTimes(2)
    expect(sent().at(-1)).toBe('POST b')
    expect(store.getState().notifications).toMatchObject({ hasOldAddress: false, address: 'b' })
  })
})
