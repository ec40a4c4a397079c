import { onAppStateChange } from '@zelto/platform/appState'
import { useEffect, useEffectEvent } from 'react'

/**
 * Calls the listener each time staff return to the browser's tab, so that a page which was open for hours can load what is new.
 * Don't load by a timer instead: its requests would keep the login alive at an empty desk.
 */
export const useReturnToTab = (listener: () => void) => {
  const onReturn = useEffectEvent(listener)
  useEffect(
    () =>
      onAppStateChange(state => {
        if (state === 'active') onReturn()
      }),
    [],
  )
}
