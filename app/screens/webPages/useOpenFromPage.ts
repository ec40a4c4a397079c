import { useIsModal } from '@zelto/platform/navigation'
import { useEffect, useRef } from 'react'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'

/**
 * Returns a function that calls `open`, for what a web page opens in the app, such as another screen. A page in a tab may redirect
 * while a form or guidance covers the tab. Then `open` has to wait until that is closed. It is canceled if by then the page has opened
 * something else, was closed, or was replaced by another one. `address` is the address of the page.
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
    // The page's own modal is open as long as the page exists, so there is nothing to wait for.
    if (isModal) return open()
    pendingOpen.current = open
    whenNoWindowIsOpen(() => {
      if (pendingOpen.current === open) open()
    })
  }
}
