import { BloodMeterPrandial, BloodMeterSample, BloodMeterUnit } from '../codes'
import type { RawMeterRecord } from '../types'

export type ReadingKind = 'glucose' | 'ketone'

/** A reading in the memory of the simulated meter. */
export interface SimulatedReading {
  kind: ReadingKind
  /** Glucose in mg/dL, ketones in mmol/L. */
  value: number
  /** By the meter's clock, in milliseconds since the epoch. */
  time: number
}

export const UNITS = { glucose: BloodMeterUnit.mgdl, ketone: BloodMeterUnit.mmol }

const MS_BETWEEN_SAMPLES = 8 * 3_600_000

/**
 * Adds older readings until there are `count`: three a day, of which every fourth is of ketones. The newest come first.
 */
export const addOlderReadings = (readings: SimulatedReading[], count: number): SimulatedReading[] => {
  const oldestTime = readings.at(-1)?.time ?? Date.now()
  const missingCount = Math.max(0, count - readings.length)
  const olderReadings = Array.from({ length: missingCount }, (_, index): SimulatedReading => {
    const time = oldestTime - (index + 1) * MS_BETWEEN_SAMPLES
    return index % 4 === 3
      ? { kind: 'ketone', value: (5 + (index % 9)) / 10, time }
      : { kind: 'glucose', value: 84 + ((index * 7) % 41), time }
  })
  return [...readings, ...olderReadings]
}

/** The form in which the vendor's native module sends a reading. */
export const toRawRecord = ({ kind, value, time }: SimulatedReading): RawMeterRecord => ({
  sampleCode: Number(BloodMeterSample.fromType(kind).code),
  timestamp: time,
  prandialCode: BloodMeterPrandial.fromName('general').code,
  value: {
    value,
    initialUnitCode: Number(BloodMeterUnit.fromType(UNITS[kind]).code),
    isInfinity: false,
  },
})
