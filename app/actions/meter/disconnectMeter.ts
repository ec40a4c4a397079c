// The ways in which an operation with the blood meter ends.

import { DeviceManager } from '@zelto/platform/bloodMeter'
import { ABANDON_METER_TIMEOUT } from '../../constants'
import { type AsyncAction } from '../../store/actions'
import { setMeterIdle, zeltoMeterError } from '../../store/creators/zeltoMeter'
import { cancelCommand } from './askMeter'
import { acquireMeter, type MeterOperation, releaseMeter, runningOperation } from './meterOperation'

/** Ends an operation at once, and shows the meter as idle. For operations that never connect to the meter. */
export const endMeterAction =
  (operation: MeterOperation): AsyncAction =>
  dispatch => {
    if (releaseMeter(operation)) dispatch(setMeterIdle())
  }

/**
 * Disconnects the meter, and ends the running operation after `ABANDON_METER_TIMEOUT`: the phone needs that time to disconnect,
 * and no other operation may start before.
 */
export const disconnectMeter = (): AsyncAction<Promise<void>> => async dispatch => {
  DeviceManager.stopConnecting()
  DeviceManager.disconnect()
  // If no operation is running, a new one only keeps others from starting.
  const operation = runningOperation() ?? (await acquireMeter())
  if (operation.isEnding) return
  operation.isEnding = true
  cancelCommand(operation)
  setTimeout(() => dispatch(endMeterAction(operation)), ABANDON_METER_TIMEOUT)
}

/** Ends the running operation because of an error, which the open modal then shows. */
export const disconnectAfterError =
  (error: string): AsyncAction<Promise<void>> =>
  dispatch => {
    dispatch(zeltoMeterError(error))
    return dispatch(disconnectMeter())
  }
