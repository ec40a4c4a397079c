import { DeviceManager, type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'
import { setReportSink } from '@zelto/platform/crashReporter'
import { testStore } from '../../testing/testStore'
import { followMeter } from './meterEvents'
import { deleteRecords, pairMeter } from './zeltoMeterActions'

test.each([
  ['counts its records', [], 'readRecordsCountError', 2, 'deviceConnectionLimitExceed'],
  ['deletes its records', [deleteRecords()], 'deleteRecordsError', undefined, ''],
])('on iOS a command may fail while the meter %s', async (_name, actions, error, errorCode, errorMessage) => {
  jest.useFakeTimers()
  const report = jest.fn()
  setReportSink(report)
  const listeners: Partial<Record<MeterEvent, (payload: MeterEventPayload) => void>> = {}
  jest.spyOn(DeviceManager, 'on').mockImplementation((event, listener) => {
    listeners[event] = listener
    return { remove: () => {} }
  })
  const { dispatch, getState } = testStore()
  dispatch(followMeter())
  await dispatch(pairMeter())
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
  jest.useRealTimers()
})
