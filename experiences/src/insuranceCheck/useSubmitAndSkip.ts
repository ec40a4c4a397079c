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

/**
 * What the buttons "Next" and "Skip" of the forms do. "Next" saves the form. People without a sponsor then go on to the
 * website's next page, and all others wait for the insurer. "Skip" always leads to the next page. The website's function
 * that is called for that depends on the place of the check:
 *
 * |                           | in the health history | elsewhere    |
 * | ------------------------- | --------------------- | ------------ |
 * | "Skip"                    | `onSkip`              | `onContinue` |
 * | after a save, old version | `onSkip`              | `onContinue` |
 * | after a save, new version | `onContinue`          | `onContinue` |
 */
export const useSubmitAndSkip = (props: CheckProps, { setState, saveEntry }: Options) => {
  const { isDTP: hasNoSponsor, epLocation, onContinue, onSkip } = props
  const skipCallback = epLocation === IN_HEALTH_HISTORY ? onSkip : onContinue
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

      // If somebody has pressed "Skip" during the save, the website already shows its next page.
      const hasLeft = hasSkipped.current || isUnmounted()
      if (hasNoSponsor && !hasLeft) afterSaveCallback.current?.()
      return true
    },

    skip: () => {
      hasSkipped.current = true
      skipCallback?.()
    },
  }
}
