import { useRef } from 'react'

export interface KeyEvent {
  key: string
  target: { tagName?: string }
  nativeEvent: { isComposing?: boolean }
  preventDefault: () => void
  stopPropagation: () => void
}

/**
 * Handlers for a view in a browser, by which some keys do something of their own: what `actionOf` returns for them.
 * Nothing else in or around the view learns of such a press. Keys without an action work as usual.
 *
 * The action for Escape has to leave the focus inside the view, such as in the text field whose rows it closes. Otherwise
 * the view wouldn't get the release of the key, and a window around it would close as well.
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
