/*
 * Runs the phone's `bluetooth` with Android's question and methods of the `BleManager` prototype
 * mocked, so each test decides which state is reported and when.
 */
import { startActivityAsync } from 'expo-intent-launcher'
import { BleManager, State } from 'react-native-ble-plx'
import { bluetooth } from '.'

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn() }))

test('the state is known once the person has answered the question of iOS', async () => {
  let tell = (_state: string) => {}
  const remove = jest.fn()
  jest.spyOn(BleManager.prototype, 'onStateChange').mockImplementation(listener => {
    tell = listener as typeof tell
    return { remove }
  })
  // Subscribes before it returns, so `tell` is already the real listener on the next line.
  const state = bluetooth.getKnownState()
  tell('Unknown')
  expect(remove).not.toHaveBeenCalled()
  tell('Unauthorized')
  expect(await state).toBe('Unauthorized')
  expect(remove).toHaveBeenCalledTimes(1)
})

test.each([true, false])(
  'Bluetooth is on once people have answered Android, if they agree: %s',
  async agrees => {
    const state = jest.spyOn(BleManager.prototype, 'state').mockResolvedValue(State.Unknown)
    jest.mocked(startActivityAsync).mockImplementation(async () => {
      // The state changes only while the question is open, so `turnOnAndroid` has to read it
      // afterwards. It judges by that state and ignores `resultCode`.
      if (agrees) state.mockResolvedValue(State.PoweredOn)
      return { resultCode: agrees ? -1 : 0 }
    })
    const isOn = bluetooth.turnOnAndroid().then(
      () => true,
      () => false,
    )
    expect(await isOn).toBe(agrees)
  },
)
