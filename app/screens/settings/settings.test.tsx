/*
 * Drives the settings menu through its rendered texts and switches, with the answers of the back
 * end given by each test. `open` renders the menu for a plan and waits for it to settle, then
 * `switches` reads which settings are offered and in what order. The last test goes on to press a
 * button and checks the store as well as the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { ActionSheetIOS } from 'react-native'
import { setShowPairDeviceCallout } from '../../store/creators/appPreferences'
import { setPairedMeter } from '../../store/creators/zeltoMeter'
import { selectShowPairDeviceCallout } from '../../store/slices/appPreferences'
import { initialUserState } from '../../store/slices/user'
import { selectIsZeltoMeterPaired } from '../../store/slices/zeltoMeter'
import { type Answers } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import { SettingsMenu } from './SettingsMenu'

/**
 * These two requests load separately, so a test can answer one and leave out the other.
 */
const COMMUNITY = 'GET /api/v1/user_settings'
const REMINDERS = 'GET /api/v1/user/patient_system_properties/action_list_notifications_enabled'

const LIKES_ON = { name: 'notification:community:like', value: 'enabled' }

/** Waits until the screen is idle, and has loaded. */
const open = async (plan: 'reversal' | 'diabetes-management', answers: Answers, hasMeter = false) => {
  // The plan decides whether the community settings appear, and `hasMeter` whether the meter
  // starts as paired.
  const user = {
    ...initialUserState,
    currentPlanDefinition: { name: { value: plan } },
    hasZeltoMeterDevice: hasMeter,
  }
  const shown = renderScreen(<SettingsMenu />, { state: { user }, answers })
  await settle(150)
  return shown
}

/**
 * The labels come in the order of rendering, so the tests check the order as well.
 */
const switches = () => screen.getAllByRole('switch').map(({ props }) => props.accessibilityLabel)
const PUSH = 'Receive Push Notifications'
const LIKES = 'Likes on my posts and comments'
const ACTIONS = 'Reminders to complete my action list'

test('what could not be loaded can be tried again, beside what was', async () => {
  // Only the reminders have an answer here, so the community settings fail to load and the button
  // to try again appears.
  const answers: Answers = { [REMINDERS]: {} }
  await open('reversal', answers)
  expect(switches()).toEqual([PUSH, ACTIONS])
  // Changes the object that `open` was given, so the second attempt finds an answer. The entry
  // whose name is null must not yield a switch or break the others.
  answers[COMMUNITY] = [{ ...LIKES_ON, name: null }, LIKES_ON]
  fireEvent.press(screen.getByText('Try Again'))
  await settle(150)
  expect(switches()).toEqual([PUSH, LIKES, ACTIONS])
  expect(screen.queryByText('Try Again')).toBeNull()
})

test('who has no community switches nothing of it', async () => {
  // The back end does send a community setting here, so it is the plan that keeps its switch away.
  await open('diabetes-management', {
    [COMMUNITY]: [LIKES_ON],
    [REMINDERS]: {},
  })
  expect(switches()).toEqual([PUSH, ACTIONS])
})

test('the meter is only forgotten if the person says so', async () => {
  const { store } = await open('diabetes-management', {}, true)
  expect(screen.getByText('N/A')).toBeTruthy()
  // The space at the end is trimmed before the number is printed, and the first two digits go into
  // brackets: `2140718301 ` becomes `(21) 40718301`.
  act(() => void store.dispatch(setPairedMeter('device', '2140718301 ')))
  // Starts from false, so that a true after forgetting can only come from that action.
  act(() => void store.dispatch(setShowPairDeviceCallout(false)))
  expect(screen.getByText('(21) 40718301')).toBeTruthy()
  const choose = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
  // Option 1 cancels and option 0 forgets. Cancelling has to come first, as the button is gone
  // once the meter is forgotten.
  for (const [option, isPaired] of [
    [1, true],
    [0, false],
  ] as const) {
    choose.mockImplementation((_options, callback) => callback(option))
    fireEvent.press(screen.getByText('Forget this device'))
    // Longer than the 1000 ms in which the button ignores further presses, or the second round's
    // press would do nothing.
    await settle(1100)
    expect(selectIsZeltoMeterPaired(store.getState())).toBe(isPaired)
    // Today offers to pair the next one.
    expect(selectShowPairDeviceCallout(store.getState())).toBe(!isPaired)
  }
  expect(screen.getByText('N/A')).toBeTruthy()
})
