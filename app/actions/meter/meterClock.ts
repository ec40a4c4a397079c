import { askMeterIfPossible } from './askMeter'
import { type MeterOperation } from './meterOperation'

const TIMEOUT_MS = 10_000

/** Sets the clock of the connected meter to the phone's time. A failure is only reported, and the operation goes on. */
export const setMeterClock = (operation: MeterOperation) => askMeterIfPossible(operation, 'clock', TIMEOUT_MS)
