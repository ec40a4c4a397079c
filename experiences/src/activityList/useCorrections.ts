import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { useCallback, useState } from 'react'
import { type ActivityEntry } from './ActivityEntry'

export type SaveMeasurementTime = (update: MeasurementTimeRequest) => Promise<unknown>

/**
 * Saves measurement times that the patient corrects, and keeps the corrected entries until the host loads the data again. The
 * list keeps them, not its rows, because rows are unmounted when they scroll out of view.
 */
export const useCorrections = (saveMeasurementTime?: SaveMeasurementTime) => {
  /** The corrected copies, each by the entry as it was loaded. Once the host has loaded new entries, none of them is found. */
  const [correctedEntries, setCorrectedEntries] = useState(new Map<ActivityEntry, ActivityEntry>())

  const saveCorrection = useCallback(
    async (loadedEntry: ActivityEntry, update: MeasurementTimeRequest) => {
      await saveMeasurementTime?.(update)
      const correctedEntry = { ...loadedEntry, glucoseMeasurementTime: update.measurement_time }
      setCorrectedEntries(previous => new Map(previous).set(loadedEntry, correctedEntry))
    },
    [saveMeasurementTime],
  )
  return { correctedEntries, saveCorrection }
}
