import { useIsModal } from '@zelto/platform/navigation'
import { useEffect, useRef } from 'react'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'

/**
 * For a web page that opens something else in the app, such as another screen. Returns a function that calls `open` as soon as nothing
 * covers the page.
 *
 * A page in a tab may redirect while a form or guidance covers the tab, and `open` then waits until that is closed. A waiting `open` is
 * dropped if the page opens something else, closes, or is replaced by a page with another `address`.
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
