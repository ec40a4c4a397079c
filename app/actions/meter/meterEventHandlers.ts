import { type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'
import { isIOS } from '@zelto/platform/name'
import { type AsyncAction } from '../../store/actions'
import { zeltoMeterDeviceDiscovered } from '../../store/creators/zeltoMeter'
import { ZeltoMeterStatus } from '../../store/meter'
import { type RootState } from '../../store/rootReducer'
import {
  selectIsZeltoMeterConnected,
  selectIsZeltoMeterSyncing,
  selectZeltoMeterPairedDeviceIdentifier,
  selectZeltoMeterStatus,
} from '../../store/slices/zeltoMeter'
import { isOptionalCommandPending, resolveCommand, skipOptionalCommand } from './askMeter'
import { disconnectAfterError } from './disconnectMeter'
import { RESPONSE_EVENTS } from './meterCommands'
import { COMMAND_ERRORS, ERROR_EVENTS } from './meterErrorEvents'
import { type MeterOperation } from './meterOperation'
import { onMeterConnected } from './onMeterConnected'
import { reportMeterError } from './reportMeterError'

/** Handles an event of the meter that arrives during an operation. */
type Handler = (operation: MeterOperation, payload: MeterEventPayload) => AsyncAction<unknown>

/** Ends the operation because of an error, unless the meter has only failed to respond to an optional command. */
const failOperation =
  (operation: MeterOperation, error: string, message?: string): AsyncAction<unknown> =>
  dispatch => {
    reportMeterError(error, message)
    if (!isOptionalCommandPending(operation)) return dispatch(disconnectAfterError(error))
    skipOptionalCommand(operation)
    return undefined
  }

const handleError =
  (error: MeterEvent): Handler =>
  (operation, { message }) =>
    failOperation(operation, error, message)

/** An error of the clock never ends an operation, even if it arrives after the app has stopped waiting for the clock. */
const handleClockError: Handler =
  (operation, { message }) =>
  () => {
    reportMeterError('timeSetError', message)
    skipOptionalCommand(operation)
  }

/**
 * Whether the operation may use this meter: only the paired one, or any if the person is about to pair their first one.
 *
 * The meter of somebody else nearby doesn't disturb a sync, because the phone then only searches for the paired one (`connect` in
 * `zeltoMeterActions.ts`).
 */
const isExpected = (state: RootState, deviceIdentifier: string) => {
  const pairedIdentifier = selectZeltoMeterPairedDeviceIdentifier(state)
  if (pairedIdentifier) return deviceIdentifier === pairedIdentifier
  return selectZeltoMeterStatus(state) === ZeltoMeterStatus.PAIRING
}

const handleDiscovery: Handler =
  (operation, { deviceIdentifier = '' }) =>
  (dispatch, getState) => {
    // The phone may go on finding other meters nearby. The person is already asked about the one that has connected.
    if (selectIsZeltoMeterConnected(getState())) return undefined
    return isExpected(getState(), deviceIdentifier)
      ? dispatch(zeltoMeterDeviceDiscovered(deviceIdentifier))
      : dispatch(failOperation(operation, 'unrecognizedDevice'))
  }

const handleConnection: Handler =
  (operation, { deviceIdentifier = '' }) =>
  (dispatch, getState) => {
    // The connection was lost during this command, and is back. The response is lost, too, but the operation doesn't need it.
    if (isOptionalCommandPending(operation)) {
      skipOptionalCommand(operation)
      return undefined
    }
    // The sync has its records, and is sending them. Another read would find no new ones, and the person would be told that.
    if (operation.isRead && selectIsZeltoMeterSyncing(getState())) return undefined
    // After the loss of any other response, the operation begins again, as after the first connection.
    return isExpected(getState(), deviceIdentifier)
      ? dispatch(onMeterConnected(operation, deviceIdentifier))
      : dispatch(failOperation(operation, 'unrecognizedDevice'))
  }

const handleResponse =
  (event: MeterEvent): Handler =>
  (operation, payload) =>
  () =>
    resolveCommand(operation, event, payload)

/** iPhones report after each command whether it has worked, but not which command it was. So it counts for the last one. */
const handleProcessedCommand: Handler =
  (operation, { didProcessCommand, errorCode = -1 }) =>
  dispatch => {
    // On iPhones, this is the only response to a deletion. All other commands get an event of their own, and `resolveCommand`
    // ignores this one for them.
    if (didProcessCommand) return resolveCommand(operation, 'recordsDeleted', {})

    const error = operation.pendingCommand?.command.error
    if (didProcessCommand !== false || !error) return undefined
    return dispatch(failOperation(operation, error, COMMAND_ERRORS[errorCode]))
  }

const handlersFor = (events: Iterable<MeterEvent>, createHandler: (event: MeterEvent) => Handler) =>
  [...events].map((event): [MeterEvent, Handler] => [event, createHandler(event)])

/** The handlers that `subscribeMeterEvents` calls during an operation. Each event is listed once, so their order doesn't matter. */
export const METER_EVENT_HANDLERS = new Map<MeterEvent, Handler>([
  ['deviceDiscovered', handleDiscovery],
  ['deviceConnected', handleConnection],
  ['timeSetError', handleClockError],
  ...handlersFor(RESPONSE_EVENTS, handleResponse),
  ...handlersFor(ERROR_EVENTS, handleError),
  ...handlersFor(isIOS() ? ['commandProcessed'] : [], () => handleProcessedCommand),
])
