import { useIsModal } from '@zelto/platform/navigation'
import { useEffect, useRef } from 'react'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'

/**
 * For a web page that opens something else in the app, such as another screen. Returns a function that runs a callback for that, at once
 * if possible.
 *
 * A page in a tab may redirect while a form or guidance covers the tab. The callback then waits until that is closed. A waiting callback is
 * dropped if the page passes another one, closes, or is replaced by a page with another `address`.
 */
export const useOpenFromPage = (address: string) => {
  const isModal = useIsModal()
  const pendingOpen = useRef<() => void>(undefined)
  useEffect(
    () => () => {
      pendingOpen.current = undefined
    },
    [address],
  )
  return (open: () => void) => {
    // A page in a modal would wait for its own modal.
    if (isModal) return open()
    pendingOpen.current = open
    whenNoWindowIsOpen(() => {
      if (pendingOpen.current === open) open()
    })
  }
}
