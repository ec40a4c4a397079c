import { DeviceManager } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { type AsyncAction } from '../../store/actions'
import { untilCancelled } from './askMeter'
import { disconnectMeter } from './disconnectMeter'
import { METER_EVENT_HANDLERS } from './meterEventHandlers'
import { runningOperation } from './meterOperation'

/**
 * Handles the events of the meter, until the returned function is called. Ignores events that arrive while no operation is
 * running, or while it is ending.
 */
export const subscribeMeterEvents = (): AsyncAction<() => void> => dispatch => {
  const subscriptions = [...METER_EVENT_HANDLERS].map(([event, handler]) =>
    DeviceManager.on(event, async payload => {
      const operation = runningOperation()
      if (!operation || operation.isEnding) return
      try {
        await untilCancelled(() => dispatch(handler(operation, payload)))
      } catch (error) {
        captureException(error)
        // Otherwise the operation would never end, and no other one could begin.
        if (!operation.isEnding) await dispatch(disconnectMeter())
      }
    }),
  )
  return () => subscriptions.forEach(subscription => subscription.remove())
}
