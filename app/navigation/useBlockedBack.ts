import { onHardwareBack, useIsUsable } from '@zelto/platform/navigation'
import { useEffect } from 'react'

/** Keeps the hardware back button from closing the surrounding modal: its own buttons lead on to what has to be read. */
export const useBlockedBack = (isBlocked: boolean) => {
  const isUsable = useIsUsable()
  useEffect(() => (isBlocked && isUsable ? onHardwareBack(() => true) : undefined), [isBlocked, isUsable])
}
