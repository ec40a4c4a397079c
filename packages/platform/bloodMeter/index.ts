import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native'
import { createDeviceManager } from './createDeviceManager'
import { KMEvents } from './events'
import type { MeterModule } from './types'

export * from './shared'

const { KMRNDeviceManager, KMRNEventEmitter } = NativeModules

/**
 * For builds without the vendor's native module: each search for a meter ends at once, as on a phone without Bluetooth.
 */
const missingModule: Partial<MeterModule> = {
  startConnecting: () => setTimeout(() => DeviceEventEmitter.emit(KMEvents.bluetoothUnavailable)),
}

/** Sends commands to the blood meter. The meter answers by events. */
export const DeviceManager = createDeviceManager(
  KMRNDeviceManager ?? missingModule,
  KMRNEventEmitter ? new NativeEventEmitter(KMRNEventEmitter) : DeviceEventEmitter,
)

/** Whether readings of the meter are made up, as in browsers. */
export const isSimulated: boolean = false
