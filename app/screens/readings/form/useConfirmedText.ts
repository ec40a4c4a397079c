import { messages } from '@zelto/translations/messages'
import { type Dialog, showDialog } from '@zelto/utils/showDialog'
import { useState } from 'react'

/**
 * Has the person confirm an unusual value before the form sends it. They press "Save", get a dialog, close it with "OK" and press
 * "Save" again. After a change of the text, the value has to be confirmed again.
 */
export const useConfirmedText = (setText: (text: string) => void) => {
  const [isConfirmed, setConfirmed] = useState(false)
  return {
    /** For the field's `onChangeText`. */
    changeText: (text: string) => {
      setText(text)
      setConfirmed(false)
    },
    /**
     * Returns at once whether the value can be sent. If not, it opens a dialog with the warning; after "OK", the next call
     * returns true. Without a warning, the value is a usual one.
     */
    isConfirmedOrAsk: (warning: Pick<Dialog, 'title' | 'message' | 'values'> | undefined) => {
      if (!warning || isConfirmed) return true
      showDialog({ ...warning, buttons: [{ label: messages.ok, onPress: () => setConfirmed(true) }] })
      return false
    },
  }
}
