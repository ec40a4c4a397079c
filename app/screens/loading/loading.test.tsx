/*
 * Tests the way from the login to the tabs: failed loads of the profile, a patient without a plan,
 * and drafts that are still being read. The store's initial state decides where each test starts,
 * and mocked answers stand in for the back end. Whether the tabs are open is read from the root in
 * `shellState`, because they replace the screen under test.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native'
import { encryptedStorage } from '@zelto/platform/encryptedStorage'
import { setRoot } from '@zelto/platform/navigation'
import { shellState } from '@zelto/platform/navigation/shellState'
import { SafeAreaView } from '@zelto/platform/safeArea'
import { storage } from '@zelto/platform/storage'
import { graphqlClientOf } from '../../api/graphqlLink'
import { FULL_LOADING_USER_DATA_ROOT } from '../../navigation/layouts'
import { selectInitial } from '../../navigation/rootLayout'
import { BOTTOM_TABS_LAYOUT } from '../../navigation/screenIds'
import { getDraft } from '../../storage/drafts'
import { getUserProfileSuccessGQL } from '../../store/creators/user'
import { FetchingStatus } from '../../store/fetchingStatus'
import { initialAuthState } from '../../store/slices/auth'
import { initialUserState } from '../../store/slices/user'
import { refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import LoadingDataScreen from './LoadingDataScreen'
import LoadingPatientDataInterstitial from './LoadingPatientDataInterstitial'

test('after two attempts and two more the person is told to restart the app or can log out, and stored data is deleted', async () => {
  graphqlClientOf('token', 'http://localhost:3000')
  const { requests } = renderScreen(<LoadingPatientDataInterstitial />, {
    state: { auth: { ...initialAuthState, token: 'token' } },
    answers: { 'POST /graphql': refusal(500, {}) },
  })
  // Gives the purge something to remove: `push` must be missing from what is stored at the end.
  await storage.setItem('root', '{"notifications":{"push":[]}}')
  const tryAgain = await screen.findByText('Try Again')
  // They never change places, so that a second press can't log out.
  const expectBothButtons = () => expect(JSON.stringify(screen.toJSON())).toMatch(/Try Again.*Log out/)
  expectBothButtons()
  fireEvent.press(tryAgain)
  // Still two right after the press, since the next request goes out later. The press raises the
  // limit from 2 to 2 + 2 = 4.
  expect(requests).toHaveBeenCalledTimes(2)
  expect(await screen.findByText(/closing the app and re-opening/)).toBeTruthy()
  expectBothButtons()
  // Four is the new limit, so no fifth load may follow.
  expect(requests).toHaveBeenCalledTimes(4)
  // All but what the next start needs to log in by itself, or to keep notifications from who must not get them.
  expect(JSON.parse((await storage.getItem('root'))!)).toEqual({
    appPreferences: { credentialsSaved: false, shouldAutoLogin: false },
    notifications: {
      person: null,
      isTurnedOff: false,
      isRegistered: false,
      address: null,
      hasOldAddress: false,
    },
  })
})

test('a patient without a care plan reads so, until there is one', async () => {
  const { store, requests } = renderScreen(<LoadingDataScreen />, {
    state: {
      auth: { ...initialAuthState, token: 'token' },
      user: { ...initialUserState, zeltoId: 'z', fetchStatus: FetchingStatus.LOADED },
    },
    answers: { 'GET /flags': {}, 'POST /graphql': refusal(500, {}) },
  })
  // No top bar keeps it clear of the phone's clock.
  expect(within(screen.UNSAFE_getByType(SafeAreaView)).getByText('No Plan')).toBeTruthy()
  expect(screen.getByText('Log out')).toBeTruthy()
  fireEvent.press(screen.getByText('Try Again'))
  await waitFor(() =>
    expect(requests.mock.calls.some(([url]) => String(url).endsWith('/graphql'))).toBe(true),
  )
  // The reload has taken the profile out of the `LOADED` state, and the notice depends on that
  // state.
  expect(screen.queryByText('No Plan')).toBeNull()
  const currentPlanDefinition = { name: { value: 'reversal' as const } }
  // The back end refuses each GraphQL request in this test, so the profile with a plan is put into
  // the store by hand.
  act(() => void store.dispatch(getUserProfileSuccessGQL({ currentPlanDefinition })))
  await waitFor(() => expect(JSON.stringify(shellState.get().root)).toContain(BOTTOM_TABS_LAYOUT))
})

test('the tabs wait for what the patient was writing when the app ended', async () => {
  // A placeholder until the promise below is created; its executor runs at once and puts the real
  // `resolve` here. Reading the storage then stays pending until the test calls `answer`.
  let answer = (_text: string) => {}
  jest.spyOn(encryptedStorage, 'getItem').mockReturnValue(new Promise(resolve => (answer = resolve)))
  const areTabsOpen = () => JSON.stringify(shellState.get().root).includes(BOTTOM_TABS_LAYOUT)
  // Starts from a root without tabs, whatever an earlier test has left, so that the check for tabs
  // means something.
  await setRoot(selectInitial(FULL_LOADING_USER_DATA_ROOT))
  const currentPlanDefinition = { name: { value: 'reversal' as const } }
  const user = { ...initialUserState, userId: 1, zeltoId: 'z', currentPlanDefinition }
  renderScreen(<LoadingDataScreen />, {
    state: { user: { ...user, fetchStatus: FetchingStatus.LOADED } },
    answers: { 'GET /flags': {} },
  })
  // Time for the tabs to open too early. Profile and plan are there from the start, so the drafts
  // are what holds them back.
  await settle(50)
  expect(areTabsOpen()).toBe(false)
  answer('{"chatMessage":"Since Monday"}')
  await waitFor(() => expect(areTabsOpen()).toBe(true))
  // The draft must be readable under the user's id, 1, by the time the tabs are open.
  expect(getDraft(1, 'chatMessage')).toBe('Since Monday')
})
