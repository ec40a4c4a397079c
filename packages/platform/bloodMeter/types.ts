import type { MeterEvent } from './events'

/** A reading as the meter gives it. The codes differ between iOS and Android. */
export interface RawMeterRecord {
  sampleCode: number
  /** Whole seconds since the epoch on iOS, milliseconds on Android. */
  timestamp: number
  prandialCode: number
  value: {
    /** In the meter's own unit. */
    value: number
    initialUnitCode: number
    isInfinity: boolean
    displayableValueMmol?: unknown
    displayableValueMgdl?: unknown
  }
}

/** What the events bring. Which of the fields there are depends on the event. */
export interface MeterEventPayload {
  deviceIdentifier?: string
  serialNumber?: string
  recordsCount?: number
  /** The newest first. */
  records?: RawMeterRecord[]
  didProcessCommand?: boolean
  errorCode?: number
  /** The meter's unit, after `deviceUnitRead`. */
  code?: number
  name?: string
  message?: string
}

export interface Subscription {
  remove: () => void
}

/** The commands that go to the vendor's module as they are. */
interface PlainCommands {
  stopConnecting: () => void
  readSerialNumber: () => void
  readFirmwareVersion: () => void
  readDeviceUnit: () => void
  retrieveTime: () => void
  deleteRecords: () => void
  disconnect: () => void
  shutdown: () => void
  hasDevicePairedAsCompanionDevice: () => Promise<unknown>
  requestBluetoothAuthorization: () => unknown
  getBluetoothAuthorizationStatus: (argument?: unknown) => unknown
}

/** The commands to a blood meter. They give nothing: the meter answers by events. */
export interface MeterCommands extends PlainCommands {
  on: (event: MeterEvent, handler: (payload: MeterEventPayload) => void) => Subscription
  /** Looks for one of these meters, or for any, and connects to it. */
  startConnecting: (timeoutMs?: number, deviceIdentifiers?: string[], flag?: boolean) => void
  clearDevices: () => void
  readRecords: (onlyNew?: boolean, withQualityControl?: boolean) => void
  readRecordsCount: (onlyNew?: boolean) => void
  /** In milliseconds since the epoch. */
  setTime: (time: number) => void
}

/** The vendor's native module, to which the commands go. */
export interface MeterModule extends PlainCommands {
  startConnecting: (timeoutMs: number, deviceIdentifiers: string[], flag?: boolean) => void
  removeSavedDevices: () => void
  readRecords: (withQualityControl: boolean) => void
  readNewRecords: (withQualityControl: boolean) => void
  readRecordsCount: () => void
  readNewRecordsCount: () => void
  setTime: (seconds: number) => void
}

/** Where the module's answers arrive. */
export interface MeterEventSource {
  addListener: (event: MeterEvent, listener: (payload?: any) => void) => Subscription
}
