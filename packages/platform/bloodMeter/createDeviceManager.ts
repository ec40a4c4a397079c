import { isIOS } from '../name'
import { BloodMeterUnit } from './codes'
import type { MeterEvent } from './events'
import type { MeterCommands, MeterEventPayload, MeterEventSource, MeterModule } from './types'

const CONNECTING_MS = 30_000

const getPayloadMapper =
  (event: MeterEvent) =>
  (payload: any = {}): MeterEventPayload =>
    event === 'deviceUnitRead' ? BloodMeterUnit.fromCode(payload.unitCode) : payload

/** Passes the commands on to a module, which may lack some of them. */
export const createDeviceManager = (
  module: Partial<MeterModule>,
  events: MeterEventSource,
): MeterCommands => ({
  on: (event, handler) => {
    const toPayload = getPayloadMapper(event)
    return events.addListener(event, payload => handler(toPayload(payload ?? undefined)))
  },
  startConnecting: (timeoutMs = CONNECTING_MS, deviceIdentifiers = [], flag = false) =>
    // The native function takes exactly as many arguments as its platform has.
    isIOS()
      ? module.startConnecting?.(timeoutMs, deviceIdentifiers)
      : module.startConnecting?.(timeoutMs, deviceIdentifiers, flag),
  stopConnecting: () => module.stopConnecting?.(),
  readSerialNumber: () => module.readSerialNumber?.(),
  readFirmwareVersion: () => module.readFirmwareVersion?.(),
  readDeviceUnit: () => module.readDeviceUnit?.(),
  clearDevices: () => module.removeSavedDevices?.(),
  readRecords: (onlyNew = true, withQualityControl = false) =>
    onlyNew ? module.readNewRecords?.(withQualityControl) : module.readRecords?.(withQualityControl),
  readRecordsCount: (onlyNew = true) =>
    onlyNew ? module.readNewRecordsCount?.() : module.readRecordsCount?.(),
  setTime: time => module.setTime?.(Math.trunc(time / 1000)),
  retrieveTime: () => module.retrieveTime?.(),
  deleteRecords: () => module.deleteRecords?.(),
  disconnect: () => module.disconnect?.(),
  shutdown: () => module.shutdown?.(),
  hasDevicePairedAsCompanionDevice: async () =>
    isIOS() ? null : module.hasDevicePairedAsCompanionDevice?.(),
  requestBluetoothAuthorization: () => module.requestBluetoothAuthorization?.(),
  getBluetoothAuthorizationStatus: argument => module.getBluetoothAuthorizationStatus?.(argument),
})
