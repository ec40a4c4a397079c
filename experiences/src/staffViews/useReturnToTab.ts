import { isInBackground, onAppStateChange } from '@zelto/platform/appState'
import { useEffect, useEffectEvent } from 'react'

const MINUTE_MS = 60_000

/** For the press that brings the focus: nothing may move under it, and what it saves has to be stored before the page loads. */
const PRESS_MS = 500

/**
 * Calls the listener each time staff return to the browser's tab, so that a page which was open for hours can load what is new.
 * Don't load by a timer instead: its requests would keep the login alive at an empty desk.
 *
 * A page beside another window is on show all the time, so the focus of its own window counts as a return, too. The focus also comes
 * back after each dialog and file chooser, so it only counts a minute after the last return.
 */
export const useReturnToTab = (listener: () => void) => {
  const onReturn = useEffectEvent(listener)
  useEffect(() => {
    let lastReturn = Date.now()
    const countReturn = () => {
      lastReturn = Date.now()
      onReturn()
    }
    const unsubscribe = onAppStateChange(state => {
      if (state === 'active') countReturn()
    })

    let timer: ReturnType<typeof setTimeout>
    const onFocus = () => {
      clearTimeout(timer)
      timer = setTimeout(() => {
        // A window that is being minimized gets the focus for a moment.
        if (!isInBackground() && Date.now() - lastReturn >= MINUTE_MS) countReturn()
      }, PRESS_MS)
    }
    // Only browsers have this event.
    window.addEventListener?.('focus', onFocus)
    return () => {
      unsubscribe()
      clearTimeout(timer)
      window.removeEventListener?.('focus', onFocus)
    }
  }, [])
}
