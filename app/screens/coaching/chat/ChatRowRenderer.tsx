import { DecoratedChatItem } from '@zelto/chat/dialog/DecoratedChatItem'
import { DialogProvider, type FormDrafts } from '@zelto/chat/dialog/DialogProvider'
import { PromptUserForResponse } from '@zelto/chat/dialog/PromptUserForResponse'
import { isFocusLost, moveFocus } from '@zelto/platform/keyboardFocus'
import { cloneDeep } from '@zelto/utils/values'
import { type ComponentProps, useLayoutEffect, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendAssistantConversationDialog } from '../../../actions/chat/sendAssistantConversationDialog'
import { logAssistantChatflowEvent } from '../../../analytics/elementEvents'
import { useDraft } from '../../../storage/useDraft'
import { useDispatch } from '../../../store/hooks'
import { ChatMessageRow } from './ChatMessageRow'
import { openDialogOf } from './dialogs'

const styles = StyleSheet.create({ hint: { alignItems: 'flex-end' } })

interface Props extends Pick<ComponentProps<typeof ChatMessageRow>, 'message'> {
  isMostRecentMessage: boolean
  /** Invites to choose one of the options. */
  showStructuredOptionsHeader?: boolean
}

/** A message, and the dialog in it as long as the person hasn't answered. */
export const ChatRowRenderer = ({
  message,
  isMostRecentMessage,
  showStructuredOptionsHeader = false,
}: Props) => {
  const dispatch = useDispatch()
  const openDialog = openDialogOf(message)
  // A copy, since the provider writes the answers into the dialog that it gets.
  const dialog = useMemo(() => cloneDeep(openDialog), [openDialog])
  const { draft, keepDraft } = useDraft<FormDrafts>(`dialog ${dialog?.conversationDialogId ?? 0}`)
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
    <DialogProvider
      dialog={dialog}
      logEvent={logAssistantChatflowEvent}
      draft={draft}
      keepDraft={keepDraft}
      saveDialog={async answered => {
        const isSent = await dispatch(sendAssistantConversationDialog(answered, new Date()))
        if (isSent) keepDraft(undefined)
        return isSent
      }}
    >
      <DecoratedChatItem
        isMostRecentMessage={isMostRecentMessage}
        structuredOptionsHeader={
          showStructuredOptionsHeader && (
            <View style={styles.hint}>
              <PromptUserForResponse />
            </View>
          )
        }
      >
        {row}
      </DecoratedChatItem>
    </DialogProvider>
  )
}
