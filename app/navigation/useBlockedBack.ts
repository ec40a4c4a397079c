import { onHardwareBack, useIsUsable } from '@zelto/platform/navigation'
import { useEffect } from 'react'

/**
 * Disables Android's back button while the surrounding modal is on top. For questions and guidance that the person has to go
 * through by the modal's own buttons.
 */
export const useBlockedBack = (isBlocked: boolean) => {
  const isUsable = useIsUsable()
  useEffect(() => (isBlocked && isUsable ? onHardwareBack(() => true) : undefined), [isBlocked, isUsable])
}
