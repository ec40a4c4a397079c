import { focusEvents } from '@zelto/platform/keyboardFocus'
import { useState } from 'react'

/** The state of a menu that a button opens. The menu closes when an option is chosen, and when the focus goes elsewhere. */
export const useButtonMenu = <Option>(onSelect: (option: Option) => void) => {
  const [isOpen, setOpen] = useState(false)
  return {
    isOpen,
    setOpen,
    chooseOption: (option: Option) => {
      setOpen(false)
      onSelect(option)
    },
    /** The props for the view around the button and its menu. */
    focusProps: focusEvents(hasFocus => !hasFocus && setOpen(false)),
  }
}
