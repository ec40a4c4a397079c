import { useDeferredValue, useState } from 'react'
import { type FocusEvents, useDelayedBlur } from './useDelayedBlur'

/**
 * The state of a pane that the caller opens under a text field. The pane closes by itself when the focus has left both the field
 * and the pane, and the field's own `onBlur` is called then, too.
 */
export const useFieldPane = ({ onFocus, onBlur }: FocusEvents) => {
  const [isOpen, setOpen] = useState(false)
  const { focusEvents, pane } = useDelayedBlur({
    onFocus,
    onBlur: event => {
      setOpen(false)
      onBlur?.(event)
    },
  })
  return {
    isOpen,
    setOpen,
    /**
     * Whether to draw the pane. When typing opens it, the typed character is drawn first, and the pane right afterwards.
     */
    isShown: useDeferredValue(isOpen) && isOpen,
    /** For the text field. */
    focusEvents,
    /** For the view of the pane. */
    pane,
  }
}
