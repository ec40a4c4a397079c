import { useEffect, useState } from 'react'
import { SYNCBUTTON_STATUS_DELAY } from '../../../constants'
import { useSelector } from '../../../store/hooks'
import { selectSyncButtonProps, type SyncButtonProps } from '../../../store/syncButton'

/** The phases of one sync, which the button shows one after the other. */
interface Sequence {
  /** All phases so far, in the order in which they began. */
  phases: SyncButtonProps[]
  shownIndex: number
  shownSince: number
}

const startWith = (phase: SyncButtonProps): Sequence => ({
  phases: [phase],
  shownIndex: 0,
  shownSince: Date.now(),
})

const addPhase = (sequence: Sequence, phase: SyncButtonProps): Sequence => {
  const { phases } = sequence
  // `isAvailable` says whether the button can start a sync. It is false during one.
  const isNewSync = phases.at(-1)!.isAvailable && !phase.isAvailable
  if (isNewSync) return startWith(phase)
  // A phase that comes back, such as the search after a lost connection, isn't shown twice. Otherwise, the button could fall
  // further and further behind the sync.
  if (phases.some(({ messageKey }) => messageKey === phase.messageKey)) return sequence
  return { ...sequence, phases: [...phases, phase] }
}

/**
 * Returns the phase of the sync that a button shows, such as "Looking for meter". Each phase stays for two seconds at least
 * (`SYNCBUTTON_STATUS_DELAY`), so that people can read all of them even if the sync is quicker. A new sync is shown at once.
 */
export const useSyncPhase = () => {
  const currentPhase = useSelector(selectSyncButtonProps)
  const [sequence, setSequence] = useState(() => startWith(currentPhase))
  const updated = addPhase(sequence, currentPhase)
  if (updated !== sequence) setSequence(updated)

  const { phases, shownIndex, shownSince } = sequence
  const hasNext = shownIndex < phases.length - 1
  useEffect(() => {
    if (!hasNext) return
    const showNext = () =>
      setSequence(latest => ({ ...latest, shownIndex: shownIndex + 1, shownSince: Date.now() }))
    const remainingMs = Math.max(0, shownSince + SYNCBUTTON_STATUS_DELAY - Date.now())
    const timer = setTimeout(showNext, remainingMs)
    return () => clearTimeout(timer)
  }, [hasNext, shownIndex, shownSince])
  return phases[shownIndex]!
}
