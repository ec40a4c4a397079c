/*
 * Runs the saved login from end to end: a login is saved, used at the next start, and forgotten
 * again. The real actions work on a real store, while mocks replace the phone's secure storage,
 * its biometric check, the analytics and the dialogs. `start` prepares the store and the server's
 * answers, `save` puts entries on the phone, and `press` answers a dialog. The mocks are shared by
 * the tests, so they are emptied before each one. After each one, the logged events and reports
 * are searched for secrets.
 */
import { startAnalytics } from '@zelto/platform/analytics'
import { setReportSink } from '@zelto/platform/crashReporter'
import { type LoginResponse } from '@zelto/wire/session'
import { Alert } from 'react-native'
import { handleTokenExpiration } from '../../api/tokenRefresh'
import { setAutoLogin, setCredentialsSaved, setUseBiometricAuth } from '../../store/creators/appPreferences'
import { authSuccess } from '../../store/creators/auth'
import { initialAuthState } from '../../store/slices/auth'
import { type Answers, answerWith, refusal } from '../../testing/answers'
import { testStore } from '../../testing/testStore'
import { autoLogin } from './autoLogin'
import { saveCredentials } from './saveCredentials'
import { clearStoredCredentials } from './storedCredentials'
import { storeWebCredentials } from './storeWebCredentials'

/**
 * Stands for the storage of the phone. Jest moves the `jest.mock` calls above the imports and lets
 * their factories use outer variables only if the names begin with "mock".
 */
const mockEntries = new Map<string, string>()
/** The entries that another iPhone gets from a backup. */
const mockEntriesInBackups = new Set<string>()
jest.mock('expo-secure-store', () => ({
  WHEN_UNLOCKED: 5,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY: 6,
  isAvailableAsync: jest.fn(async () => true),
  getItemAsync: jest.fn(async (key: string) => mockEntries.get(key) ?? null),
  setItemAsync: jest.fn(async (key: string, value: string, options: { keychainAccessible: number }) => {
    // Writing to an existing key doesn't change whether it goes into backups. So an entry saved
    // with 5 stays in them until it is deleted, even if it is later written with 6.
    if (!mockEntries.has(key) && options.keychainAccessible === 5) mockEntriesInBackups.add(key)
    mockEntries.set(key, value)
  }),
  deleteItemAsync: jest.fn(async (key: string) => {
    mockEntries.delete(key)
    mockEntriesInBackups.delete(key)
  }),
}))
// The phone is set to Spanish, while the texts of the app are expected in English. This shows
// which of the two languages a label follows.
jest.mock('expo-localization', () => ({ getLocales: () => [{ languageTag: 'es-US' }] }))
// By default the phone has one enrolled check of type 2, which is "Face ID" on iOS, and the check
// succeeds. Tests change single answers with `mock…Once`.
jest.mock('expo-local-authentication', () => ({
  hasHardwareAsync: jest.fn(async () => true),
  isEnrolledAsync: jest.fn(async () => true),
  supportedAuthenticationTypesAsync: jest.fn(async () => [2]),
  authenticateAsync: jest.fn(async () => ({ success: true })),
  cancelAuthenticate: async () => {},
}))
const mockEvents: [name: string, properties: object][] = []
jest.mock('@amplitude/analytics-react-native', () => ({
  getUserId: () => undefined,
  init: () => ({ promise: Promise.resolve() }),
  logEvent: (...event: [string, object]) => mockEvents.push(event),
}))

type Mocks<Name extends string> = Record<Name, jest.Mock>
const secureStore: Mocks<'isAvailableAsync' | 'getItemAsync' | 'setItemAsync' | 'deleteItemAsync'> =
  jest.requireMock('expo-secure-store')
const localAuthentication: Mocks<'isEnrolledAsync' | 'authenticateAsync'> =
  jest.requireMock('expo-local-authentication')
const keychain: Mocks<'requestSharedWebCredentials' | 'setSharedWebCredentials'> =
  jest.requireMock('react-native-keychain')
const alert = jest.spyOn(Alert, 'alert')
const report = jest.fn()
/**
 * A timer only fires after the promise callbacks that are already due, and those that they add. So
 * this also waits for work that the actions start with `void`, as long as it waits for nothing but
 * promises.
 */
const settle = () => new Promise(resolve => setTimeout(resolve))

/** Presses a button of the dialog that is shown next, and gives what the dialog says. */
const press = async (text: string) => {
  // The dialog only opens after several awaited questions to the phone.
  await settle()
  // Taking the call off the list lets the next `press` find the next dialog. If none is open, this
  // line throws and the test fails.
  const [title, message, buttons] = alert.mock.calls.pop()!
  buttons!.find(button => button.text === text)!.onPress!()
  await settle()
  return [title, message]
}

/**
 * In seconds, and far in the future, so that the saved token doesn't count as expired.
 */
const EXPIRATION = 4_000_000_000
const EMAIL = 'ana@example.com'
/**
 * The storage only holds strings, so the expiration is text here. `logInWithSavedToken` makes a
 * number of it again.
 */
const byToken = {
  username: EMAIL,
  secret: 'a-token',
  refreshToken: 'a-refresh',
  tokenExpiration: `${EXPIRATION}`,
  accountType: 'applicant',
}
/**
 * These are three entries. The tests that expect a size of 3 check that none of them was deleted.
 */
const byPassword = { username: EMAIL, secret: 'a-password', accountType: 'patient' }
const answer: Partial<LoginResponse> = { user_id: 7, token: 'new-token', account_type: 'patient' }

/** Saves a login as earlier versions of the app did. */
const save = (entries: object) => {
  // Goes past `setItemAsync`, so that the entries are in the backups, where a new login must not
  // leave them.
  for (const [key, value] of Object.entries(entries)) {
    mockEntries.set(key, value)
    mockEntriesInBackups.add(key)
  }
}
const start = ({
  useBiometrics = false,
  answers = {},
}: { useBiometrics?: boolean; answers?: Answers } = {}) => {
  // Nobody is logged in, but the preferences say that a login is saved. A test that expects
  // `credentialsSaved` to be false therefore proves that something has reset it.
  const store = testStore({ auth: initialAuthState })
  store.dispatch(setUseBiometricAuth(useBiometrics))
  store.dispatch(setCredentialsSaved(true))
  store.dispatch(setAutoLogin(true))
  return { store, requests: answerWith(answers), callback: jest.fn() }
}
const eventNames = () => mockEvents.map(([name]) => name)

startAnalytics({ apiKey: 'key', appVersion: '1.0.0' })
setReportSink(report)
beforeEach(() => {
  mockEntries.clear()
  mockEntriesInBackups.clear()
  // The mock of the analytics keeps adding to this same array, so it is emptied and not replaced.
  mockEvents.length = 0
  // Only forgets the calls. The implementations stay, and so does a `mock…Once` answer that a test
  // hasn't used up: the next test would get it.
  jest.clearAllMocks()
  alert.mockImplementation(() => {})
})
afterEach(async () => {
  await settle()
  // `JSON.stringify` turns an error into `{}`, which would hide a secret in its message. Hence
  // `String`.
  const told = JSON.stringify([
    mockEvents,
    report.mock.calls.map(([error, details]) => [String(error), details]),
  ])
  if (/a-password|a-token|a-refresh|new-token/.test(told)) throw new Error(`A secret got out: ${told}`)
})

describe('saving', () => {
  const saveLogin = () =>
    saveCredentials({
      email: EMAIL,
      password: 'a-password',
      token: 'a-token',
      refreshToken: 'a-refresh',
      tokenExpiration: EXPIRATION,
      accountType: 'applicant',
    })

  test.each([
    ['Yes', { ...byPassword, accountType: 'applicant' }, true],
    ['No', byToken, false],
  ])('"%s" to the offer of a biometric check decides what is kept', async (text, kept, useBiometricAuth) => {
    // An older login by token is there first. With "Yes", its refresh token and expiration have to
    // disappear, because `toEqual` allows no further entries.
    const { store } = start()
    save(byToken)
    // Not awaited yet: the promise only resolves after the dialog has been answered, so waiting
    // here would never end.
    const saved = store.dispatch(saveLogin())
    expect(await press(text)).toEqual([
      'Use Face ID to secure your password?',
      'Face ID is a quick and secure way to access the Zelto app.',
    ])
    await saved
    expect(Object.fromEntries(mockEntries)).toEqual(kept)
    // The older entries were in the backups, and overwriting would leave them there. The set is
    // only empty if they were deleted before the new ones were written.
    expect(mockEntriesInBackups.size).toBe(0)
    expect(store.getState().appPreferences).toMatchObject({ useBiometricAuth, credentialsSaved: true })
  })

  test('without biometrics nothing is asked, and a failed write leaves nothing to log in with', async () => {
    const { store } = start()
    // Without an enrolled face or finger the protection is "none", so it is the tokens that are
    // written, and the first write fails.
    localAuthentication.isEnrolledAsync.mockResolvedValueOnce(false)
    secureStore.setItemAsync.mockRejectedValueOnce(new Error('Full'))
    await store.dispatch(saveLogin())
    // `saveCredentials` doesn't wait for the storage, so the failure may come after it has
    // resolved.
    await settle()
    expect(alert).not.toHaveBeenCalled()
    expect(store.getState().appPreferences.credentialsSaved).toBe(false)
    expect(report).toHaveBeenCalledWith(new Error('Full'), {})
  })

  // All three end as "unavailable" in `chooseProtection`: the first by the answer of the phone,
  // the others by an exception that it catches.
  test.each([
    ['without secure storage', () => secureStore.isAvailableAsync.mockResolvedValueOnce(false)],
    ['whose secure storage fails', () => secureStore.isAvailableAsync.mockRejectedValueOnce(new Error())],
    ['whose biometrics fail', () => localAuthentication.isEnrolledAsync.mockRejectedValueOnce(new Error())],
  ])('on a phone %s a dialog says so, and no login is saved', async (_name, breakPhone) => {
    const { store } = start()
    breakPhone()
    const saved = store.dispatch(saveLogin())
    expect(await press('Yes')).toEqual([
      'Password not saved',
      'Secure storage is not available on this phone',
    ])
    await saved
    expect(mockEntries.size).toBe(0)
    expect(store.getState().appPreferences).toMatchObject({ credentialsSaved: false, shouldAutoLogin: false })
  })
})

test.each([
  [false, 'renewed'],
  // With a biometric check the saved secret is the password.
  [true, 'a-token'],
])(
  'a renewed token takes the place of the saved one; with a biometric check (%s) it does not',
  async (useBiometrics, secret) => {
    const { store } = start({
      useBiometrics,
      answers: {
        'POST /api/v1/refresh_token': { token: 'renewed', refreshToken: 'r', expiration: EXPIRATION },
      },
    })
    // The same entries serve both rows. In the second one, "a-token" merely takes the place of a
    // password, which must stay as it is.
    save(byToken)
    store.dispatch(authSuccess('a-token', 1, 'a-refresh'))
    await handleTokenExpiration()
    await settle()
    expect(mockEntries.get('secret')).toBe(secret)
  },
)

describe('automatic login', () => {
  test('puts a saved token back without any request', async () => {
    const { store, requests, callback } = start()
    save(byToken)
    await store.dispatch(autoLogin(callback))
    expect(store.getState().auth).toMatchObject({
      token: 'a-token',
      refreshToken: 'a-refresh',
      tokenExpiration: EXPIRATION,
      autoLoginStatus: 'COMPLETE',
    })
    // Comparing the whole list of calls also proves that the callback ran only once.
    expect(callback.mock.calls).toEqual([['a-token', 'applicant']])
    expect(requests).not.toHaveBeenCalled()
    await settle()
    expect(eventNames()).toEqual(['Started Auto Login', 'Success Auto Login Token'])
  })

  test.each([
    ['goes on', answer, 'new-token', 'COMPLETE'],
    ['leaves the form filled in', refusal(401, {}), false, 'UNKNOWN'],
  ])('sends the password after a biometric check, and %s', async (_name, login, token, autoLoginStatus) => {
    const { store, requests, callback } = start({
      useBiometrics: true,
      answers: { 'POST /api/v1/login': login },
    })
    save(byPassword)
    await store.dispatch(autoLogin(callback))
    // In the language of the phone.
    expect(localAuthentication.authenticateAsync).toHaveBeenCalledWith(
      expect.objectContaining({ cancelLabel: 'Cancelar' }),
    )
    expect(requests.mock.calls[0]![1]!.body).toBe(`{"email":"${EMAIL}","password":"a-password"}`)
    expect(callback.mock.calls).toEqual([[token, 'patient']])
    // The password stays in the form after a refusal, so that the person can correct it, and is
    // gone from the store after a login.
    expect(store.getState().auth).toMatchObject({
      autoLoginStatus,
      authEmail: EMAIL,
      authPassword: token ? '' : 'a-password',
    })
  })

  test('a phone without the saved login, as after the restore of a backup, shows the form without an error', async () => {
    const { store, requests, callback } = start({ useBiometrics: true })
    await store.dispatch(autoLogin(callback))
    expect(requests).not.toHaveBeenCalled()
    // The account type is null because `logInWithSavedPassword` returns before it sets one.
    expect(callback.mock.calls).toEqual([[false, null]])
  })

  test('a failed check can be repeated or given up, which forgets the password', async () => {
    const { store, callback } = start({ useBiometrics: true })
    save(byPassword)
    const failure = { success: false, error: 'lockout' }
    // One failure is for the first check and one for the repeated check.
    localAuthentication.authenticateAsync.mockResolvedValueOnce(failure).mockResolvedValueOnce(failure)
    await store.dispatch(autoLogin(callback))
    expect(store.getState().auth.autoLoginStatus).toBe('UNKNOWN')
    expect(await press('Try Again')).toEqual(['Login interrupted', "Face ID Login couldn't be completed."])
    // The callback has to wait while the person can still try again. The second dialog is open
    // now.
    expect(callback).not.toHaveBeenCalled()
    expect(mockEntries.size).toBe(3)

    await press('Close')
    expect(callback.mock.calls).toEqual([[false, null]])
    expect(mockEntries.size).toBe(0)
    expect(store.getState().appPreferences).toMatchObject({
      credentialsSaved: false,
      useBiometricAuth: false,
    })
    expect(report).toHaveBeenCalledWith(expect.any(Error), { extra: { status: 'lockout' } })
    const run = ['Started Biometric Login', 'Authenticating Biometric Login', 'Failed Biometric Login']
    expect(eventNames()).toEqual([...run, 'Retrying Biometric Login', ...run, 'Closing Biometric Login'])
    expect(mockEvents.at(-1)![1]).toMatchObject({
      screen_path: 'auto_login',
      status: 'lockout',
      biometricType: 'Face ID',
    })
  })

  test('keeps the password of someone whom a new window of Android has logged in meanwhile', async () => {
    const { store, callback } = start({ useBiometrics: true })
    save(byPassword)
    localAuthentication.authenticateAsync.mockResolvedValueOnce({ success: false, error: 'app_cancel' })
    await store.dispatch(autoLogin(callback))
    // Stands for the login by the new window, while the dialog of the first check is still open.
    // "Close" must then delete nothing.
    store.dispatch(authSuccess('new-token'))
    await press('Close')
    expect(mockEntries.size).toBe(3)
  })

  test('keeps the password of someone who has removed all biometrics', async () => {
    const { store, callback } = start({ useBiometrics: true })
    save(byPassword)
    // No check takes place, so there is no `failedCheck` either: the callback runs at once,
    // without a dialog that could delete the password.
    localAuthentication.isEnrolledAsync.mockResolvedValueOnce(false)
    await store.dispatch(autoLogin(callback))
    expect(callback).toHaveBeenCalledWith(false, null)
    expect(localAuthentication.authenticateAsync).not.toHaveBeenCalled()
    expect(mockEntries.size).toBe(3)
  })

  test('asks iOS for the login of the website when nothing was saved', async () => {
    const { store, callback } = start({
      answers: { 'POST /api/v1/login': { ...answer, zelto_id: 'z', account_type: 'applicant' } },
    })
    await store.dispatch(autoLogin(callback))
    // Neither the phone nor the website has a login. "patient" is only the default that
    // `logInWithSavedToken` sets before it looks further.
    expect(callback).toHaveBeenLastCalledWith(false, 'patient')

    await storeWebCredentials(EMAIL, 'a-password')
    const [[server, username, password]] = keychain.setSharedWebCredentials.mock.calls
    expect(server).toBe('my.zelto.example')
    keychain.requestSharedWebCredentials.mockResolvedValueOnce({ server, username, password })
    await store.dispatch(autoLogin(callback))
    expect(callback).toHaveBeenLastCalledWith('new-token', 'applicant')
    await settle()
    // The first attempt only logs its start, since "Failed Auto Login" is left to phones other
    // than iPhones.
    expect(eventNames()).toEqual([
      'Started Auto Login',
      'Started Auto Login',
      'Success Auto Login Web Credentials',
    ])
  })

  test('an exception ends in a logout', async () => {
    const { store, callback } = start()
    save(byToken)
    // Reading the storage throws, so `attemptLogin` ends the session. It doesn't wait for that,
    // which is why the test has to settle before it looks at the entries.
    secureStore.getItemAsync.mockRejectedValueOnce(new Error('Locked'))
    await store.dispatch(autoLogin(callback))
    await settle()
    expect(callback.mock.calls).toEqual([[false, null]])
    expect(mockEntries.size).toBe(0)
    expect(store.getState().auth).toMatchObject({
      autoLoginStatus: 'UNKNOWN',
      loggedOutAt: expect.any(Number),
    })
    expect(mockEvents.at(-1)).toEqual([
      'Failed Auto/Biometric Login',
      expect.objectContaining({ status: 'Locked' }),
    ])
    expect(report).toHaveBeenCalledWith(new Error('Locked'), {})
  })
})

test('what could not be deleted still counts as saved', async () => {
  const { store } = start()
  // Only the first deletion fails. The action still resolves, and the flag stays true until a
  // later call has deleted the entries.
  secureStore.deleteItemAsync.mockRejectedValueOnce(new Error('Locked'))
  await store.dispatch(clearStoredCredentials())
  expect(store.getState().appPreferences.credentialsSaved).toBe(true)
  await store.dispatch(clearStoredCredentials())
  expect(store.getState().appPreferences.credentialsSaved).toBe(false)
})

// The codes start at 1 and the labels at 0. Code 3 on iOS asks for index 2 of two labels, finds
// nothing and becomes "Biometrics", while on Android index 2 is "Iris ID". Two types get the
// general name even if both are known.
test.each([
  ['ios', [1], 'Touch ID'],
  ['ios', [3], 'Biometrics'],
  ['ios', [], 'Biometrics'],
  ['android', [1], 'Fingerprint'],
  ['android', [3], 'Iris ID'],
  ['android', [1, 2], 'Biometrics'],
])('on %s the types %j are called %s', (platform, types, label) => {
  // The modules are loaded afresh in here, so the changed platform doesn't reach the other tests.
  jest.isolateModules(() => {
    require('react-native').Platform.OS = platform
    expect(require('./biometricLabel').biometricLabel(types).defaultMessage).toBe(label)
  })
})
