import { messages } from '@zelto/translations/messages'
import { type Dialog, showDialog } from '@zelto/utils/showDialog'
import { useState } from 'react'

/** For the text of a field. An unusual value has to be confirmed before it is sent, and again after each change. */
export const useConfirmedText = (setText: (text: string) => void) => {
  const [isConfirmed, setConfirmed] = useState(false)
  return {
    changeText: (next: string) => {
      setText(next)
      setConfirmed(false)
    },
    /** Gives whether the value can be sent. If not, it shows the dialog, and the next call gives true. */
    confirm: (dialog: Pick<Dialog, 'title' | 'message' | 'values'> | undefined) => {
      if (!dialog || isConfirmed) return true
      showDialog({ ...dialog, buttons: [{ label: messages.ok, onPress: () => setConfirmed(true) }] })
      return false
    },
  }
}
