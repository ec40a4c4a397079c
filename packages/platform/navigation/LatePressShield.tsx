import { useEffect } from 'react'
import { onHardwareBack } from '../backButton'
import { DoublePressShield } from './DoublePressShield'

const LATE_PRESS_MS = 1000

/**
 * Covers its parent for a second, because a press that comes so soon may be meant for what was there before. Use it where a
 * press answers a question for good, deletes something, or closes guidance. `holdsBack` also stops the back button meanwhile:
 * set it if that button would close the same thing.
 */
export const LatePressShield = ({ holdsBack = false }: { holdsBack?: boolean }) => {
  useEffect(() => {
    if (!holdsBack) return undefined
    const releaseBack = onHardwareBack(() => true)
    const timer = setTimeout(releaseBack, LATE_PRESS_MS)
    return () => {
      clearTimeout(timer)
      releaseBack()
    }
  }, [holdsBack])
  return <DoublePressShield ms={LATE_PRESS_MS} />
}
