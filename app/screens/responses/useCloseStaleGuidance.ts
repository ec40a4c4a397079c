import { useCloseScreen } from '@zelto/platform/navigation'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { useState } from 'react'
import { useComeback } from '../today/useComeback'

/**
 * Closes a modal with guidance when the person returns to the app more than a day after it has opened. `renewedAt` is the time at which
 * the open modal has got new guidance, if there was any.
 */
export const useCloseStaleGuidance = (renewedAt?: number) => {
  const close = useCloseScreen()
  const [openedAt] = useState(Date.now)
  useComeback(() => {
    if (isOverADayAgo(renewedAt ?? openedAt)) close()
  })
}
