import { useEffect } from 'react'
import { onHardwareBack } from '../backButton'
import { DoublePressShield } from './DoublePressShield'

const LATE_PRESS_MS = 1000

/**
 * Catches each press for a second, since a late one may be meant for what was there before. It lies over what answers a
 * question for good, deletes something, or closes guidance. With `holdsBack` the back button waits as long: only where it
 * would close the same thing.
 */
export const LatePressShield = ({ holdsBack = false }: { holdsBack?: boolean }) => {
  useEffect(() => {
    if (!holdsBack) return undefined
    const release = onHardwareBack(() => true)
    const timer = setTimeout(release, LATE_PRESS_MS)
    return () => {
      clearTimeout(timer)
      release()
    }
  }, [holdsBack])
  return <DoublePressShield ms={LATE_PRESS_MS} />
}
