import { messages } from '@zelto/translations/messages'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { type CheckOptions } from './CheckProps'
import { type CheckStore } from './checkState'
import { type Discrepancies } from './getDiscrepancies'

interface Options extends CheckStore {
  /** Replaces the applicant's data by those of the insurer. Rejects if that fails. */
  saveCorrections: (discrepancies: Discrepancies) => Promise<void>
}

/** What the buttons do on the page where applicants choose between their own data and those of the insurer. */
export const useCorrections = (
  { onContinue }: CheckOptions,
  { state, setState, saveCorrections }: Options,
) => {
  const latestOnContinue = useLatest(onContinue)
  const isUnmounted = useIsUnmounted()
  const { run, isRunning } = useOneAtATime()
  const showEligible = () => setState(before => ({ ...before, stage: 'eligible', notice: undefined }))

  return {
    isSaving: isRunning,

    /** Saves the insurer's data if the applicant has chosen them. If that fails, the page stays and shows an error. */
    confirm: (choice: 'ownData' | 'insurersData') =>
      run(async () => {
        setState(before => ({ ...before, notice: undefined }))
        try {
          if (choice === 'insurersData') await saveCorrections(state.discrepancies)
        } catch {
          return setState(before => ({ ...before, notice: messages.apiError }))
        }
        if (isUnmounted()) return
        latestOnContinue.current?.()
        // Some websites stay on this page after `onContinue`. The check then says that the insurance pays.
        showEligible()
      }),

    /** Keeps the applicant's own data. `onContinue` is called by the button of the next screen. */
    skip: () => run(showEligible),
  }
}
