import { useEffect } from 'react'
import { swallowEscapeKeyUp } from './swallowEscapeKeyUp'

/**
 * Calls `onEscape` when the Escape key is pressed, wherever the focus is, as long as the component is mounted. Nothing
 * else reacts to that press.
 */
export const useEscapeKey = (onEscape: () => void) =>
  useEffect(() => {
    const handleKeyDown = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return
      event.stopPropagation()
      swallowEscapeKeyUp()
      onEscape()
    }
    document.addEventListener('keydown', handleKeyDown, { capture: true })
    return () => document.removeEventListener('keydown', handleKeyDown, { capture: true })
  }, [onEscape])
