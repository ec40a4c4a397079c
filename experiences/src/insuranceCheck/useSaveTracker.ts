import { useRef } from 'react'

/**
 * Remembers whether the last save is uncertain: if it has failed, the portal may have saved the data anyway, and only its
 * reply was lost. Then nobody can tell whether a difference in the stored record comes from that save or from staff, so the
 * next save must not merge the two.
 */
export const useSaveTracker = () => {
  const isUncertain = useRef(false)
  return {
    isLastSaveUncertain: () => isUncertain.current,
    /** Runs a save, which counts as uncertain until it has succeeded. */
    trackSave: async (save: () => Promise<unknown>) => {
      isUncertain.current = true
      await save()
      isUncertain.current = false
    },
  }
}
