import { DeviceManager, type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'
import { setReportSink } from '@zelto/platform/crashReporter'
import { testStore } from '../../testing/testStore'
import { subscribeMeterEvents } from './meterEvents'
import { deleteRecords, pairMeter } from './zeltoMeterActions'

const report = jest.fn()

/** Begins to pair. Gives the store, and what the app does on each event of the meter. */
const beginPairing = async () => {
  const listeners: Partial<Record<MeterEvent, (payload: MeterEventPayload) => void>> = {}
  jest.spyOn(DeviceManager, 'on').mockImplementation((event, listener) => {
    listeners[event] = listener
    return { remove: () => {} }
  })
  const store = testStore()
  store.dispatch(subscribeMeterEvents())
  await store.dispatch(pairMeter())
  return { ...store, listeners }
}

beforeEach(() => {
  jest.useFakeTimers()
  setReportSink(report)
})
afterEach(() => void jest.useRealTimers())

test('an error of the app itself leaves the meter free', async () => {
  const { getState, listeners } = await beginPairing()
  const error = new Error('No such command')
  jest.spyOn(DeviceManager, 'readSerialNumber').mockImplementationOnce(() => {
    throw error
  })
  listeners.deviceConnected!({ deviceIdentifier: 'meter' })
  expect(report.mock.lastCall![0]).toBe(error)
  await jest.advanceTimersByTimeAsync(1000)
  expect(getState().zeltoMeter.status).toBe('Idle')
})

test.each([
  ['counts its records', [], 'readRecordsCountError', 2, 'deviceConnectionLimitExceed'],
  ['deletes its records', [deleteRecords()], 'deleteRecordsError', undefined, ''],
])('on iOS a command may fail while the meter %s', async (_name, actions, error, errorCode, errorMessage) => {
  const { dispatch, getState, listeners } = await beginPairing()
  listeners.deviceConnected!({ deviceIdentifier: 'meter' })
  listeners.serialNumberRead!({ deviceIdentifier: 'meter', serialNumber: '21' })
  actions.forEach(action => dispatch(action))
  listeners.commandProcessed!({ didProcessCommand: false, errorCode })
  expect(report).toHaveBeenCalledWith(new Error(`Zelto Meter Emitted Error: ${error}`), {
    extra: { errorMessage },
  })
  expect(getState().zeltoMeter).toMatchObject({ error, status: 'Pairing' })
  await jest.advanceTimersByTimeAsync(1000)
  expect(getState().zeltoMeter.status).toBe('Idle')
})
