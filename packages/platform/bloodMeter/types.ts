import type { MeterEvent } from './events'

/**
 * A reading as the vendor's native module sends it. `codes.ts` explains the codes, which differ between iOS and
 * Android.
 */
export interface RawMeterRecord {
  sampleCode: number
  /** Whole seconds since the epoch on iOS, milliseconds on Android. */
  timestamp: number
  prandialCode: number
  value: {
    /** In the unit of `initialUnitCode`. */
    value: number
    initialUnitCode: number
    /** Whether the value was too high for the meter, which then shows "HI". */
    isInfinity: boolean
    /** The app never reads these two, but stores them with the reading. */
    displayableValueMmol?: unknown
    displayableValueMgdl?: unknown
  }
}

/** What comes with an event of the meter. Each event has only some of these fields. */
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

/** Commands that the vendor's native module has under the same names. */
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
  getBluetoothAuthorizationStatus: (undocumentedArgument?: unknown) => unknown
}

/** The commands to the blood meter. Most return nothing, since the meter answers by events. */
export interface MeterCommands extends PlainCommands {
  /** Calls the handler for each event of this name, until the subscription is removed. */
  on: (event: MeterEvent, handler: (payload: MeterEventPayload) => void) => Subscription
  /**
   * Searches for one of these meters, or for any if there are none, and connects to it. The flag is only
   * passed on to Android's native function. The vendor doesn't say what it means, and the app never sets it.
   */
  startConnecting: (timeoutMs?: number, deviceIdentifiers?: string[], undocumentedFlag?: boolean) => void
  /** Has the native module forget the meters that it was connected to. */
  clearDevices: () => void
  /** Without arguments it reads what is new, but no readings of control solutions. */
  readRecords: (onlyNew?: boolean, withQualityControl?: boolean) => void
  readRecordsCount: (onlyNew?: boolean) => void
  /** Sets the clock of the meter. The time is in milliseconds since the epoch. */
  setTime: (time: number) => void
}

/** The vendor's native module, which talks to the meter. */
export interface MeterModule extends PlainCommands {
  startConnecting: (timeoutMs: number, deviceIdentifiers: string[], undocumentedFlag?: boolean) => void
  removeSavedDevices: () => void
  readRecords: (withQualityControl: boolean) => void
  readNewRecords: (withQualityControl: boolean) => void
  readRecordsCount: () => void
  readNewRecordsCount: () => void
  setTime: (seconds: number) => void
}

/** Reports the events of the native module. */
export interface MeterEventSource {
  addListener: (event: MeterEvent, listener: (payload?: any) => void) => Subscription
}
