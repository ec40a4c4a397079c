import { useEffect } from 'react'
import { keepEscape } from './keepEscape'

/** As long as the component is there, the Escape key runs the action, wherever the focus is. */
export const useEscapeKey = (action: () => void) =>
  useEffect(() => {
    const press = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return
      event.stopPropagation()
      keepEscape()
      action()
    }
    document.addEventListener('keydown', press, { capture: true })
    return () => document.removeEventListener('keydown', press, { capture: true })
  }, [action])
