import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { type ChangeState, type CheckState } from './checkState'
import { type useSaves } from './useSaves'

/** What the buttons do where the applicant chooses between their own data and the insurer's. */
export const useCorrections = (
  onContinue: (() => void) | undefined,
  { discrepancies }: CheckState,
  change: ChangeState,
  { saveCorrections }: ReturnType<typeof useSaves>,
  setNotice: (notice: MessageDescriptor | undefined) => void,
) => {
  const latestContinue = useLatest(onContinue)
  const isUnmounted = useIsUnmounted()
  const { run, isRunning } = useOneAtATime()
  const end = () => change(before => ({ ...before, stage: 'eligible' }))
  return {
    isSaving: isRunning,
    /** Goes on once the insurer's data are stored, if the applicant has chosen them. */
    choose: (isInsurersChosen: boolean) =>
      run(async () => {
        setNotice(undefined)
        try {
          if (isInsurersChosen) await saveCorrections(discrepancies)
        } catch {
          return setNotice(messages.apiError)
        }
        if (isUnmounted()) return
        latestContinue.current?.()
        end()
      }),
    skip: () =>
      run(() => {
        setNotice(undefined)
        end()
      }),
  }
}
