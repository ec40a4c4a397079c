import { addOlderReadings, type ReadingKind, type SimulatedReading } from './readings'

/** What the simulated meter keeps when the page is loaded again. */
interface Memory {
  serialNumber: string
  /** How many milliseconds the meter's clock is ahead of the real time. */
  clockOffset: number
  /** The newest first. */
  readings: SimulatedReading[]
  /** How many of the newest readings haven't been read yet. */
  newCount: number
}

/** `localStorage`, or something like it. */
export interface MemoryStorage {
  getItem: (key: string) => string | null
  setItem: (key: string, value: string) => void
}

const STORAGE_KEY = 'simulated-meter'
const FIRST_SERIAL_NUMBER = '2140718301'
const INITIAL_READING_COUNT = 40

/** The memory of the simulated meter. A meter that is used for the first time has 40 readings, all of them new. */
export const createMemory = (storage: MemoryStorage) => {
  const write = (memory: Memory) => storage.setItem(STORAGE_KEY, JSON.stringify(memory))

  const startNewMeter = (serialNumber: string) => {
    const readings = addOlderReadings([], INITIAL_READING_COUNT)
    const memory: Memory = { serialNumber, clockOffset: 0, readings, newCount: INITIAL_READING_COUNT }
    write(memory)
    return memory
  }
  const read = (): Memory => {
    const stored = storage.getItem(STORAGE_KEY)
    return stored ? JSON.parse(stored) : startNewMeter(FIRST_SERIAL_NUMBER)
  }
  const update = (changes: Partial<Memory>) => write({ ...read(), ...changes })

  return {
    read,
    update,
    addReading: (value: number, kind: ReadingKind) => {
      const { readings, newCount, clockOffset } = read()
      let time = Date.now() + clockOffset
      // Each reading needs a time of its own: by it the app finds the last one that it has read.
      while (readings.some(reading => reading.time === time)) time += 1
      update({ readings: [{ kind, value, time }, ...readings], newCount: newCount + 1 })
    },
    setRecordCount: (count: number) => {
      const { readings, newCount } = read()
      update({
        readings: addOlderReadings(readings.slice(0, count), count),
        newCount: Math.min(newCount, count),
      })
    },
    markAllAsNew: () => update({ newCount: read().readings.length }),
    replaceMeter: () => {
      startNewMeter(String(Number(read().serialNumber) + 1))
    },
  }
}

export type SimulatedMemory = ReturnType<typeof createMemory>
