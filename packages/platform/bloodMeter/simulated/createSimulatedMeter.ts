import type { Bluetooth } from '../../bluetooth/types'
import { createDeviceManager } from '../createDeviceManager'
import type { Surroundings } from './createConnection'
import { createMemory, type MemoryStorage } from './createMemory'
import { createModule } from './createModule'
import type { ReadingKind } from './readings'

/** What a person could do with a real meter and a phone. */
export interface SimulatedMeter {
  /** Measures glucose in mg/dL, or ketones in mmol/L. */
  takeReading: (value: number, kind?: ReadingKind) => void
  /** Adds older readings to the meter, or removes the oldest ones, until it has this many. */
  setRecordCount: (count: number) => void
  /** Has the next sync read all readings once more. */
  markAllAsNew: () => void
  /** Out of range the meter stays connected, since a phone doesn't notice at once, but each command fails. */
  setInRange: (isInRange: boolean) => void
  /** Changes to a meter with another serial number, and with 40 readings of its own. */
  replaceMeter: () => void
  failNextCommand: () => void
  setBluetooth: (isOn: boolean) => void
}

/**
 * Creates a blood meter for browsers, which can't connect to a real one, and for tests of the app. `DeviceManager` and
 * `bluetooth` take the place of those that phones have, and `controls` does what a person would do.
 *
 * The storage keeps the readings of the meter. In a test it can be a Map.
 */
export const createSimulatedMeter = (storage: MemoryStorage) => {
  const memory = createMemory(storage)
  const surroundings: Surroundings = { isBluetoothOn: true, isMeterInRange: true, failsNextCommand: false }
  const { module, events } = createModule(memory, surroundings)

  const bluetoothListeners = new Set<(state: string) => void>()
  const getBluetoothState = () => (surroundings.isBluetoothOn ? 'PoweredOn' : 'PoweredOff')
  const setBluetooth = (isOn: boolean) => {
    surroundings.isBluetoothOn = isOn
    if (!isOn) module.disconnect()
    bluetoothListeners.forEach(listener => listener(getBluetoothState()))
  }

  const bluetooth: Bluetooth = {
    getState: async () => getBluetoothState(),
    getKnownState: async () => getBluetoothState(),
    onChange: listener => {
      bluetoothListeners.add(listener)
      listener(getBluetoothState())
      return () => void bluetoothListeners.delete(listener)
    },
    turnOnAndroid: async () => setBluetooth(true),
    openSettingsIOS: async () => {},
  }

  const controls: SimulatedMeter = {
    takeReading: (value, kind = 'glucose') => memory.addReading(value, kind),
    setRecordCount: memory.setRecordCount,
    markAllAsNew: memory.markAllAsNew,
    setInRange: isInRange => {
      surroundings.isMeterInRange = isInRange
    },
    replaceMeter: () => {
      module.disconnect()
      memory.replaceMeter()
    },
    failNextCommand: () => {
      surroundings.failsNextCommand = true
    },
    setBluetooth,
  }

  return { DeviceManager: createDeviceManager(module, events), bluetooth, controls }
}
