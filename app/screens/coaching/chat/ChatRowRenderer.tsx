import { isFocusLost, moveFocus } from '@zelto/platform/keyboardFocus'
import { useLayoutEffect, useRef } from 'react'
import { type View } from 'react-native'
import { type ChatRow } from '../../../store/unsentMessages'
import { ChatMessageRow } from './ChatMessageRow'
import { openDialogOf } from './dialogs'
import { OpenDialog } from './OpenDialog'

interface Props {
  message: ChatRow
  isMostRecentMessage: boolean
  /** Shows a hint to choose one of the options. */
  showStructuredOptionsHeader?: boolean
}

/** A message of the chat (`ChatMessageRow`). If it has a dialog of the assistant, that is shown until the person has answered. */
export const ChatRowRenderer = ({ message, ...dialogProps }: Props) => {
  const dialog = openDialogOf(message)
  const rowView = useRef<View>(null)
  const hadDialog = useRef(!!dialog)
  useLayoutEffect(() => {
    // The answer removes the dialog, and with it the button that was pressed. If that had the keyboard focus, the message gets
    // it.
    const wasAnswered = hadDialog.current && !dialog
    if (wasAnswered && isFocusLost()) moveFocus(rowView.current)
    hadDialog.current = !!dialog
  }, [dialog])

  const row = <ChatMessageRow ref={rowView} message={message} />
  if (!dialog) return row
  return (
    <OpenDialog openDialog={dialog} {...dialogProps}>
      {row}
    </OpenDialog>
  )
}
