import { useIsModal } from '@zelto/platform/navigation'
import { useEffect, useRef } from 'react'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'

/**
 * Returns a function for what a web page opens in the app, such as another screen. If the page is in a tab, it may redirect while a
 * form or guidance covers the tab. Then `open` is called after that was closed. It isn't called any more if the page has gone by then,
 * or leads to something else.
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
