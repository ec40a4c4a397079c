/*
 * Checks what remains on a phone of one person's data after a logout, an ended session, a restart
 * or another person's login. Fake secure storage, cookies and files live outside the store, so
 * they outlast the replacement of the store that stands for a restart. `startPhoneOfAna` builds
 * the state at the start, the steps of a table row then run one after another, and `left` reads
 * what is still there. Two further tests make cleanups fail or hang, and expect logins and logouts
 * to get through all the same.
 */
import { URGENCY_BANNER_KEY } from '@zelto/chat/banners/urgencyBannerKey'
import { RECENT_SEARCHES_KEY } from '@zelto/experiences/assistant/recentSearchesKey'
import { marketing } from '@zelto/platform/marketing'
import { storage } from '@zelto/platform/storage'
import { webCredentials } from '@zelto/platform/webCredentials'
import { type LoginResponse } from '@zelto/wire/session'
import { LOGOUT_API_ENDPOINT } from '../../api/endpoints'
import { getDraft, saveDraft } from '../../storage/drafts'
import { encryptedFlags, removeEncryptedItem } from '../../storage/encryptedItems'
import { setAutoLogin, setUseBiometricAuth } from '../../store/creators/appPreferences'
import { registerPushNotificationsSuccess } from '../../store/creators/notifications'
import { initialAuthState } from '../../store/slices/auth'
import { answerWith } from '../../testing/answers'
import { testStore } from '../../testing/testStore'
import { epLogin } from '../epLogin'
import { autoLogin } from '../savedLogin/autoLogin'
import { handleLogin } from './handleLogin'
import { endSession, logout } from './logout'

/**
 * Jest moves `jest.mock` calls above the imports, and lets their factories use outer variables
 * only if the names begin with "mock". The map is read inside the functions, so it exists by the
 * time they are called.
 */
const mockSecrets = new Map<string, string>()
jest.mock('expo-secure-store', () => ({
  isAvailableAsync: async () => true,
  getItemAsync: async (key: string) => mockSecrets.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockSecrets.set(key, value),
  deleteItemAsync: async (key: string) => void mockSecrets.delete(key),
}))
jest.mock('expo-local-authentication', () => ({
  hasHardwareAsync: async () => false,
  isEnrolledAsync: async () => true,
  supportedAuthenticationTypesAsync: async () => [1],
  authenticateAsync: async () => ({ success: true }),
  cancelAuthenticate: async () => {},
}))
const mockCookies = new Set<string>()
/**
 * Called through an arrow function in the mock below, so that it's looked up at each call, and a
 * test can replace its implementation.
 */
const mockClearCookies = jest.fn(async () => mockCookies.clear())
jest.mock('@preeternal/react-native-cookie-manager', () => ({ clearAll: () => mockClearCookies() }))
const mockFiles = new Set<string>()
jest.mock('@zelto/platform/fileTransfer', () => ({ disposeTransferSession: async () => mockFiles.clear() }))
jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)

const IDS: Record<string, number> = { ana: 1, ben: 2 }
const emailOf = (name: string) => `${name}@example.com`

/**
 * `restart` and `update` replace the store. Steps must therefore read this variable when they run,
 * not when the table is built.
 */
let store: ReturnType<typeof testStore>
let requests: ReturnType<typeof answerWith>

/** Something that happens to the phone. */
type Step = () => Promise<unknown>

const logsIn =
  (name: string): Step =>
  () =>
    store.dispatch(handleLogin(emailOf(name), 'secret'))
const comesBackByFingerprint: Step = () => {
  store.dispatch(setUseBiometricAuth(true))
  return store.dispatch(autoLogin(() => {}))
}
const takesSharedLogin: Step = async () => {
  // Without this, Ana's saved login would still be there for the automatic login to find.
  mockSecrets.clear()
  jest.spyOn(webCredentials, 'request').mockResolvedValue({ username: emailOf('ben'), password: 'secret' })
  await store.dispatch(autoLogin(() => {}))
}
const signsUp: Step = () => epLogin({ user: { primary_email: emailOf('ben') }, language: 'en' } as never)
const logsOut: Step = () => store.dispatch(logout())
const sessionEnds: Step = () => store.dispatch(endSession())
/**
 * Only the two slices passed on survive, so nobody is logged in afterwards. The fake services keep
 * their contents.
 */
const restart: Step = async () => {
  const { notifications, appPreferences } = store.getState()
  store = testStore({ auth: initialAuthState, notifications, appPreferences })
}

/** The version before has stored another id. */
const update: Step = async () => {
  const { notifications, appPreferences } = store.getState()
  // Without `person`, the phone's owner can be recognised only by `userId`. It is 1, which matches
  // Ana's next login but not Ben's, whose ID is 2.
  const stored = { ...notifications, person: null, userId: IDS.ana }
  store = testStore({ auth: initialAuthState, notifications: stored, appPreferences })
}

/** A phone that Ana has used for a while. */
const startPhoneOfAna = async () => {
  for (const kept of [mockSecrets, mockCookies, mockFiles]) kept.clear()
  await storage.removeItem('root')
  await removeEncryptedItem(encryptedFlags.cookieOwner)
  requests = answerWith({
    'POST /api/v1/login': ({ body }: { body: string }): LoginResponse => {
      const [name] = JSON.parse(body).email.split('@')
      // Set while the request is answered, as a server would do it. A deletion of cookies that
      // came after the answer would take this one too.
      mockCookies.add(`login of ${name}`)
      return {
        user_id: IDS[name]!,
        zelto_id: name,
        token: `token of ${name}`,
        expiration: 4_000_000_000,
        refresh_token: 'refresh',
        no_auto_login: false,
        account_type: 'patient',
      }
    },
    'POST /api/v1/users': () => {
      mockCookies.add('login of ben')
      return new Response('{}', { status: 201, headers: { 'x-zelto-token': 'token of ben' } })
    },
  })
  store = testStore({ auth: initialAuthState })
  // Has to come before the login, since `handleLogin` reads "Remember Me" at its start and
  // otherwise saves nothing.
  store.dispatch(setAutoLogin(true))
  await logsIn('ana')()
  store.dispatch(registerPushNotificationsSuccess({ channel: { address: 'a' } } as never))
  // Added after the login, which deletes the cookies itself: no owner is stored at that point, so
  // they count as somebody else's.
  mockCookies.add('page')
  mockFiles.add('lab.pdf')
  await storage.setItem(RECENT_SEARCHES_KEY, 'rice')
  await storage.setItem(URGENCY_BANNER_KEY, 'today')
  saveDraft(IDS.ana!, 'chatMessage', 'Hello')
}

/** What is there of Ana. */
const left = async () => {
  const found = {
    notifications: store.getState().notifications.address === 'a',
    login: mockSecrets.get('username') === emailOf('ana'),
    cookies: mockCookies.has('page'),
    files: mockFiles.size,
    searches: await storage.getItem(RECENT_SEARCHES_KEY),
    banner: await storage.getItem(URGENCY_BANNER_KEY),
    draft: getDraft(IDS.ana!, 'chatMessage'),
  }
  // Keeps the names whose value is truthy, in the order above. One file gives "files", none gives
  // nothing. The expected lists must follow the same order, because `toEqual` compares arrays by
  // position.
  return Object.entries(found).flatMap(([name, isFound]) => (isFound ? name : []))
}

const ALL = ['notifications', 'login', 'cookies', 'files', 'searches', 'banner', 'draft']

// Each row holds a title, the names that `left` should return, and the steps. The draft goes only
// with a logout, as it is filed under Ana's ID. The banner also outlasts a session that ends by
// itself, but not Ben's login.
test.each<[string, string[], ...Step[]]>([
  ['Ana logs out', [], logsOut],
  ['her session ends by itself', ['notifications', 'banner', 'draft'], sessionEnds],
  ['she logs in again after that', ['notifications', 'banner', 'draft'], sessionEnds, logsIn('ana')],
  ['the app starts again', ALL, restart],
  ['she logs in after a restart', ALL, restart, logsIn('ana')],
  ['she comes back by her fingerprint', ALL, restart, comesBackByFingerprint],
  ['she logs in after an update of the app', ALL, update, logsIn('ana')],
  ['Ben logs in after an update', ['draft'], update, logsIn('ben')],
  ['Ben logs in after a restart', ['draft'], restart, logsIn('ben')],
  ['Ben logs in after her session has ended', ['draft'], sessionEnds, logsIn('ben')],
  ['Ben takes the login that iOS has for him', ['draft'], restart, takesSharedLogin],
  ['Ben signs up', ['draft'], restart, signsUp],
])('when %s, there is left of Ana: %j', async (_name, expected, ...steps) => {
  await startPhoneOfAna()
  for (const step of steps) await step()
  expect(await left()).toEqual(expected)
})

test('a clean-up that fails stops no login, and takes nothing of what came with it', async () => {
  await startPhoneOfAna()
  await restart()
  jest.spyOn(marketing, 'changeUser').mockRejectedValueOnce(new Error('No service'))
  jest.spyOn(storage, 'removeItem').mockRejectedValueOnce(new Error('No storage'))
  expect(await logsIn('ben')()).toBe(true)
  // The login doesn't wait until it is saved.
  await new Promise(resolve => setTimeout(resolve))
  // Ana's two cookies went before the request, and Ben's came with the answer. The cleanup for a
  // successor leaves cookies alone, so his stays.
  expect([...mockCookies]).toEqual(['login of ben'])
  expect(Object.fromEntries(mockSecrets)).toMatchObject({ username: emailOf('ben'), secret: 'token of ben' })
  expect(store.getState()).toMatchObject({
    auth: { token: 'token of ben' },
    appPreferences: { credentialsSaved: true, shouldAutoLogin: true },
    // The phone still has to give up the address to which her notifications go.
    notifications: { person: 'ben', address: null, hasOldAddress: true },
  })
})

test('a service of the phone that never answers holds up neither a login nor a logout', async () => {
  await startPhoneOfAna()
  await restart()
  // Only after the set-up, during which nothing would move the fake clock forward.
  jest.useFakeTimers()
  const never = () => new Promise<never>(() => {})
  jest.spyOn(marketing, 'changeUser').mockImplementation(never)
  mockClearCookies.mockImplementation(never)
  // Not awaited yet: the clock stands still until it is advanced, so waiting here for a time limit
  // would never end.
  const login = logsIn('ben')()
  await jest.advanceTimersByTimeAsync(10_000)
  expect(await login).toBe(true)
  const end = logsOut()
  await jest.advanceTimersByTimeAsync(10_000)
  await end
  // The request that ends the session still goes out, although the deletion of the cookies never
  // finishes.
  expect(requests.mock.lastCall![0]).toContain(LOGOUT_API_ENDPOINT)
  jest.useRealTimers()
})
