import { createContext, useContext, useEffect, useRef } from 'react'
import { onShellEvent } from './events'

/** Where a component stands in the shell. Ids may be used twice, so what a screen hears of itself goes by this. */
export const Place = createContext<{ key: string; nameInView: string | undefined }>({
  key: '',
  nameInView: undefined,
})

const useLatest = <T>(value: T) => {
  const latest = useRef(value)
  useEffect(() => {
    latest.current = value
  })
  return latest
}

/**
 * Calls back, with its registered name, each time the screen around comes into view. A part that is drawn only later,
 * once stored data has been read for instance, is called back as soon as it stands.
 */
export const useAppeared = (listener: (componentName: string) => void) => {
  const latest = useLatest(listener)
  const { nameInView } = useContext(Place)
  useEffect(() => {
    if (nameInView !== undefined) latest.current(nameInView)
  }, [latest, nameInView])
}

/** Calls back when the modal around has been dismissed, whatever closed it. */
export const useDismissed = (listener: () => void) => {
  const latest = useLatest(listener)
  const own = useContext(Place).key
  useEffect(
    () =>
      onShellEvent('modalDismissed', ({ key }) => {
        if (key === own) latest.current()
      }),
    [latest, own],
  )
}
