import type { MeterEvent } from '../events'
import type { MeterEventPayload, MeterEventSource } from '../types'

/** What a person can change about the surroundings of the simulated meter. */
export interface Surroundings {
  isBluetoothOn: boolean
  isMeterInRange: boolean
  /** Set back to false by the command or search that fails. */
  failsNextCommand: boolean
}

type Payload = MeterEventPayload & { unitCode?: number }

const ANSWER_MS = 1000

/** Simulates the Bluetooth connection between the phone and a meter, which reports everything by events. */
export const createConnection = (getDeviceIdentifier: () => string, surroundings: Surroundings) => {
  const listeners = new Set<{ event: MeterEvent; listener: (payload?: Payload) => void }>()
  let search: ReturnType<typeof setTimeout> | undefined
  /** A new object for each connection, so that a command can tell whether its own has ended. */
  let connection: object | undefined

  const events: MeterEventSource = {
    addListener: (event, listener) => {
      const entry = { event, listener }
      listeners.add(entry)
      return { remove: () => void listeners.delete(entry) }
    },
  }
  const emit = (event: MeterEvent, payload?: Payload) =>
    [...listeners].filter(entry => entry.event === event).forEach(entry => entry.listener(payload))

  const consumeFailure = () => {
    const { failsNextCommand } = surroundings
    surroundings.failsNextCommand = false
    return failsNextCommand
  }

  /** Called when the search has taken `ANSWER_MS`. */
  const connect = (timeoutMs: number, wantedIdentifiers: string[]) => {
    const deviceIdentifier = getDeviceIdentifier()
    if (!surroundings.isBluetoothOn) return emit('bluetoothDisabledError')
    if (consumeFailure()) return emit('connectionError')

    const isWanted = !wantedIdentifiers.length || wantedIdentifiers.includes(deviceIdentifier)
    if (!isWanted || !surroundings.isMeterInRange) {
      // Simpler than a real search: a meter that comes into range before the timeout is only found by the next one.
      const remainingMs = timeoutMs - ANSWER_MS
      search = setTimeout(() => emit('connectionError'), remainingMs)
      return
    }
    connection = {}
    emit('deviceDiscovered', { deviceIdentifier })
    // The app disconnects during this event if it doesn't know the meter.
    if (connection) emit('deviceConnected', { deviceIdentifier })
  }

  return {
    events,
    emit,
    startConnecting: (timeoutMs: number, deviceIdentifiers: string[]) => {
      clearTimeout(search)
      search = setTimeout(() => connect(timeoutMs, deviceIdentifiers), ANSWER_MS)
    },
    stopConnecting: () => clearTimeout(search),
    disconnect: () => {
      if (!connection) return
      connection = undefined
      emit('deviceDisconnected')
    },
    /** Calls `answer` after a second, or emits the error if the connection has ended by then, or never existed. */
    sendCommand: (error: MeterEvent, answer: () => void) => {
      const connectionAtStart = connection
      setTimeout(() => {
        const isConnected = !!connection && connection === connectionAtStart && surroundings.isMeterInRange
        if (consumeFailure() || !isConnected) emit(error, { message: 'Simulated' })
        else answer()
      }, ANSWER_MS)
    },
  }
}
