import { useIsModal } from '@zelto/platform/navigation'
import { useEffect, useRef } from 'react'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'

/**
 * Gives a function that runs what a web page opens beside itself. A page in a tab may lead on by itself, below a form or
 * guidance: then that waits until nothing lies above the tabs, and doesn't happen once the page leads elsewhere or has gone.
 */
export const useLeadOn = (address: string) => {
  const isModal = useIsModal()
  const latest = useRef<() => void>(undefined)
  useEffect(
    () => () => {
      latest.current = undefined
    },
    [address],
  )
  return (open: () => void) => {
    // It would wait for its own end.
    if (isModal) return open()
    latest.current = open
    whenNoWindowIsOpen(() => {
      if (latest.current === open) open()
    })
  }
}
