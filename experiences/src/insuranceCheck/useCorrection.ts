/*
 * Saves the insurer's data in the background and moves on to the eligible stage.
 * `patchDiscrepancies` starts the save without waiting, and `leave` waits for it before it calls
 * `onContinue`. The ref `correction` connects the two.
 */
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { noop } from '@zelto/utils/noop'
import { useRef } from 'react'
import { Stage } from './Stage'
import { type useSaves } from './useSaves'
import { type useStage } from './useStage'

/** Takes over what the insurer has on file, if the applicant wants that, and only then goes on. */
export const useCorrection = (
  onContinue: (() => void) | undefined,
  { discrepancies, endCorrections, setStage }: ReturnType<typeof useStage>,
  { saveCorrections }: ReturnType<typeof useSaves>,
  setNotice: (notice: MessageDescriptor | undefined) => void,
) => {
  const latestContinue = useLatest(onContinue)
  const isUnmounted = useIsUnmounted()
  const { run, isRunning } = useOneAtATime()
  // The save that `leave` has to wait for, or undefined if there is none.
  const correction = useRef<Promise<void>>(undefined)
  return {
    isCorrecting: isRunning,
    patchDiscrepancies: () => {
      // A second call doesn't save again while the first save is still held here.
      if (correction.current) return
      endCorrections()
      correction.current = saveCorrections(discrepancies)
      // `leave` tells of a failure.
      correction.current.catch(noop)
    },
    leave: () =>
      run(async () => {
        setNotice(undefined)
        try {
          // Without a correction, `leave` goes straight on.
          if (correction.current) await correction.current
        } catch {
          return setNotice(messages.apiError)
        } finally {
          // Also runs after the `return` above, so a new save can be started after a failure.
          correction.current = undefined
        }
        if (isUnmounted()) return
        latestContinue.current?.()
        setStage(Stage.ELIGIBLE)
      }),
    // Doesn't call `onContinue`, unlike `leave`.
    skip: () =>
      run(() => {
        setNotice(undefined)
        setStage(Stage.ELIGIBLE)
      }),
  }
}
