import { type AssistantDialog } from '@zelto/chat/dialog/AssistantDialog'
import { DecoratedChatItem } from '@zelto/chat/dialog/DecoratedChatItem'
import { DialogProvider } from '@zelto/chat/dialog/DialogProvider'
import { PromptUserForResponse } from '@zelto/chat/dialog/PromptUserForResponse'
import { type FormDrafts } from '@zelto/chat/dialog/useFormDrafts'
import { cloneDeep } from '@zelto/utils/values'
import { type ReactNode, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { sendAssistantConversationDialog } from '../../../actions/chat/sendAssistantConversationDialog'
import { logAssistantChatflowEvent } from '../../../analytics/elementEvents'
import { useDraft } from '../../../storage/useDraft'
import { useDispatch } from '../../../store/hooks'

const styles = StyleSheet.create({ hint: { alignItems: 'flex-end' } })

interface Props {
  /** The dialog as the store has it. */
  openDialog: AssistantDialog
  isMostRecentMessage: boolean
  /** Shows a hint to choose one of the options. */
  showStructuredOptionsHeader?: boolean
  /** The message. */
  children: ReactNode
}

/**
 * A message with a dialog of the assistant, in which the person chooses an option or fills in a form. What they have typed is
 * saved as a draft, in case the session ends by itself.
 */
export const OpenDialog = ({
  openDialog,
  isMostRecentMessage,
  showStructuredOptionsHeader = false,
  children,
}: Props) => {
  const dispatch = useDispatch()
  // `DialogProvider` writes the answers into the dialog that it gets, and the store's objects must not change.
  const dialog = useMemo(() => cloneDeep(openDialog), [openDialog])
  const { draft, saveDraft } = useDraft<FormDrafts>(`dialog ${dialog.conversationDialogId}`)
  return (
    <DialogProvider
      dialog={dialog}
      logEvent={logAssistantChatflowEvent}
      draft={draft}
      keepDraft={saveDraft}
      saveDialog={async answered => {
        const isSent = await dispatch(sendAssistantConversationDialog(answered, new Date()))
        if (isSent) saveDraft(undefined)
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
        {children}
      </DecoratedChatItem>
    </DialogProvider>
  )
}
