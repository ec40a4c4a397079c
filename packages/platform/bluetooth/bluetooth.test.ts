import { BleManager } from 'react-native-ble-plx'
import { bluetooth } from '.'

test('the state is known once the person has answered the question of iOS', async () => {
  let tell = (_state: string) => {}
  const remove = jest.fn()
  jest.spyOn(BleManager.prototype, 'onStateChange').mockImplementation(listener => {
    tell = listener as typeof tell
    return { remove }
  })
  const state = bluetooth.getKnownState()
  tell('Unknown')
  expect(remove).not.toHaveBeenCalled()
  tell('Unauthorized')
  expect(await state).toBe('Unauthorized')
  expect(remove).toHaveBeenCalledTimes(1)
})
