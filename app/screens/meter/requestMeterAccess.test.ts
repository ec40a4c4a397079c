/*
 * Runs `requestMeterAccess` against mocked permissions, dialogs, location and Bluetooth. `check`
 * queues the answers of Bluetooth, starts the request and lets the fake clock run out. It gives
 * either the result with the seconds passed, or the message of the error.
 */
import { bluetooth } from '@zelto/platform/bluetooth'
import { alert } from '@zelto/platform/dialogs'
import { isAndroid, isIOS } from '@zelto/platform/name'
import { askForMeterAccess, openAppSettings } from '@zelto/platform/permissions'
import { requestMeterAccess } from './requestMeterAccess'

jest.mock('@zelto/platform/appState')
jest.mock('@zelto/platform/bluetooth')
jest.mock('@zelto/platform/dialogs')
jest.mock('@zelto/platform/name')
jest.mock('@zelto/platform/permissions')

/**
 * Jest moves `jest.mock` above the imports, and lets its factory use an outer variable only if the
 * name begins with `mock`.
 */
let mockIsLocationOn: boolean
jest.mock('expo-location', () => ({
  hasServicesEnabledAsync: async () => false,
  // Asks the person to turn it on, and rejects if they refuse (LocationModule.kt in expo-location).
  enableNetworkProviderAsync: async () => {
    if (!mockIsLocationOn) throw new Error('Refused')
  },
}))

beforeEach(() => void jest.mocked(askForMeterAccess).mockResolvedValue('granted'))

/** Runs the check, the person accepting or declining each dialog, and gives its result with the seconds that it took. */
const check = async (
  platform: 'ios' | 'android',
  states: string[],
  isLocationOn = true,
  does: 'accepts' | 'declines' = 'accepts',
) => {
  jest.useFakeTimers()
  jest.mocked(isAndroid).mockReturnValue(platform === 'android')
  jest.mocked(isIOS).mockReturnValue(platform === 'ios')
  mockIsLocationOn = isLocationOn
  // `offerSettings` puts "Cancel" first and the settings last, so index 0 declines and -1 accepts.
  jest
    .mocked(alert)
    .mockImplementation((_title, _message, buttons) => buttons?.at(does === 'accepts' ? -1 : 0)?.onPress?.())
  const getState = jest.mocked(bluetooth.getState)
  for (const state of states) getState.mockResolvedValueOnce(state)
  // Both questions draw from one queue. "PoweredOff", "PoweredOff", "PoweredOn" answer the first
  // `getState`, then `getKnownState`, then the last `getState`.
  jest.mocked(bluetooth.getKnownState).mockImplementation(getState)
  for (const ask of [openAppSettings, bluetooth.openSettingsIOS, bluetooth.turnOnAndroid])
    jest.mocked(ask).mockResolvedValue()

  // `Date.now` follows the fake clock, so the wait of `SETTLING_MS` counts as exactly 2, and a
  // path without it as 0.
  const start = Date.now()
  const result = requestMeterAccess().then(
    isGranted => [isGranted, (Date.now() - start) / 1000],
    ({ message }: Error) => [message],
  )
  await jest.runAllTimersAsync()
  // Drops answers that weren't used, which would otherwise reach the next case.
  getState.mockReset()
  return result
}

// Android waits 2 seconds even if Bluetooth was on, iOS only if it wasn't. An empty list means
// that the check ends before it asks about Bluetooth.
test.each<['ios' | 'android', string[], boolean, unknown[]]>([
  ['ios', ['PoweredOn'], true, [true, 0]],
  ['android', ['PoweredOn'], true, [true, 2]],
  ['android', [], false, [false, 0]],
  ['ios', ['Unauthorized', 'PoweredOn'], true, [true, 2]],
  ['ios', ['Unauthorized', 'Unauthorized'], true, [false, 0]],
  ['ios', ['Unknown', 'PoweredOn'], true, [true, 2]],
  ['ios', ['PoweredOff', 'PoweredOff', 'PoweredOn'], true, [true, 2]],
  ['android', ['PoweredOff', 'PoweredOff', 'PoweredOff'], true, [false, 0]],
  [
    'ios',
    ['Resetting', 'Unsupported'],
    true,
    ['Bluetooth irregular state while pairing zelto device: Resetting'],
  ],
])('on %s, with the states of Bluetooth %j and location: %j', async (platform, states, isOn, expected) => {
  expect(await check(platform, states, isOn)).toEqual(expected)
})

test.each([
  ['a refused permission ends the check', 'accepts', ['refused'], false],
  ['one that was refused for good can be granted in the settings', 'accepts', ['blocked', 'granted'], true],
  ['or is refused there, too', 'accepts', ['blocked', 'blocked'], false],
  ['whoever declines that is not asked again', 'declines', ['blocked'], false],
] as const)('%s', async (_name, does, answers, isGranted) => {
  // The reset also removes the default "granted", so only the listed answers are left.
  const ask = jest.mocked(askForMeterAccess).mockReset()
  for (const answer of answers) ask.mockResolvedValueOnce(answer)
  expect(await check('android', isGranted ? ['PoweredOn'] : [], true, does)).toEqual([
    isGranted,
    isGranted ? 2 : 0,
  ])
  expect(ask).toHaveBeenCalledTimes(answers.length)
})
