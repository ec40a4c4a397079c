// Needs neither a browser nor a phone: tests of the app in Jest can also put this meter into the place of
// `DeviceManager`, with a Map as its storage. It speaks in the codes of the platform that it runs on: Android's in the
// browser.
import type { Bluetooth } from '../bluetooth/types'
import { BloodMeterPrandial, BloodMeterSample, BloodMeterUnit } from './codes'
import { createDeviceManager } from './createDeviceManager'
import type { MeterEvent } from './events'
import type { MeterEventPayload, MeterModule, RawMeterRecord } from './types'

type Kind = 'glucose' | 'ketone'

interface Reading {
  kind: Kind
  value: number
  time: number
}

/** What the meter keeps in itself. */
interface Memory {
  serialNumber: string
  /** In milliseconds: how far its clock is ahead. */
  clockOffset: number
  /** The newest first. */
  readings: Reading[]
  /** How many of the newest readings it hasn't given yet. */
  newCount: number
}

interface MemoryStorage {
  getItem: (key: string) => string | null
  setItem: (key: string, value: string) => void
}

/** What a person could do with a real meter and the phone. */
export interface SimulatedMeter {
  /** In mg/dL for glucose, in mmol/L for ketones. */
  takeReading: (value: number, kind?: Kind) => void
  /** Fills the meter up with old readings, or removes the oldest ones, until it holds so many. */
  holdRecords: (count: number) => void
  /** All readings count as new once more. */
  giveRecordsAgain: () => void
  setInReach: (isInReach: boolean) => void
  becomeAnotherMeter: () => void
  failNextCommand: () => void
  setBluetooth: (isOn: boolean) => void
}

const STORAGE_KEY = 'simulated-meter'
const FIRST_SERIAL_NUMBER = '2140718301'
const OLD_READINGS = 40
const OLD_READINGS_MS = 8 * 3_600_000
const ANSWER_MS = 1000

const UNITS = { glucose: BloodMeterUnit.mgdl, ketone: BloodMeterUnit.mmol }

/** A few usual readings a day, every fourth of them ketones. */
const addOldReadings = (readings: Reading[], count: number): Reading[] => {
  const newest = readings.at(-1)?.time ?? Date.now()
  const added = Array.from({ length: Math.max(0, count - readings.length) }, (_, index): Reading => {
    const time = newest - (index + 1) * OLD_READINGS_MS
    return index % 4 === 3
      ? { kind: 'ketone', value: (5 + (index % 9)) / 10, time }
      : { kind: 'glucose', value: 84 + ((index * 7) % 41), time }
  })
  return [...readings, ...added]
}

const newMemory = (serialNumber: string): Memory => ({
  serialNumber,
  clockOffset: 0,
  readings: addOldReadings([], OLD_READINGS),
  newCount: OLD_READINGS,
})

const codeOf = ({ code }: { code?: number | string }) => Number(code)

const toRecord = ({ kind, value, time }: Reading): RawMeterRecord => ({
  sampleCode: codeOf(BloodMeterSample.fromType(kind)),
  timestamp: time,
  prandialCode: codeOf(BloodMeterPrandial.fromName('general')),
  value: {
    value,
    initialUnitCode: codeOf(BloodMeterUnit.fromType(UNITS[kind])),
    isInfinity: false,
  },
})

export const createSimulatedMeter = (storage: MemoryStorage) => {
  const listeners = new Set<{ event: MeterEvent; listener: (payload?: unknown) => void }>()
  const bluetoothListeners = new Set<(state: string) => void>()
  let isInReach = true
  let isBluetoothOn = true
  let failsNext = false
  let search: ReturnType<typeof setTimeout> | undefined
  /** A new object for each connection. */
  let connection: object | undefined

  const remember = (memory: Memory) => storage.setItem(STORAGE_KEY, JSON.stringify(memory))
  const recall = (): Memory => {
    const stored = storage.getItem(STORAGE_KEY)
    if (stored) return JSON.parse(stored)
    const memory = newMemory(FIRST_SERIAL_NUMBER)
    remember(memory)
    return memory
  }
  const change = (changed: Partial<Memory>) => remember({ ...recall(), ...changed })

  const getDeviceIdentifier = () => `simulated-${recall().serialNumber}`

  const emit = (event: MeterEvent, payload?: MeterEventPayload & { unitCode?: number }) =>
    [...listeners].filter(entry => entry.event === event).forEach(entry => entry.listener(payload))

  const takeFailure = () => {
    const fails = failsNext
    failsNext = false
    return fails
  }

  const disconnect = () => {
    if (!connection) return
    connection = undefined
    emit('deviceDisconnected')
  }

  /** After a second the command runs, or the error arrives. */
  const command = (error: MeterEvent, run: () => void) => () => {
    const asked = connection
    setTimeout(() => {
      if (takeFailure() || !asked || asked !== connection || !isInReach) emit(error, { message: 'Simulated' })
      else run()
    }, ANSWER_MS)
  }

  const giveRecords = (readings: Reading[]) => {
    change({ newCount: 0 })
    emit('recordsRead', { records: readings.map(toRecord) })
  }

  const commands: MeterModule = {
    startConnecting: (timeoutMs, deviceIdentifiers) => {
      clearTimeout(search)
      search = setTimeout(() => {
        const deviceIdentifier = getDeviceIdentifier()
        const isWanted = !deviceIdentifiers.length || deviceIdentifiers.includes(deviceIdentifier)
        if (!isBluetoothOn) emit('bluetoothDisabledError')
        else if (takeFailure()) emit('connectionError')
        else if (isInReach && isWanted) {
          connection = {}
          emit('deviceDiscovered', { deviceIdentifier })
          // The app disconnects at once from a meter that it doesn't know.
          if (connection) emit('deviceConnected', { deviceIdentifier })
        } else search = setTimeout(() => emit('connectionError'), timeoutMs - ANSWER_MS)
      }, ANSWER_MS)
    },
    stopConnecting: () => clearTimeout(search),
    readSerialNumber: command('serialNumberError', () =>
      emit('serialNumberRead', {
        serialNumber: recall().serialNumber,
        deviceIdentifier: getDeviceIdentifier(),
      }),
    ),
    readFirmwareVersion: command('deviceError', () => emit('firmwareVersionRead')),
    readDeviceUnit: command('deviceError', () =>
      emit('deviceUnitRead', { unitCode: codeOf(BloodMeterUnit.fromType(UNITS.glucose)) }),
    ),
    removeSavedDevices: () => {},
    readRecords: command('readRecordsError', () => giveRecords(recall().readings)),
    readNewRecords: command('readNewRecordsError', () => {
      const { readings, newCount } = recall()
      giveRecords(readings.slice(0, newCount))
    }),
    readRecordsCount: command('readRecordsCountError', () =>
      emit('recordsCountRead', { recordsCount: recall().readings.length }),
    ),
    readNewRecordsCount: command('readNewRecordsCountError', () =>
      emit('recordsCountRead', { recordsCount: recall().newCount }),
    ),
    setTime: seconds => {
      const clockOffset = seconds * 1000 - Date.now()
      command('timeSetError', () => {
        change({ clockOffset })
        emit('timeSet')
      })()
    },
    retrieveTime: command('deviceError', () => emit('timeRead')),
    deleteRecords: command('deleteRecordsError', () => {
      change({ readings: [], newCount: 0 })
      emit('recordsDeleted')
    }),
    disconnect,
    shutdown: disconnect,
    hasDevicePairedAsCompanionDevice: async () => false,
    requestBluetoothAuthorization: () => true,
    getBluetoothAuthorizationStatus: () => true,
  }

  const getBluetoothState = () => (isBluetoothOn ? 'PoweredOn' : 'PoweredOff')

  const controls: SimulatedMeter = {
    takeReading: (value, kind = 'glucose') => {
      const { readings, newCount, clockOffset } = recall()
      let time = Date.now() + clockOffset
      // The app finds the last synced reading by its time.
      while (readings.some(reading => reading.time === time)) time += 1
      change({ readings: [{ kind, value, time }, ...readings], newCount: newCount + 1 })
    },
    holdRecords: count => {
      const { readings, newCount } = recall()
      change({
        readings: addOldReadings(readings.slice(0, count), count),
        newCount: Math.min(newCount, count),
      })
    },
    giveRecordsAgain: () => change({ newCount: recall().readings.length }),
    setInReach: value => {
      isInReach = value
    },
    becomeAnotherMeter: () => {
      disconnect()
      remember(newMemory(String(Number(recall().serialNumber) + 1)))
    },
    failNextCommand: () => {
      failsNext = true
    },
    setBluetooth: isOn => {
      isBluetoothOn = isOn
      if (!isOn) disconnect()
      bluetoothListeners.forEach(listener => listener(getBluetoothState()))
    },
  }

  const bluetooth: Bluetooth = {
    getState: async () => getBluetoothState(),
    getKnownState: async () => getBluetoothState(),
    onChange: listener => {
      bluetoothListeners.add(listener)
      listener(getBluetoothState())
      return () => void bluetoothListeners.delete(listener)
    },
    turnOn: async () => controls.setBluetooth(true),
    openSettings: async () => {},
  }

  return {
    DeviceManager: createDeviceManager(commands, {
      addListener: (event, listener) => {
        const entry = { event, listener }
        listeners.add(entry)
        return { remove: () => void listeners.delete(entry) }
      },
    }),
    bluetooth,
    controls,
  }
}
