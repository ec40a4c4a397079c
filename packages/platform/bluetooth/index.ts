import { startActivityAsync } from 'expo-intent-launcher'
import { Linking } from 'react-native'
import { BleManager, State } from 'react-native-ble-plx'
import type { Bluetooth } from './types'

let created: BleManager | undefined

/** On iOS its creation asks the person whether the app may use Bluetooth. */
const manager = () => (created ??= new BleManager())

const onChange: Bluetooth['onChange'] = listener => {
  const subscription = manager().onStateChange(listener, true)
  return () => subscription.remove()
}

export const bluetooth: Bluetooth = {
  getState: async () => manager().state(),
  getKnownState: () =>
    new Promise(resolve => {
      const unsubscribe = onChange(state => {
        if (state === State.Unknown) return
        unsubscribe()
        resolve(state)
      })
    }),
  onChange,
  // Since Android 12 the manager's own function doesn't ask anybody, and waits without end.
  turnOn: async () => {
    // `Linking.sendIntent` would ask from within the system's settings, and leave the person there.
    await startActivityAsync('android.bluetooth.adapter.action.REQUEST_ENABLE')
    if ((await manager().state()) !== State.PoweredOn) throw new Error('Bluetooth stays off')
  },
  openSettings: () => Linking.openURL('App-Prefs:Bluetooth'),
}
