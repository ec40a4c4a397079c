import { useEffect, useState } from 'react'

const DELAY_MS = 1000

/**
 * Decides whether a modal shows its overlay, such as confetti. Returns true from a second after the modal has first opened,
 * when it has faded in. The result then stays true: a closed modal hides its overlay anyway, and shows it at once if it opens
 * again.
 */
export const useDelayedOverlay = (isModalVisible: boolean) => {
  const [overlay, setOverlay] = useState<'notRequested' | 'delayed' | 'shown'>('notRequested')
  if (isModalVisible && overlay === 'notRequested') setOverlay('delayed')
  useEffect(() => {
    if (overlay !== 'delayed') return
    const timer = setTimeout(() => setOverlay('shown'), DELAY_MS)
    return () => clearTimeout(timer)
  }, [overlay])
  return overlay === 'shown'
}
