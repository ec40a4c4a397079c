import { DeviceManager, type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { isIOS } from '@zelto/platform/name'
import { type AsyncAction } from '../../store/actions'
import { zeltoMeterDeviceDiscovered } from '../../store/creators/zeltoMeter'
import { ZeltoMeterStatus } from '../../store/meter'
import { type RootState } from '../../store/rootReducer'
import {
  selectIsZeltoMeterConnected,
  selectZeltoMeterPairedDeviceIdentifier,
  selectZeltoMeterStatus,
} from '../../store/slices/zeltoMeter'
import { answerQuestion, ANSWERS, goOnWithoutAnswer } from './askMeter'
import { disconnectMeter, endWithError, reportMeterError } from './endMeterUse'
import { type MeterUse, runningMeterUse } from './meterUse'
import { onMeterConnected } from './onMeterConnected'

/** What the app does when the meter tells something during a use. */
type Handler = (use: MeterUse, payload: MeterEventPayload) => AsyncAction<unknown>

/** A failure ends the use of the meter, unless the app can do without what it has asked for. */
const fail =
  (error: string): Handler =>
  (use, { message }) =>
  dispatch => {
    reportMeterError(error, message)
    return goOnWithoutAnswer(use) ? undefined : dispatch(endWithError(error))
  }

/** The app can always do without it, so this never ends a use. */
const clockFailed: Handler =
  (use, { message }) =>
  () => {
    reportMeterError('timeSetError', message)
    goOnWithoutAnswer(use)
  }

/**
 * Whether this is the paired meter, or one to pair. A sync only has the phone look for the paired one, so it doesn't fail
 * because somebody else in the house has a meter, too.
 */
const isExpected = (state: RootState, deviceIdentifier: string) => {
  const paired = selectZeltoMeterPairedDeviceIdentifier(state)
  return paired ? deviceIdentifier === paired : selectZeltoMeterStatus(state) === ZeltoMeterStatus.PAIRING
}

const discovered: Handler = (use, payload) => (dispatch, getState) => {
  const { deviceIdentifier = '' } = payload
  // Once the number of a meter was read, the person is asked about that one, though others may lie beside it.
  if (selectIsZeltoMeterConnected(getState())) return undefined
  return isExpected(getState(), deviceIdentifier)
    ? dispatch(zeltoMeterDeviceDiscovered(deviceIdentifier))
    : dispatch(fail('unrecognizedDevice')(use, payload))
}

const connected: Handler = (use, payload) => (dispatch, getState) => {
  const { deviceIdentifier = '' } = payload
  // The connection was lost and is there again. If the app can do without what it has asked for, it goes on.
  if (goOnWithoutAnswer(use)) return undefined
  return isExpected(getState(), deviceIdentifier)
    ? dispatch(onMeterConnected(use, deviceIdentifier))
    : dispatch(fail('unrecognizedDevice')(use, payload))
}

const answer =
  (event: MeterEvent): Handler =>
  (use, payload) =>
  () =>
    answerQuestion(use, event, payload)

/** What the error codes of a command mean on iOS. */
const COMMAND_ERRORS = [
  'bluetoothUnavailable',
  'incompatibleDevice',
  'deviceConnectionLimitExceed',
  'deviceAlreadyConnected',
  'deviceIsNotAvailable',
  'bluetoothUnauthorized',
]

/** An iPhone tells after each command whether it has worked. It doesn't say which one it was: the last. */
const commandProcessed: Handler =
  (use, { didProcessCommand, errorCode = -1 }) =>
  dispatch => {
    // A deletion has no other answer. After any other command nobody waits for this one, and nothing happens.
    if (didProcessCommand) return answerQuestion(use, 'recordsDeleted', {})
    const error = use.question?.command.error
    if (didProcessCommand !== false || !error) return undefined
    return dispatch(fail(error)(use, { message: COMMAND_ERRORS[errorCode] }))
  }

const ERRORS: MeterEvent[] = [
  'connectionError',
  'deviceError',
  'bluetoothUnavailable',
  'incompatibleDevice',
  'bluetoothUnauthorized',
  'deviceIsNotAvailable',
  'deviceConnectionLimitExceed',
  'deviceNotDisconnected',
]

/** On iOS `commandProcessed` tells of the errors of commands. */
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

/** Rows of the table below: each of the events, with the handler that is made for it. */
const rows = (events: Iterable<MeterEvent>, handlerFor: (event: MeterEvent) => Handler) =>
  [...events].map((event): [MeterEvent, Handler] => [event, handlerFor(event)])

const handlers = new Map<MeterEvent, Handler>([
  ['deviceDiscovered', discovered],
  ['deviceConnected', connected],
  ...rows(ANSWERS, answer),
  ...rows(ERRORS, fail),
  ['timeSetError', clockFailed],
  ...(isIOS() ? rows(['commandProcessed'], () => commandProcessed) : rows(ANDROID_ERRORS, fail)),
])

/**
 * Follows the meter. What it tells once its use is ending is dropped: by then somebody else may have logged in. Gives the
 * function that ends this.
 */
export const subscribeMeterEvents = (): AsyncAction<() => void> => dispatch => {
  const subscriptions = [...handlers].map(([event, handler]) =>
    DeviceManager.on(event, async payload => {
      const use = runningMeterUse()
      if (!use || use.isEnding) return
      try {
        await dispatch(handler(use, payload))
      } catch (error) {
        captureException(error)
        // Otherwise the meter would stay in use.
        if (!use.isEnding) await dispatch(disconnectMeter())
      }
    }),
  )
  return () => subscriptions.forEach(subscription => subscription.remove())
}
