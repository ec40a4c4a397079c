import { useEffect, useState } from 'react'
import { SYNCBUTTON_STATUS_DELAY } from '../../../constants'
import { useSelector } from '../../../store/hooks'
import { selectSyncButtonProps, type SyncButtonProps } from '../../../store/syncButton'

interface Queue {
  /** The phases of one sync, in the order in which they came. */
  phases: SyncButtonProps[]
  /** The place of the phase on show. */
  shown: number
  /** When that phase was first shown. */
  since: number
}

const startWith = (phase: SyncButtonProps): Queue => ({ phases: [phase], shown: 0, since: Date.now() })

const withPhase = (queue: Queue, phase: SyncButtonProps): Queue => {
  // A new sync begins, whatever is still to be shown of the last one.
  if (queue.phases.at(-1)!.isAvailable && !phase.isAvailable) return startWith(phase)
  const isKnown = queue.phases.some(({ messageKey }) => messageKey === phase.messageKey)
  return isKnown ? queue : { ...queue, phases: [...queue.phases, phase] }
}

/** The phase of the sync for a button to show. Each stays for a while, so that a quick sync can be followed, too. */
export const useSyncPhase = () => {
  const latest = useSelector(selectSyncButtonProps)
  const [queue, setQueue] = useState(() => startWith(latest))
  const { phases, shown, since } = queue
  const followed = withPhase(queue, latest)
  if (followed !== queue) setQueue(followed)

  const hasNext = shown < phases.length - 1
  useEffect(() => {
    if (!hasNext) return
    const showNext = () => setQueue(before => ({ ...before, shown: shown + 1, since: Date.now() }))
    const timer = setTimeout(showNext, Math.max(0, since + SYNCBUTTON_STATUS_DELAY - Date.now()))
    return () => clearTimeout(timer)
  }, [hasNext, shown, since])
  return phases[shown]!
}
