import { Button } from '@zelto/ui-kit/components/button/Button'
import { Modal } from '@zelto/ui-kit/components/surface/Modal'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { noop } from '@zelto/utils/noop'
import { useEffect, useEffectEvent, useState } from 'react'
import { type DialogPrompt } from './AssistantDialog'
import { useDialogContext } from './DialogProvider'
import { FormResponse } from './FormResponse'

const FORM_HEIGHT = 550

/**
 * The ids of dialogs whose form has been open. A chat list may remove a message while the person scrolls, and show it again
 * later. The form must not open by itself a second time.
 */
const openedDialogs = new Set<number>()

interface Props {
  /**
   * Whether a form that is the first prompt opens without a press. The form of a later prompt always does: the person gets
   * there by pressing an option.
   */
  opensFirstPrompt: boolean
}

const PromptForm = ({ prompt, opensFirstPrompt }: Props & { prompt: DialogPrompt }) => {
  const { dialog, isSubmitting, hasFailed, formDrafts, ...context } = useDialogContext()
  const { dialogPromptId, options = [], promptData } = prompt
  const title = promptData[0]?.text

  const isFirstPrompt = prompt === dialog.prompts[0]
  const [isOpen, setIsOpen] = useState(
    !isFirstPrompt || (opensFirstPrompt && !openedDialogs.has(dialog.conversationDialogId)),
  )
  // iPhones don't show a modal while another window is open, such as the photo library, and don't report it. The form is then
  // invisible although `isOpen` is true. So each press on the button creates a new modal, by another key.
  const [modalKey, setModalKey] = useState(0)
  const openForm = useSinglePress(() => {
    setIsOpen(true)
    setModalKey(modalKey + 1)
  })
  const closeForm = () => {
    setIsOpen(false)
    context.resetPromptToFirst()
  }

  const onOpened = useEffectEvent(() => {
    openedDialogs.add(dialog.conversationDialogId)
    context.logEvent?.('Food Logging Modal Opened', { prompt })
  })
  useEffect(() => {
    if (isOpen) onOpened()
  }, [isOpen])

  return (
    <>
      {isFirstPrompt && (
        <Flex justify="flex-end">
          <Button variant="outline" size="small" text={title} onPress={openForm} />
        </Flex>
      )}
      <Modal
        key={modalKey}
        isOpen={isOpen}
        onRequestClose={isSubmitting ? noop : closeForm}
        accessibilityLabel={title}
      >
        <Box padding={3} minHeight={FORM_HEIGHT}>
          <FormResponse
            options={options}
            header={promptData[0]}
            initialValues={formDrafts[dialogPromptId]}
            onChange={values => context.changeFormDraft(dialogPromptId, values)}
            onSaveForm={values => void context.onClickSaveForm(values)}
            onClose={closeForm}
            isSubmitting={isSubmitting}
            hasFailed={hasFailed}
          />
        </Box>
      </Modal>
    </>
  )
}

/**
 * The form for the current prompt of a dialog, in a modal. If the dialog begins with this form, there is also a button below
 * the message, with which the person can open it again.
 */
export const DialogForm = ({ opensFirstPrompt }: Props) => {
  const { focusedPrompt } = useDialogContext()
  if (!focusedPrompt) return null
  return (
    <PromptForm
      // Another prompt gets a form of its own, which is open again and has its own values.
      key={focusedPrompt.dialogPromptId}
      prompt={focusedPrompt}
      opensFirstPrompt={opensFirstPrompt}
    />
  )
}
