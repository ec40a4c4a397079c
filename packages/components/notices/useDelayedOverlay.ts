import { useEffect, useState } from 'react'

const DELAY_MS = 1000

/**
 * Decides whether a modal shows its overlay, such as confetti. The overlay waits for a second when the modal opens for the first
 * time, until that has faded in. Afterwards the result stays true, even while the modal is closed, which hides the overlay anyway.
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
