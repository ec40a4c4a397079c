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
  /** Invites to choose one of the options. */
  showStructuredOptionsHeader?: boolean
}

/** A message, and the dialog in it as long as the person hasn't answered. */
export const ChatRowRenderer = ({ message, ...dialogProps }: Props) => {
  const dialog = openDialogOf(message)
  const rowView = useRef<View>(null)
  const wasOpen = useRef(!!dialog)
  useLayoutEffect(() => {
    // The button that was pressed to answer is gone.
    if (wasOpen.current && !dialog && isFocusLost()) moveFocus(rowView.current)
    wasOpen.current = !!dialog
  }, [dialog])

  const row = <ChatMessageRow ref={rowView} message={message} />
  if (!dialog) return row
  return (
    <OpenDialog openDialog={dialog} {...dialogProps}>
      {row}
    </OpenDialog>
  )
}
