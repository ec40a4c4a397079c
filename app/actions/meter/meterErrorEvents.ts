// How the phone reports errors of the blood meter. Android has an event for each error. iPhones have some of these events, and
// otherwise send `commandProcessed` after each command, with an error code if it has failed.

import { type MeterEvent } from '@zelto/platform/bloodMeter'
import { isIOS } from '@zelto/platform/name'

const COMMON_ERRORS: MeterEvent[] = [
  'connectionError',
  'deviceError',
  'bluetoothUnavailable',
  'incompatibleDevice',
  'bluetoothUnauthorized',
  'deviceIsNotAvailable',
  'deviceConnectionLimitExceed',
  'deviceNotDisconnected',
]

const ANDROID_ERRORS: MeterEvent[] = [
  'bluetoothCannotStartError',
  'bluetoothDisabledError',
  'bluetoothNotAvailableError',
  'locationServicesDisabledError',
  'locationServicesNotAllowedError',
  'scanFailedApplicationRegistrationError',
  'scanFailedInternalError',
  'scanFailedFeatureNotSupported',
  'serialNumberError',
  'readRecordsError',
  'readRecordsCountError',
  'readNewRecordsError',
  'readNewRecordsCountError',
  'deleteRecordsError',
]

/** The events of this phone that report an error, except for `timeSetError`. */
export const ERROR_EVENTS = isIOS() ? COMMON_ERRORS : [...COMMON_ERRORS, ...ANDROID_ERRORS]

/** What the error codes of `commandProcessed` mean, beginning with 0. */
export const COMMAND_ERRORS = [
  'bluetoothUnavailable',
  'incompatibleDevice',
  'deviceConnectionLimitExceed',
  'deviceAlreadyConnected',
  'deviceIsNotAvailable',
  'bluetoothUnauthorized',
]
