import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { useCallback, useState } from 'react'
import { type ActivityEntry } from './ActivityEntry'

export type SaveMeasurementTime = (update: MeasurementTimeRequest) => Promise<unknown>

/**
 * Saves measurement times that the patient corrects, and keeps the corrected entries until the host loads the data again. The
 * list keeps them, not its rows, because rows are unmounted when they scroll out of view.
 */
export const useCorrections = (saveMeasurementTime?: SaveMeasurementTime) => {
  /** The corrected entries, each by the entry as it was loaded. */
  const [corrections, setCorrections] = useState(new Map<ActivityEntry, ActivityEntry>())

  const correct = useCallback(
    async (loadedEntry: ActivityEntry, update: MeasurementTimeRequest) => {
      await saveMeasurementTime?.(update)
      const corrected = { ...loadedEntry, glucoseMeasurementTime: update.measurement_time }
      setCorrections(previous => new Map(previous).set(loadedEntry, corrected))
    },
    [saveMeasurementTime],
  )
  return { corrections, correct }
}
