import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useRef } from 'react'
import { type CheckOptions } from './CheckProps'
import { afterFailure, afterSave, afterSubmit, type CheckStore, type Entry } from './checkState'
import { IN_HEALTH_HISTORY } from './places'
import { useIsV1 } from './useIsV1'

interface Options extends Pick<CheckStore, 'setState'> {
  /** Sends the values of a form to the portal. Rejects if that fails. */
  saveEntry: (entry: Entry) => Promise<void>
}

/**
 * What the buttons "Next" and "Skip" of the forms do. "Next" saves the form. People without a sponsor then go on to the
 * website's next page, and all others wait for the insurer. "Skip" always leads to the next page. The website's function
 * that is called for that depends on the place of the check, and on its version (`useIsV1.ts`):
 *
 * |                  | in the health history | elsewhere    |
 * | ---------------- | --------------------- | ------------ |
 * | "Skip"           | `onSkip`              | `onContinue` |
 * | after "Next", V1 | `onSkip`              | `onContinue` |
 * | after "Next", V2 | `onContinue`          | `onContinue` |
 */
export const useSubmitAndSkip = (props: CheckOptions, { setState, saveEntry }: Options) => {
  const { hasNoSponsor, place, onContinue, onSkip } = props
  const skipCallback = place === IN_HEALTH_HISTORY ? onSkip : onContinue
  const afterSaveCallback = useLatest(useIsV1() ? skipCallback : onContinue)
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
