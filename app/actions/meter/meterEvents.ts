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
import { answerQuestion, goOnWithoutAnswer } from './askMeter'
import { disconnectMeter, endWithError, reportMeterError } from './endMeterUse'
import { type MeterUse, runningMeterUse } from './meterUse'
import { onMeterConnected } from './onMeterConnected'

/** What the app does when the meter tells something during a use. */
type Handler = (use: MeterUse, payload: MeterEventPayload) => AsyncAction<unknown>

/** A failure ends the use of the meter, unless whoever has asked it last can do without the answer. */
const fail =
  (error: string): Handler =>
  (use, { message }) =>
  dispatch => {
    reportMeterError(error, message)
    return goOnWithoutAnswer(use) ? undefined : dispatch(endWithError(error))
  }

/** Only a pairing may meet a meter that isn't paired yet. */
const isExpected = (state: RootState, deviceIdentifier?: string) => {
  const paired = selectZeltoMeterPairedDeviceIdentifier(state)
  return paired ? deviceIdentifier === paired : selectZeltoMeterStatus(state) === ZeltoMeterStatus.PAIRING
}

const discovered: Handler = (use, payload) => (dispatch, getState) => {
  const { deviceIdentifier = '' } = payload
  // Once the number of a meter was read, the person is asked about that one, though others may lie beside it.
  if (selectIsZeltoMeterConnected(getState())) return undefined
  if (!isExpected(getState(), deviceIdentifier)) return dispatch(fail('unrecognizedDevice')(use, payload))
  return dispatch(zeltoMeterDeviceDiscovered(deviceIdentifier))
}

const connected: Handler = (use, payload) => (dispatch, getState) => {
  const { deviceIdentifier = '' } = payload
  // The connection was lost and is there again. The earlier question is lost, too.
  if (goOnWithoutAnswer(use)) return undefined
  if (!isExpected(getState(), deviceIdentifier)) return dispatch(fail('unrecognizedDevice')(use, payload))
  return dispatch(onMeterConnected(use, deviceIdentifier))
}

const answer =
  (event: MeterEvent): Handler =>
  (use, payload) =>
  () =>
    answerQuestion(use, event, payload)

/** The use of the meter goes on: all that matters has been done by then. */
const clockFailed: Handler =
  (use, { message }) =>
  () => {
    reportMeterError('timeSetError', message)
    goOnWithoutAnswer(use)
  }

/** What the error codes of a command mean on iOS. */
const COMMAND_ERRORS = [
  'bluetoothUnavailable',
  'incompatibleDevice',
  'deviceConnectionLimitExceed',
  'deviceAlreadyConnected',
  'deviceIsNotAvailable',
  'bluetoothUnauthorized',
]

/** An iPhone tells of each command only whether it has worked: that of the open question. Of a deletion it tells nothing else. */
const commandProcessed: Handler =
  (use, { didProcessCommand, errorCode = -1 }) =>
  dispatch => {
    if (didProcessCommand) return answerQuestion(use, 'recordsDeleted', {})
    const error = use.question?.command.error
    return didProcessCommand === false && error
      ? dispatch(fail(error)(use, { message: COMMAND_ERRORS[errorCode] }))
      : undefined
  }

const ANSWERS: MeterEvent[] = [
  'serialNumberRead',
  'recordsCountRead',
  'recordsRead',
  'timeSet',
  'recordsDeleted',
]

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

const handlers: [MeterEvent, Handler][] = [
  ['deviceDiscovered', discovered],
  ['deviceConnected', connected],
  ...ANSWERS.map(event => [event, answer(event)] as [MeterEvent, Handler]),
  ['timeSetError', clockFailed],
  ...ERRORS.map(event => [event, fail(event)] as [MeterEvent, Handler]),
  ...(isIOS()
    ? [['commandProcessed', commandProcessed] as [MeterEvent, Handler]]
    : ANDROID_ERRORS.map(event => [event, fail(event)] as [MeterEvent, Handler])),
]

/**
 * Follows the meter. What it tells once its use is ending is dropped: by then somebody else may have logged in. Gives the
 * function that ends this.
 */
export const subscribeMeterEvents = (): AsyncAction<() => void> => dispatch => {
  const subscriptions = handlers.map(([event, handler]) =>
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
