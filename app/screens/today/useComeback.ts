import { useEffect, useEffectEvent, useRef } from 'react'
import { useSelector } from '../../store/hooks'
import { selectIsAppForegrounded } from '../../store/slices/appState'

/** Calls the listener each time the app returns to the foreground, but not when it starts. */
export const useComeback = (listener: () => void) => {
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const wasForegrounded = useRef(isForegrounded)
  const onReturn = useEffectEvent(listener)
  useEffect(() => {
    if (isForegrounded && !wasForegrounded.current) onReturn()
    wasForegrounded.current = isForegrounded
  }, [isForegrounded])
}
