import { useRef } from 'react'

export interface KeyEvent {
  key: string
  target: { tagName?: string }
  nativeEvent: { isComposing?: boolean }
  preventDefault: () => void
  stopPropagation: () => void
}

/**
 * Key handlers for a view in a browser. `actionOf` gets each key that is pressed in the view, and returns what the key does
 * instead of its usual effect, or undefined for a key that works as usual.
 *
 * The action for Escape mustn't move the focus out of the view. Otherwise the view wouldn't get the release of the key, and a
 * window around it would close as well.
 */
export const useKeyActions = (actionOf: (event: KeyEvent) => (() => void) | undefined) => {
  const isEscapeUsed = useRef(false)
  return {
    onKeyDownCapture: (event: KeyEvent) => {
      // While people compose a Japanese or Chinese word, the keys belong to the list of its characters.
      const action = event.nativeEvent.isComposing ? undefined : actionOf(event)
      if (!action) return
      action()
      event.preventDefault()
      event.stopPropagation()
      isEscapeUsed.current = event.key === 'Escape'
    },
    // A window closes when Escape is released (ModalContent of react-native-web). So it mustn't learn of the release
    // either.
    onKeyUpCapture: (event: KeyEvent) => {
      if (event.key === 'Escape' && isEscapeUsed.current) event.stopPropagation()
      isEscapeUsed.current = false
    },
  }
}
