import { DeviceManager } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { logEventZeltoMeterError } from '../../analytics/meterEvents'
import { ABANDON_METER_TIMEOUT } from '../../constants'
import { type AsyncAction } from '../../store/actions'
import { setMeterIdle, zeltoMeterError } from '../../store/creators/zeltoMeter'
import { freeMeter, type MeterUse, runningMeterUse, takeMeter } from './meterUse'

/** Lets the next use of the meter begin. */
export const endMeterAction =
  (use: MeterUse): AsyncAction =>
  dispatch => {
    if (freeMeter(use)) dispatch(setMeterIdle())
  }

/** Disconnects the meter, and ends its use. To disconnect takes a second, in which no other use can begin. */
export const disconnectMeter = (): AsyncAction<Promise<void>> => async dispatch => {
  DeviceManager.stopConnecting()
  DeviceManager.disconnect()
  // If nobody uses the meter, it is taken for that second.
  const use = runningMeterUse() ?? (await takeMeter())
  if (use.isEnding) return
  use.isEnding = true
  setTimeout(() => dispatch(endMeterAction(use)), ABANDON_METER_TIMEOUT)
}

/** Ends the use of the meter, and tells its screens why. */
export const endWithError =
  (error: string): AsyncAction<Promise<void>> =>
  dispatch => {
    dispatch(zeltoMeterError(error))
    return dispatch(disconnectMeter())
  }

/** Tells the programme of a failure. */
export const reportMeterError = (error: string, message = '') => {
  logEventZeltoMeterError(error)
  captureException(new Error(`Zelto Meter Emitted Error: ${error}`), { extra: { errorMessage: message } })
}
