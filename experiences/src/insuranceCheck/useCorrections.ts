import { messages } from '@zelto/translations/messages'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { type CheckProps } from './CheckProps'
import { type Check } from './checkState'
import { type useSaves } from './useSaves'

/** What the buttons do where the applicant chooses between their own data and the insurer's. */
export const useCorrections = (
  { onContinue }: CheckProps,
  { state, change }: Check,
  { saveCorrections }: ReturnType<typeof useSaves>,
) => {
  const latestContinue = useLatest(onContinue)
  const isUnmounted = useIsUnmounted()
  const { run, isRunning } = useOneAtATime()
  const showEligible = () => change(before => ({ ...before, stage: 'eligible', notice: undefined }))
  return {
    isSaving: isRunning,
    /** If the insurer's data were chosen, the website goes on only when they are stored. */
    choose: (isInsurersChosen: boolean) =>
      run(async () => {
        change(before => ({ ...before, notice: undefined }))
        try {
          if (isInsurersChosen) await saveCorrections(state.discrepancies)
        } catch {
          return change(before => ({ ...before, notice: messages.apiError }))
        }
        if (isUnmounted()) return
        latestContinue.current?.()
        // Some websites leave the page as it is. Then it says that the person is covered.
        showEligible()
      }),
    /** Leaves all as it was entered. The website goes on after the next screen. */
    skip: () => run(showEligible),
  }
}
