import { captureException } from '@zelto/platform/crashReporter'
import { logEventZeltoMeterError } from '../../analytics/meterEvents'

/** Reports an error of the meter to the analytics service and the crash reporter. */
export const reportMeterError = (error: string, message = '') => {
  logEventZeltoMeterError(error)
  captureException(new Error(`Zelto Meter Emitted Error: ${error}`), { extra: { errorMessage: message } })
}
