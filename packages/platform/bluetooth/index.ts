import { startActivityAsync } from 'expo-intent-launcher'
import { Linking } from 'react-native'
import { BleManager, State } from 'react-native-ble-plx'
import type { Bluetooth } from './types'

let manager: BleManager | undefined

/** Creates the manager on first use, because iOS then asks the person whether the app may use Bluetooth. */
const getManager = () => (manager ??= new BleManager())

const onChange: Bluetooth['onChange'] = listener => {
  const emitCurrentState = true
  const subscription = getManager().onStateChange(listener, emitCurrentState)
  return () => subscription.remove()
}

export const bluetooth: Bluetooth = {
  getState: async () => getManager().state(),

  getKnownState: () =>
    new Promise(resolve => {
      // The listener is never called before `onChange` returns (`onStateChange` in BleManager.js).
      const unsubscribe = onChange(state => {
        if (state === State.Unknown) return
        unsubscribe()
        resolve(state)
      })
    }),

  onChange,

  // Opens Android's own question. The two simpler ways don't work: since Android 12 `BleManager.enable` neither asks the
  // person nor turns Bluetooth on, and never resolves. `Linking.sendIntent` would show the question on top of the
  // system's settings, and leave the person there.
  turnOnAndroid: async () => {
    await startActivityAsync('android.bluetooth.adapter.action.REQUEST_ENABLE')
    if ((await getManager().state()) !== State.PoweredOn) throw new Error('Bluetooth stays off')
  },

  openSettingsIOS: () => Linking.openURL('App-Prefs:Bluetooth'),
}
