import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useRef } from 'react'
import { type CheckProps } from './CheckProps'
import { afterFailure, afterSave, afterSubmit, type CheckStore, type Entry } from './checkState'
import { IN_HEALTH_HISTORY } from './places'
import { useIsOldVersion } from './useIsOldVersion'

interface Options extends Pick<CheckStore, 'setState'> {
  /** Sends the values of a form to the portal. Rejects if that fails. */
  saveEntry: (entry: Entry) => Promise<void>
}

/** What the buttons "Next" and "Skip" of the forms do. */
export const useSubmitAndSkip = (props: CheckProps, { setState, saveEntry }: Options) => {
  const { isDTP, epLocation, onContinue, onSkip } = props
  const isInHealthHistory = epLocation === IN_HEALTH_HISTORY
  const skipCallback = isInHealthHistory ? onSkip : onContinue

  // The new version calls `onContinue` after a save, wherever the check is shown. The old version calls the same as "Skip".
  const afterSaveCallback = useLatest(useIsOldVersion() ? skipCallback : onContinue)
  const isUnmounted = useIsUnmounted()
  const hasSkipped = useRef(false)

  return {
    /** Saves a form. Resolves with whether that has worked, and never rejects. */
    submit: async (entry: Entry) => {
      hasSkipped.current = false
      setState(before => afterSubmit(before, entry, props))
      try {
        await saveEntry(entry)
      } catch {
        setState(afterFailure)
        return false
      }
      setState(afterSave)

      // People without a sponsor don't wait for the insurer: the website shows its next page now. If they have pressed "Skip"
      // during the save, it has done so already.
      const hasLeft = hasSkipped.current || isUnmounted()
      if (isDTP && !hasLeft) afterSaveCallback.current?.()
      return true
    },

    skip: () => {
      hasSkipped.current = true
      skipCallback?.()
    },
  }
}
