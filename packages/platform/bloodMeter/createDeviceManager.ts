import { isIOS } from '../name'
import { BloodMeterUnit } from './codes'
import type { MeterEvent } from './events'
import type { MeterCommands, MeterEventPayload, MeterEventSource, MeterModule } from './types'

const DEFAULT_TIMEOUT_MS = 30_000

/** Most payloads are passed on as they are. The unit of the meter arrives as a code, and gets its name here. */
const getPayloadMapper =
  (event: MeterEvent) =>
  (payload?: any): MeterEventPayload => {
    if (event === 'deviceUnitRead') return BloodMeterUnit.fromCode(payload?.unitCode)
    return payload ?? {}
  }

/**
 * Creates the object by which the app talks to the blood meter. Each command is passed on to the vendor's native
 * module, or to the simulated one in browsers. A command that the module doesn't have does nothing.
 */
export const createDeviceManager = (
  module: Partial<MeterModule>,
  events: MeterEventSource,
): MeterCommands => ({
  on: (event, handler) => {
    const mapPayload = getPayloadMapper(event)
    return events.addListener(event, payload => handler(mapPayload(payload)))
  },
  startConnecting: (timeoutMs = DEFAULT_TIMEOUT_MS, deviceIdentifiers = [], undocumentedFlag = false) => {
    // Only Android's native function has the flag, and React Native refuses a call with more or fewer arguments than the
    // native function has.
    if (isIOS()) module.startConnecting?.(timeoutMs, deviceIdentifiers)
    else module.startConnecting?.(timeoutMs, deviceIdentifiers, undocumentedFlag)
  },
  stopConnecting: () => module.stopConnecting?.(),
  readSerialNumber: () => module.readSerialNumber?.(),
  readFirmwareVersion: () => module.readFirmwareVersion?.(),
  readDeviceUnit: () => module.readDeviceUnit?.(),
  clearDevices: () => module.removeSavedDevices?.(),
  readRecords: (onlyNew = true, withQualityControl = false) =>
    onlyNew ? module.readNewRecords?.(withQualityControl) : module.readRecords?.(withQualityControl),
  readRecordsCount: (onlyNew = true) =>
    onlyNew ? module.readNewRecordsCount?.() : module.readRecordsCount?.(),
  // The meter's clock counts in whole seconds.
  setTime: time => module.setTime?.(Math.trunc(time / 1000)),
  retrieveTime: () => module.retrieveTime?.(),
  deleteRecords: () => module.deleteRecords?.(),
  disconnect: () => module.disconnect?.(),
  shutdown: () => module.shutdown?.(),
  // Companion devices are a feature of Android, so an iPhone has no answer.
  hasDevicePairedAsCompanionDevice: async () =>
    isIOS() ? null : module.hasDevicePairedAsCompanionDevice?.(),
  requestBluetoothAuthorization: () => module.requestBluetoothAuthorization?.(),
  getBluetoothAuthorizationStatus: undocumentedArgument =>
    module.getBluetoothAuthorizationStatus?.(undocumentedArgument),
})
