import { focusEvents } from '@zelto/platform/keyboardFocus'
import { useState } from 'react'

/** The menu of a button: a choice closes it, and so does a press elsewhere, since that takes the focus away. */
export const useButtonMenu = <Option>(onSelect: (option: Option) => void) => {
  const [isOpen, setOpen] = useState(false)
  return {
    isOpen,
    setOpen,
    choose: (option: Option) => {
      setOpen(false)
      onSelect(option)
    },
    /** For the view around the button and its menu. */
    around: focusEvents(isWithin => !isWithin && setOpen(false)),
  }
}
