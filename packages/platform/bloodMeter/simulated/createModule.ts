/*
 * Answers meter commands from the simulated memory. A command hands `sendCommand` the name of its
 * error event and a callback, which reads or changes `memory` and emits the result, so the answer
 * reflects the memory at the moment the callback runs. The caller gets the module together with
 * the connection's events, where the answers appear.
 */
import { BloodMeterUnit } from '../codes'
import type { MeterModule } from '../types'
import { createConnection, type Surroundings } from './createConnection'
import type { SimulatedMemory } from './createMemory'
import { type SimulatedReading, toRawRecord, UNITS } from './readings'

/** Simulates the vendor's native module. Its commands return nothing, and a second later the answer arrives as an event. */
export const createModule = (memory: SimulatedMemory, surroundings: Surroundings) => {
  // Read afresh on each call, so the identifier follows the serial number when the meter is
  // replaced.
  const getDeviceIdentifier = () => `simulated-${memory.read().serialNumber}`
  const connection = createConnection(getDeviceIdentifier, surroundings)
  const { emit, sendCommand, disconnect } = connection

  const sendRecords = (readings: SimulatedReading[]) => {
    // Reading all records clears the count too, so a `readNewRecords` right after it sends an
    // empty list.
    memory.update({ newCount: 0 })
    emit('recordsRead', { records: readings.map(toRawRecord) })
  }

  const module: MeterModule = {
    startConnecting: connection.startConnecting,
    stopConnecting: connection.stopConnecting,
    disconnect,
    shutdown: disconnect,

    readSerialNumber: () =>
      sendCommand('serialNumberError', () => {
        const { serialNumber } = memory.read()
        emit('serialNumberRead', { serialNumber, deviceIdentifier: getDeviceIdentifier() })
      }),
    readFirmwareVersion: () => sendCommand('deviceError', () => emit('firmwareVersionRead')),
    readDeviceUnit: () =>
      sendCommand('deviceError', () =>
        emit('deviceUnitRead', { unitCode: Number(BloodMeterUnit.fromType(UNITS.glucose).code) }),
      ),

    readRecords: () => sendCommand('readRecordsError', () => sendRecords(memory.read().readings)),
    readNewRecords: () =>
      sendCommand('readNewRecordsError', () => {
        const { readings, newCount } = memory.read()
        // The newest come first: with 40 readings and a `newCount` of 2, this sends the first two.
        sendRecords(readings.slice(0, newCount))
      }),
    readRecordsCount: () =>
      sendCommand('readRecordsCountError', () =>
        emit('recordsCountRead', { recordsCount: memory.read().readings.length }),
      ),
    // Answers with the same event as `readRecordsCount`; only their error events differ.
    readNewRecordsCount: () =>
      sendCommand('readNewRecordsCountError', () =>
        emit('recordsCountRead', { recordsCount: memory.read().newCount }),
      ),
    deleteRecords: () =>
      sendCommand('deleteRecordsError', () => {
        memory.update({ readings: [], newCount: 0 })
        emit('recordsDeleted')
      }),

    setTime: seconds => {
      // Computed before the command is sent, or the delay of the answer would make the clock late.
      // With `seconds` at 1000 and `Date.now()` at 940,000, the offset is 60,000 ms, a clock one
      // minute ahead.
      const clockOffset = seconds * 1000 - Date.now()
      sendCommand('timeSetError', () => {
        memory.update({ clockOffset })
        emit('timeSet')
      })
    },
    retrieveTime: () => sendCommand('deviceError', () => emit('timeRead')),

    removeSavedDevices: () => {},
    hasDevicePairedAsCompanionDevice: async () => false,
    requestBluetoothAuthorization: () => true,
    getBluetoothAuthorizationStatus: () => true,
  }
  return { module, events: connection.events }
}
