/*
 * Runs the session actions against a store and a faked network, and checks what was sent, what the
 * store holds afterwards and what the caller gets back. Each test builds its own store with
 * `start`, and some swap the answers halfway with `answerWith` while the store stays. Some state
 * lives in modules and outlasts a store: the finding that the phone's clock is fast, and the link
 * tokens whose response got lost. Tests therefore undo the first and use distinct tokens for the
 * second. The logout tests run on fake timers, because the retries wait between tries.
 */
import { network } from '@zelto/platform/network'
import { messages } from '@zelto/translations/messages'
import { wait } from '@zelto/utils/wait'
import { type LoginResponse } from '@zelto/wire/session'
import { addLogoutCleanup } from '../../api/logoutCleanups'
import { detectFastClock, isTokenExpired } from '../../api/tokenExpiration'
import { handleTokenExpiration } from '../../api/tokenRefresh'
import { setAutoLogin } from '../../store/creators/appPreferences'
import { authFailure, authSuccess, setAutoLoginStatus, validateTokenFailure } from '../../store/creators/auth'
import { type Answers, answerWith, refusal } from '../../testing/answers'
import { testStore } from '../../testing/testStore'
import { loginErrorHandler } from '../statusHandlers'
import { activateAccount, validateAccountConfirmationToken } from './confirmAccount'
import { forgotPassword } from './forgotPassword'
import { handleLogin } from './handleLogin'
import { login } from './login'
import { logout } from './logout'
import { newLogin } from './newLogin'
import { resetPassword } from './resetPassword'

/**
 * The answers are keyed by method and path. `requests` is the mock that takes the place of fetch,
 * so a call in it holds the URL and then the init object.
 */
const start = (answers: Answers) => ({ store: testStore(), requests: answerWith(answers) })

/**
 * The expiration is in seconds and lies in the year 2096, so this token doesn't count as expired.
 * Tests spread this record and override the field they are about.
 */
const patient: LoginResponse = {
  user_id: 7,
  zelto_id: 'z',
  token: 'token',
  expiration: 4_000_000_000,
  refresh_token: 'refresh',
  no_auto_login: false,
  account_type: 'patient',
}
const LOGIN = 'POST /api/v1/login'

test('a login sends the address without what phones add to it, and fills the store', async () => {
  const { store, requests } = start({ [LOGIN]: patient })
  // `trimEmail` takes off the spaces and the final dot. The password keeps its spaces, since they
  // may be part of it.
  expect(await store.dispatch(login(' ana@example.com. ', ' secret '))).toMatchObject({ token: 'token' })
  expect(requests.mock.calls[0]![1]!.body).toBe('{"email":"ana@example.com","password":" secret "}')
  expect(store.getState().auth).toMatchObject({ token: 'token', isLoggingIn: false, authError: null })
  // `recordPatient` passes on just the user id, so the type "patient" comes from the store's side
  // of `loginSuccess`.
  expect(store.getState().user).toMatchObject({ userId: 7, accountType: 'patient' })
})

test.each<[string, Partial<LoginResponse>, object]>([
  ['an applicant', { account_type: 'applicant' }, { userId: null, zeltoId: 'z', accountType: 'applicant' }],
  ['an account without a type', { account_type: undefined }, { userId: 7, accountType: 'patient' }],
])('%s is recorded as such', async (_name, answer, user) => {
  // The applicant's answer still has `user_id: 7`. `login` ignores it and dispatches 0, which the
  // store shows as null.
  const { store } = start({ [LOGIN]: { ...patient, ...answer } })
  await store.dispatch(login('ana@example.com', 'secret'))
  expect(store.getState().user).toMatchObject(user)
})

test('a new token that looks expired shows that the clock of the phone is fast', async () => {
  const { store } = start({ [LOGIN]: { ...patient, expiration: 1 } })
  // One second after the epoch is long past for a correct clock. The login then gets a brand-new
  // token with this expiration, which can only mean that the phone's clock is ahead, so the same
  // value no longer counts as expired.
  expect(isTokenExpired(1)).toBe(true)
  await store.dispatch(login('ana@example.com', 'secret'))
  expect(isTokenExpired(1)).toBe(false)
  // A far expiration takes the finding back. A new store wouldn't do that, and the logout test
  // with `expiration: 1` needs that token to count as expired.
  detectFastClock(patient.expiration)
})

test('an account may forbid that the app logs in by itself', async () => {
  const { store } = start({ [LOGIN]: { ...patient, no_auto_login: true } })
  // Switched on first, so that the false below must come from the login.
  store.dispatch(setAutoLogin(true))
  await store.dispatch(login('ana@example.com', 'secret'))
  expect(store.getState().appPreferences.shouldAutoLogin).toBe(false)
})

test.each([
  ['the text of the refusal', refusal(401, { message: { error: 'Wrong password' } }), 'Wrong password'],
  ['a fixed text for any other', refusal(500, { message: 'Down' }), 'Login failed'],
  ['what to do after too many tries', refusal(429, {}), messages.LOGIN_RATE_LIMIT_ERROR.defaultMessage],
  ['something when no token came', { ...patient, token: '' }, 'Login failed'],
  ['the same when it is no text', { ...patient, token: { a: 1 } }, 'Login failed'],
])('a failed login shows %s', async (_name, answer, text) => {
  // `loginErrorText` wants a text at `error.error`. The plain text "Down" has no such field, so
  // the fixed text is shown. For a missing or malformed token, `requestLogin` throws an `Error` of
  // its own, which ends in the fixed text too.
  const { store } = start({ [LOGIN]: answer })
  expect(await store.dispatch(handleLogin('ana@example.com', 'secret'))).toBe(false)
  expect(store.getState().auth).toMatchObject({ token: null, isLoggingIn: false, authError: text })
  // `newLogin` rejects with the bare text, not with an `Error`, because its form shows the value
  // as it is.
  await expect(store.dispatch(newLogin({ email: 'ana@example.com', password: 'x' }))).rejects.toBe(text)
})

test.each([
  ['ana@example', 'secret', 'Please enter a valid email address'],
  ['ana@example.com', '', 'Please enter a valid password'],
])('nothing is sent for %s with the password "%s"', async (email, password, text) => {
  const { store, requests } = start({})
  expect(await store.dispatch(handleLogin(email, password))).toBe(false)
  expect(store.getState().auth.authError).toBe(text)
  expect(requests).not.toHaveBeenCalled()
})

describe('a logout ends the session on the phone at once, and at the back end as soon as it can:', () => {
  const LOGOUT = '/api/v1/logout'
  const REFRESH = '/api/v1/refresh_token'
  // In seconds, like the expirations of the back end, while `Date.now()` counts milliseconds.
  const inAnHour = Date.now() / 1000 + 3600
  const renewed = { token: 'new', refreshToken: 'next', expiration: inAnHour }
  const tokenOf = (init?: RequestInit) => (init!.headers as Record<string, string>).Authorization
  // `refusal` returns a function that makes the answer, so it has to be called here. In the tables
  // it is passed on uncalled.
  const onlyNew = (init: RequestInit) => (tokenOf(init) === 'new' ? {} : refusal(401, {})())
  // The counter belongs to one table row: the first request gets the failure, and later ones
  // succeed.
  const failingOnce = (failure: () => unknown) => {
    let tries = 0
    return () => (tries++ ? {} : failure())
  }

  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test.each<[string, unknown, string[], { expiration?: number; isRenewing?: boolean }?]>([
    ['with the token of the session', {}, [`${LOGOUT} old`]],
    ['after a failure again', failingOnce(refusal(503, {})), [`${LOGOUT} old`, `${LOGOUT} old`]],
    ['offline later', failingOnce(() => new TypeError('Offline')), [`${LOGOUT} old`, `${LOGOUT} old`]],
    ['with a new token for an expired one', onlyNew, [REFRESH, `${LOGOUT} new`], { expiration: 1 }],
    ['and for a refused one', onlyNew, [`${LOGOUT} old`, REFRESH, `${LOGOUT} new`]],
    ['with the one that is on its way', onlyNew, [REFRESH, `${LOGOUT} new`], { isRenewing: true }],
  ])('%s', async (_name, answer, calls, { expiration = inAnHour, isRenewing = false } = {}) => {
    // The 50 seconds pass on the fake clock and fit into the 60 that the test advances. The new
    // token thus arrives well after the logout.
    const renew = async () => {
      if (isRenewing) await wait(50_000)
      return renewed
    }
    const { store, requests } = start({ [`POST ${LOGOUT}`]: answer, [`POST ${REFRESH}`]: renew })
    store.dispatch(authSuccess('old', expiration, 'refresh'))
    // Not awaited, because the renewal has to be still running when the logout starts. The
    // expected calls hold a single refresh, so the logout waits for this one instead of sending a
    // second.
    if (isRenewing) void handleTokenExpiration(true)
    void store.dispatch(logout())
    // Holds without any waiting: the logout removes the token before its first `await`, having
    // read it for the back end just before.
    expect(store.getState().auth.token).toBeNull()
    await jest.advanceTimersByTimeAsync(60_000)
    // A refresh request has no Authorization header, so its entry is the path alone. No push
    // address is stored, so no request to unbind the phone comes before the logout.
    expect(
      requests.mock.calls.map(([url, init]) =>
        [new URL(String(url)).pathname, tokenOf(init)].filter(Boolean).join(' '),
      ),
    ).toEqual(calls)
    // By now the phone's cookies may be those of somebody else.
    const ownCalls = requests.mock.calls.slice(isRenewing ? 1 : 0)
    // A renewal begun before the logout belongs to the live session and may send cookies, so that
    // first call is left out.
    expect(ownCalls.filter(([, init]) => init?.credentials !== 'omit')).toEqual([])
    // The renewed token serves the logout request alone. In the store it would log the person in
    // again.
    expect(store.getState().auth.token).toBeNull()
  })

  test('after further failures less and less often, so that all phones together don’t keep it down', async () => {
    let isDown = true
    const { store, requests } = start({ [`POST ${LOGOUT}`]: () => (isDown ? refusal(503, {})() : {}) })
    store.dispatch(authSuccess('old', patient.expiration, 'refresh'))
    void store.dispatch(logout())
    const minute = 60_000
    await jest.advanceTimersByTimeAsync(60 * minute)
    // One try a minute would make 60 in this hour, so the pauses must have grown.
    expect(requests.mock.calls.length).toBeLessThan(40)
    isDown = false
    requests.mockClear()
    await jest.advanceTimersByTimeAsync(2 * minute)
    // One call within two minutes shows both that the pauses stay short enough and that the
    // retries stop after a success.
    expect(requests).toHaveBeenCalledTimes(1)
  })
})

test('a cleanup hears whether the person has logged out, or the session has ended by itself', async () => {
  const cleanUp = jest.fn(async () => {})
  addLogoutCleanup(cleanUp)
  const { store } = start({})
  await store.dispatch(logout())
  // Goes through the handler for a refused login token, which ends the session with the reason
  // "end". Nobody has logged in here, so `person` is null both times.
  await store.dispatch(loginErrorHandler(401))
  expect(cleanUp.mock.calls).toEqual([
    [{ reason: 'logout', person: null }],
    [{ reason: 'end', person: null }],
  ])
})

test('the token of a confirmation link can not change the path of the request', async () => {
  const { store, requests } = start({ 'GET /api/v1/account/confirm/a%2F..%2Fb%3Fc': {} })
  expect(await store.dispatch(validateAccountConfirmationToken('a/../b?c'))).toBe(true)
  expect(store.getState().auth.isTokenValid).toBe(true)
  // Encoding leaves dots as they are, and a URL resolves ".." to the parent path. Such tokens are
  // turned down without a request, with undefined instead of false.
  for (const token of ['', '..'])
    expect(await store.dispatch(validateAccountConfirmationToken(token))).toBeUndefined()
  expect(requests).toHaveBeenCalledTimes(1)
  expect(store.getState().auth.tokenValidationError).toMatch('may be invalid or expired')
})

test('a link that was used up is invalid, and the form hears why', async () => {
  const { store } = start({ 'GET /api/v1/account/confirm/a': refusal(410, { message: 'Used up' }) })
  const seen: unknown[] = []
  // `isTokenValid` is false just for a moment and undefined again at the end, so the passing
  // values have to be collected.
  store.subscribe(() => seen.push(store.getState().auth.isTokenValid))
  expect(await store.dispatch(validateAccountConfirmationToken('a'))).toBe(false)
  expect(seen).toContain(false)
  expect(store.getState().auth).toMatchObject({ isTokenValid: undefined, tokenValidationError: 'Used up' })
  expect(store.getState().alerts.errors).toEqual(['Used up'])

  // Whoever is logged in without it isn't bothered.
  for (const status of ['LOADING', 'COMPLETE'] as const) {
    store.dispatch(setAutoLoginStatus(status))
    expect(await store.dispatch(validateAccountConfirmationToken('a'))).toBe(false)
  }
  // Still the one alert from the first call.
  expect(store.getState().alerts.errors).toHaveLength(1)
})

test('an account is activated, or the person hears whom to ask', async () => {
  const form = { token: 't', tos_account: true, tos_text: true, pwd: 'p', pwd_verify: 'p' }
  const path = 'POST /api/v1/account/confirm/t'
  const { store } = start({ [path]: { message: { email: 'ana@example.com' } } })
  expect(await store.dispatch(activateAccount(form))).toBe('ana@example.com')
  answerWith({ [path]: { message: {} } })
  expect(await store.dispatch(activateAccount(form))).toBeUndefined()
  expect(store.getState().auth.activationError).toMatch('contact us at support@')
})

test.each(['activate', 'reset'])('when the answer to "%s" gets lost, the password may be set', async name => {
  // The tokens with a lost response are remembered across tests, so each of the two rows needs its
  // own. The space also makes the encoding of the path matter.
  const token = `${name} once`
  const form = { token, tos_account: true, tos_text: true, pwd: 'p', pwd_verify: 'p' }
  const reset = { reset_token: token, new_password: 'p', new_password_confirmation: 'p' }
  const CONFIRM = `/api/v1/account/confirm/${encodeURIComponent(token)}`
  const usedUp = refusal(410, { message: 'This link has been used already' })
  const refusing = { 'POST /api/v1/password/reset': usedUp, [`POST ${CONFIRM}`]: usedUp }
  const { store } = start(refusing)
  const send = async () => {
    if (name === 'reset') await store.dispatch(resetPassword(reset))
    else await store.dispatch(activateAccount(form))
  }
  await send()
  // From here on the request has no answer and fails without a status, which counts as a lost
  // response.
  answerWith({})
  // Offline for one check only: the second try shows the ordinary text, and the third, online
  // again, says that the password may be set.
  jest.spyOn(network, 'getState').mockResolvedValueOnce({ type: 'none', isReachable: false })
  await send()
  await send()
  // The same 410 as in the first try now reads differently, because the token is remembered: the
  // lost request may be what used up the link.
  answerWith({ ...refusing, [`GET ${CONFIRM}`]: usedUp })
  await send()
  // The link is pressed in the e-mail once more.
  await store.dispatch(validateAccountConfirmationToken(token))
  const text = 'Your password may be set already. Try to log in with it.'
  expect(store.getState().alerts.errors).toEqual([
    'This link has been used already',
    // Offline.
    expect.stringMatching('Please try again'),
    text,
    text,
    text,
  ])
})

test('passwords are asked for and set', async () => {
  const RESET = 'POST /api/v1/password/reset'
  const { store } = start({ 'POST /api/v1/password/forgot': {}, [RESET]: { message: 'Done' } })
  // Fills in both old errors, so that finding null later proves that the action has cleared them.
  const refuse = () => {
    store.dispatch(authFailure('Wrong password'))
    store.dispatch(validateTokenFailure('Used up'))
  }
  const noRefusals = { authError: null, tokenValidationError: null }
  refuse()
  await store.dispatch(forgotPassword('ana@example.com'))
  expect(store.getState().alerts.successes).toHaveLength(1)
  expect(store.getState().auth).toMatchObject(noRefusals)
  const form = { reset_token: 't', new_password: 'new', new_password_confirmation: 'new' }
  refuse()
  expect(await store.dispatch(resetPassword(form))).toBe(true)
  expect(store.getState().auth).toMatchObject({
    ...noRefusals,
    authPassword: 'new',
    resetPasswordMessage: 'Done',
  })

  // These answers replace the earlier ones, so the request for the e-mail now fails without a text
  // of the server. `forgotPassword` therefore rejects with undefined and stores the fixed text.
  answerWith({ [RESET]: refusal(422, { message: 'Too short' }) })
  expect(await store.dispatch(resetPassword(form))).toBe(false)
  await expect(store.dispatch(forgotPassword('ana@example.com'))).rejects.toBeUndefined()
  // "Too short" was stored by `resetPassword`, and the later `forgotPassword` has cleared it. Its
  // own error survives the `clearResetPassword` that runs after it.
  expect(store.getState().auth).toMatchObject({
    resetPasswordError: null,
    isResettingPassword: false,
    forgotPasswordError: 'An unknown error occurred. Please try again.',
  })
  // `forgotPassword` shows its failure in the form and raises no alert.
  expect(store.getState().alerts.errors).toEqual(['Too short'])
})
