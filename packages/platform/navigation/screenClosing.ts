import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { onShellEvent } from './events'
import { componentsOf } from './model/findItems'
import { withoutScreen } from './model/goingBack'
import { ScreenContext } from './ScreenContext'
import { shellState, updateShell } from './shellState'

// For components within a screen:
//
//   useCloseScreen   closes the screen, whatever it is shown in
//   useDismissed     reports that the modal around the component was closed, for whatever reason
//   useClosed        reports that the component is gone, unless a new root has replaced all screens
//   useIsModal       tells whether the screen is in a modal

/**
 * Returns a function that closes the surrounding modal, or removes the surrounding screen from its stack, with all that lies
 * above it. Does nothing if that has been closed already, or if the screen is the first one on its stack.
 */
export const useCloseScreen = () => {
  const { key } = useContext(ScreenContext)
  return () => updateShell(withoutScreen(shellState.get(), key))
}

/** Calls the listener when the surrounding modal has been dismissed, however it was closed. */
export const useDismissed = (listener: () => void) => {
  const onDismissed = useEffectEvent(listener)
  const { key: ownKey } = useContext(ScreenContext)
  useEffect(
    () =>
      // A dismissed modal sends this event for each screen in it, with the key of the screen.
      onShellEvent('modalDismissed', ({ key }) => {
        if (key === ownKey) onDismissed()
      }),
    [ownKey],
  )
}

/**
 * Calls the listener when the component is unmounted, but not if that happens because all screens are replaced, as after a
 * logout: then nobody has closed the screen.
 */
export const useClosed = (listener: () => void) => {
  const onClosed = useEffectEvent(listener)
  const { key: ownKey } = useContext(ScreenContext)
  useEffect(() => {
    let isReplaced = false
    const unsubscribe = onShellEvent('replaced', ({ key }) => {
      isReplaced ||= key === ownKey
    })
    return () => {
      unsubscribe()
      if (!isReplaced) onClosed()
    }
  }, [ownKey])
}

/** Whether the surrounding screen is in a modal. Some screens are also shown elsewhere. */
export const useIsModal = () => {
  const { key } = useContext(ScreenContext)
  // Read only once, since a modal that is closing is still rendered, but no longer in the state.
  const [isModal] = useState(() =>
    shellState
      .get()
      .modals.flatMap(componentsOf)
      .some(component => component.key === key),
  )
  return isModal
}
