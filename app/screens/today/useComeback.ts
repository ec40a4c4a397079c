import { useEffect, useEffectEvent, useRef } from 'react'
import { useSelector } from '../../store/hooks'
import { selectIsAppForegrounded } from '../../store/slices/appState'

/** Calls the listener each time that the app comes back to the foreground. */
export const useComeback = (listener: () => void) => {
  const isForegrounded = useSelector(selectIsAppForegrounded)
  const wasForegrounded = useRef(isForegrounded)
  const comeBack = useEffectEvent(listener)
  useEffect(() => {
    if (isForegrounded && !wasForegrounded.current) comeBack()
    wasForegrounded.current = isForegrounded
  }, [isForegrounded])
}
