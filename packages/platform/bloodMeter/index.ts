import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native'
import { createDeviceManager } from './createDeviceManager'
import { KMEvents } from './events'
import type { MeterModule } from './types'

export * from './shared'

/** Answers for the vendor's module in a build without it: no search finds a meter. */
const missingModule: Partial<MeterModule> = {
  startConnecting: () => setTimeout(() => DeviceEventEmitter.emit(KMEvents.bluetoothUnavailable)),
}

const { KMRNDeviceManager, KMRNEventEmitter } = NativeModules

/** The commands to the blood meter, and its answers. */
export const DeviceManager = createDeviceManager(
  KMRNDeviceManager ?? missingModule,
  KMRNEventEmitter ? new NativeEventEmitter(KMRNEventEmitter) : DeviceEventEmitter,
)

/** Whether the readings are made up, as they are in the browser. */
export const isSimulated: boolean = false
