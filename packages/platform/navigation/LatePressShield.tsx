import { useEffect } from 'react'
import { onHardwareBack } from '../backButton'
import { DoublePressShield } from './DoublePressShield'

const LATE_PRESS_MS = 1000
/** Long enough for somebody half asleep, who presses "Save" again and again. Whoever trembles has to get through, too. */
const MAX_MS = 5000

interface Props {
  holdsBack?: boolean
  staysWhilePressed?: boolean
}

/**
 * Covers its parent for a second, because a press that comes so soon may be meant for what was there before. Use it where a
 * press answers a question for good, deletes something, or closes guidance. `holdsBack` also stops the back button meanwhile:
 * set it if that button would close the same thing. With `staysWhilePressed` the shield only goes when nobody has pressed it for a second,
 * or after five. If the page scrolls, put it into what scrolls, or nobody could scroll meanwhile.
 */
export const LatePressShield = ({ holdsBack = false, staysWhilePressed = false }: Props) => {
  useEffect(() => {
    if (!holdsBack) return undefined
    const releaseBack = onHardwareBack(() => true)
    const timer = setTimeout(releaseBack, LATE_PRESS_MS)
    return () => {
      clearTimeout(timer)
      releaseBack()
    }
  }, [holdsBack])
  return <DoublePressShield ms={LATE_PRESS_MS} maxMs={staysWhilePressed ? MAX_MS : undefined} />
}
