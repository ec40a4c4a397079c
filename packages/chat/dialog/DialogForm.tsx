import { Button } from '@zelto/ui-kit/components/button/Button'
import { Modal } from '@zelto/ui-kit/components/surface/Modal'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { noop } from '@zelto/utils/noop'
import { type DialogPrompt } from './AssistantDialog'
import { useDialogContext } from './DialogProvider'
import { FormResponse } from './FormResponse'
import { useFormModal } from './useFormModal'

const FORM_HEIGHT = 550

interface Props {
  /** Whether the form opens without a press if the dialog begins with it. The form of a later prompt always does. */
  opensFirstPrompt: boolean
}

const PromptForm = ({ prompt, opensFirstPrompt }: Props & { prompt: DialogPrompt }) => {
  const { isSubmitting, hasFailed, formDrafts, changeFormDraft, onClickSaveForm } = useDialogContext()
  const { isFirstPrompt, isOpen, modalKey, openForm, closeForm } = useFormModal(prompt, { opensFirstPrompt })
  const { dialogPromptId, options = [], promptData } = prompt
  const title = promptData[0]?.text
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
            onChange={values => changeFormDraft(dialogPromptId, values)}
            onSaveForm={values => void onClickSaveForm(values)}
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
      // Each prompt gets a form with a state of its own.
      key={focusedPrompt.dialogPromptId}
      prompt={focusedPrompt}
      opensFirstPrompt={opensFirstPrompt}
    />
  )
}
