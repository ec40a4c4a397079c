import { isInBackground, onAppStateChange } from '@zelto/platform/appState'
import { useEffect, useEffectEvent } from 'react'

const MINUTE_MS = 60_000

/**
 * Mostly a press has brought the focus, and staff go on typing. The page loads once they have pressed nothing for this long: nothing may move
 * under a press, and what it saves has to be stored first.
 */
const PAUSE_MS = 2000
const PRESSES = ['pointerdown', 'keydown'] as const

/**
 * Calls the listener each time staff return to the browser's tab, so that a page which was open for hours can load what is new.
 * Don't load by a timer instead: its requests would keep the login alive at an empty desk.
 *
 * A page beside another window is on show all the time, so the focus of its own window counts as a return, too. The focus also comes
 * back after each dialog and file chooser, so it only counts if the last return was at least a minute ago.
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

    let timer: ReturnType<typeof setTimeout> | undefined
    const waitForPause = () => {
      clearTimeout(timer)
      timer = setTimeout(() => {
        timer = undefined
        // A window that is being minimized gets the focus for a moment.
        if (!isInBackground() && Date.now() - lastReturn >= MINUTE_MS) countReturn()
      }, PAUSE_MS)
    }
    const onPress = () => {
      if (timer) waitForPause()
    }
    // Only browsers have these events.
    window.addEventListener?.('focus', waitForPause)
    for (const press of PRESSES) window.addEventListener?.(press, onPress, true)
    return () => {
      unsubscribe()
      clearTimeout(timer)
      window.removeEventListener?.('focus', waitForPause)
      for (const press of PRESSES) window.removeEventListener?.(press, onPress, true)
    }
  }, [])
}
