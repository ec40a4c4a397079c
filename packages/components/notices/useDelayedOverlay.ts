import { useEffect, useState } from 'react'

const DELAY_MS = 1000

/** Returns true from a second after the modal has first opened. When it opens again later, the overlay is there at once. */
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
