/*
 * Checks what the store and the error reports hold after the meter has sent its events in a given
 * order. `listen` replaces `DeviceManager.on`, so the handlers that `subscribeMeterEvents`
 * registers end up in a map, and `tell` calls them as the meter would. Timers are faked, so time
 * limits and delays pass only when a test advances them. The running operation is kept in a module
 * variable and outlasts the store of a test, so it is released after each one.
 */
import { DeviceManager, type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'
import { setReportSink } from '@zelto/platform/crashReporter'
import { logoutRequest } from '../../store/creators/auth'
import { setPairedMeter } from '../../store/creators/zeltoMeter'
import { testStore } from '../../testing/testStore'
import { deleteRecords } from './deleteRecords'
import { finishPairing } from './finishPairing'
import { subscribeMeterEvents } from './meterEvents'
import { releaseMeter, runningOperation } from './meterOperation'
import { abandonMeter, pairMeter, syncMeter } from './zeltoMeterActions'

const report = jest.fn()

/** Gives the store, and `tell`, by which the meter tells the app something. */
const listen = () => {
  // Each call has its own map, so `tell` reaches only the handlers of its own store, not those of
  // an earlier test.
  const listeners: Partial<Record<MeterEvent, (payload: MeterEventPayload) => void>> = {}
  const tell = async (event: MeterEvent, payload: MeterEventPayload) => {
    listeners[event]!(payload)
    // The handler's promise isn't returned here. Advancing by 0 ms lets its pending steps run
    // before the caller looks at the state.
    await jest.advanceTimersByTimeAsync(0)
  }
  // Has to be in place before `subscribeMeterEvents` is dispatched, because that registers all
  // handlers at once.
  jest.spyOn(DeviceManager, 'on').mockImplementation((event, listener) => {
    listeners[event] = listener
    return { remove: () => {} }
  })
  const store = testStore()
  store.dispatch(subscribeMeterEvents())
  return { ...store, tell }
}

const beginPairing = async () => {
  const phone = listen()
  await phone.dispatch(pairMeter())
  return phone
}

beforeEach(() => {
  jest.useFakeTimers()
  setReportSink(report)
})
afterEach(() => {
  // An operation left over would keep the next `acquireMeter` waiting. If none is running,
  // undefined is passed, which equals the empty `running`, so the call does no harm.
  releaseMeter(runningOperation()!)
  jest.useRealTimers()
})

test('an error of the app itself leaves the meter free', async () => {
  const { getState, tell } = await beginPairing()
  const error = new Error('No such command')
  // Thrown while a handler runs, so `subscribeMeterEvents` catches it, reports it and dispatches
  // `disconnectMeter`.
  jest.spyOn(DeviceManager, 'readSerialNumber').mockImplementationOnce(() => {
    throw error
  })
  await tell('deviceConnected', { deviceIdentifier: 'meter' })
  expect(report.mock.lastCall![0]).toBe(error)
  await jest.advanceTimersByTimeAsync(1000)
  expect(getState().zeltoMeter.status).toBe('Idle')
})

test.each([
  ['nothing is found, and the phone never says so', pairMeter, [], 'connectionError'],
  ['a meter is found, whose person has to allow the connection first', pairMeter, ['deviceDiscovered'], ''],
  ['the paired meter is found, but never says its number', syncMeter, ['deviceConnected'], 'connectionError'],
  ['the paired meter says its number', syncMeter, ['deviceConnected', 'serialNumberRead'], ''],
] as const)('after 30 seconds in which %s', async (_name, begin, events, error) => {
  const { dispatch, getState, tell } = listen()
  // A sync needs a pairing to look for. Its identifier and number are the same as in the events
  // below.
  if (begin === syncMeter) dispatch(setPairedMeter('meter', '21'))
  await dispatch(begin())
  const { status } = getState().zeltoMeter
  for (const event of events) await tell(event, { deviceIdentifier: 'meter', serialNumber: '21' })
  // One millisecond before the limit nothing may have changed. The next step makes it 31 seconds
  // in all: 1 ms reaches the limit, and the other second leaves room for the disconnection.
  await jest.advanceTimersByTimeAsync(29_999)
  expect(getState().zeltoMeter).toMatchObject({ error: '', status })
  await jest.advanceTimersByTimeAsync(1001)
  // An empty `error` stands for an operation that goes on, so its status has to be the one it
  // began with.
  expect(getState().zeltoMeter).toMatchObject({ error, status: error ? 'Idle' : status })
})

test('once the number of a meter is known, another one that lies beside it changes nothing', async () => {
  const { dispatch, getState, tell } = await beginPairing()
  const meter = { deviceIdentifier: 'meter', serialNumber: '21' }
  await tell('deviceConnected', meter)
  await tell('serialNumberRead', meter)
  await tell('deviceDiscovered', { deviceIdentifier: 'other' })
  // The other meter is discovered a second time with the pairing stored, as it has to be ignored
  // both before and after that.
  dispatch(setPairedMeter('meter', '21'))
  await tell('deviceDiscovered', { deviceIdentifier: 'other' })
  expect(getState().zeltoMeter).toMatchObject({ discoveredDeviceIdentifier: 'meter', error: '' })
})

test('the number of a meter is no longer there to be confirmed once another one has connected', async () => {
  const { getState, tell } = await beginPairing()
  const [meter, other] = [
    { deviceIdentifier: 'meter', serialNumber: '21' },
    { deviceIdentifier: 'other', serialNumber: '22' },
  ]
  // Noted after each event, since the final state alone would show '22', but not that the number
  // was empty in between.
  const connectedNumbers = []
  for (const [event, payload] of [
    ['deviceConnected', meter],
    ['serialNumberRead', meter],
    // After a short loss of the connection, the same meter keeps its number.
    ['deviceConnected', meter],
    ['deviceConnected', other],
    ['serialNumberRead', other],
  ] as const) {
    await tell(event, payload)
    connectedNumbers.push(getState().zeltoMeter.connectedSerialNumber)
  }
  expect(connectedNumbers).toEqual(['', '21', '21', '', '22'])
})

test('while a meter is disconnecting, nobody is told that its records are being deleted', async () => {
  const { dispatch, getState, tell } = await beginPairing()
  await tell('deviceConnected', { deviceIdentifier: 'meter' })
  // Not awaited, so that the deletion is asked for without waiting for the disconnection to
  // finish.
  dispatch(abandonMeter())
  await dispatch(deleteRecords())
  expect(getState().zeltoMeter.recordsStatus).toBe('Unread')
})

test('a pairing ends without a report when the person leaves while the meter is read', async () => {
  const { dispatch, getState, tell } = await beginPairing()
  const meter = { deviceIdentifier: 'meter', serialNumber: '21' }
  await tell('deviceConnected', meter)
  await tell('serialNumberRead', meter)
  await tell('recordsCountRead', { recordsCount: 3 })
  // Cleared so that the count below includes only the read that `finishPairing` asks for.
  const readRecords = jest.spyOn(DeviceManager, 'readRecords').mockClear()
  // Awaited only further down, because it stays pending while the meter owes its records.
  const pairing = dispatch(finishPairing('meter', '21'))
  await jest.advanceTimersByTimeAsync(10)
  expect(readRecords).toHaveBeenCalledTimes(1)
  // The mock is shared by all tests, and only reports from the moment of leaving count here.
  report.mockClear()
  dispatch(abandonMeter())
  // Would never resolve if leaving didn't also end the wait for the records.
  await pairing
  expect(getState().zeltoMeter.pairedSerialNumber).toBe('')
  expect(report).not.toHaveBeenCalled()
})

test('a meter that is still being read when the session ends is paired with nobody', async () => {
  const { dispatch, getState, tell } = await beginPairing()
  const meter = { deviceIdentifier: 'meter', serialNumber: '21' }
  await tell('deviceConnected', meter)
  await tell('serialNumberRead', meter)
  const pairing = dispatch(finishPairing('meter', '21'))
  await jest.advanceTimersByTimeAsync(10)
  dispatch(logoutRequest())
  // The records arrive only after the logout, so a read that completes now must not store the
  // pairing.
  await tell('recordsRead', { ...meter, records: [] })
  await pairing
  expect(getState().zeltoMeter.pairedSerialNumber).toBe('')
})

test.each([
  ['counts its records', [], 'readRecordsCountError', 2, 'deviceConnectionLimitExceed'],
  ['deletes its records', [deleteRecords()], 'deleteRecordsError', undefined, ''],
])('on iOS a command may fail while the meter %s', async (_name, actions, error, errorCode, errorMessage) => {
  const { dispatch, getState, tell } = await beginPairing()
  await tell('deviceConnected', { deviceIdentifier: 'meter' })
  await tell('serialNumberRead', { deviceIdentifier: 'meter', serialNumber: '21' })
  actions.forEach(action => dispatch(action))
  // The payload doesn't name the command that failed. Which error is stored depends on the command
  // that is still waiting: the count after the serial number, or the deletion if one was
  // dispatched.
  await tell('commandProcessed', { didProcessCommand: false, errorCode })
  expect(report).toHaveBeenCalledWith(new Error(`Zelto Meter Emitted Error: ${error}`), {
    extra: { errorMessage },
  })
  // Right after the failure the status is still the old one, as the disconnection takes a moment.
  expect(getState().zeltoMeter).toMatchObject({ error, status: 'Pairing' })
  await jest.advanceTimersByTimeAsync(1000)
  expect(getState().zeltoMeter.status).toBe('Idle')
})
