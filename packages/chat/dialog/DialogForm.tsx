import { Button } from '@zelto/ui-kit/components/button/Button'
import { Modal } from '@zelto/ui-kit/components/surface/Modal'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { type ComponentProps, useEffect, useRef, useState } from 'react'
import { useDialogContext } from './DialogProvider'
import { FormResponse } from './FormResponse'

const FORM_HEIGHT = 550

/** The ids of the dialogs whose form has opened. A list may draw a message anew, but its form opens by itself only once. */
const openedDialogs = new Set<number>()

interface Props extends Pick<ComponentProps<typeof FormResponse>, 'initialValues' | 'onChange' | 'onClose'> {
  /** Whether the form opens without a press, if the dialog begins with it. */
  opensByItself: boolean
}

/** The form of the prompt in focus, in a window. Each prompt has one of its own. If the dialog begins with the form, a button below the message opens it. */
export const DialogForm = ({ opensByItself, onClose, ...formProps }: Props) => {
  const { dialog, focusedPrompt, isSubmitting, hasFailed, logEvent, onClickSaveForm } = useDialogContext()
  const { conversationDialogId, prompts } = dialog
  const { options = [], promptData } = focusedPrompt ?? {}
  const title = promptData?.[0]?.text

  const isFirstPrompt = focusedPrompt === prompts[0]
  // The person gets to any later form by pressing an option, so that one is open at once.
  const [isOpen, setIsOpen] = useState(
    !isFirstPrompt || (opensByItself && !openedDialogs.has(conversationDialogId)),
  )

  // While another window is open, such as the photo library, an iPhone doesn't show a new one, and doesn't say so. So a press
  // on the button while the form counts as open makes another window, by another key.
  const [windowKey, setWindowKey] = useState(0)
  const openForm = useSinglePress(() => {
    if (isOpen) setWindowKey(windowKey + 1)
    else setIsOpen(true)
  })

  const logOpening = useLatest(() => logEvent?.('Food Logging Modal Opened', { prompt: focusedPrompt }))
  useEffect(() => {
    if (!isOpen) return
    openedDialogs.add(conversationDialogId)
    logOpening.current()
  }, [isOpen, conversationDialogId, logOpening])

  const closeForm = useRef<() => void>(null)
  return (
    <>
      {isFirstPrompt && (
        <Flex justify="flex-end">
          <Button variant="outline" size="small" text={title} onPress={openForm} />
        </Flex>
      )}
      <Modal
        key={windowKey}
        isOpen={isOpen}
        onRequestClose={() => closeForm.current?.()}
        accessibilityLabel={title}
      >
        <Box padding={3} minHeight={FORM_HEIGHT}>
          <FormResponse
            {...formProps}
            ref={closeForm}
            options={options}
            header={promptData?.[0]}
            onSaveForm={values => void onClickSaveForm(values)}
            onClose={() => {
              setIsOpen(false)
              onClose()
            }}
            isSubmitting={isSubmitting}
            hasFailed={hasFailed}
          />
        </Box>
      </Modal>
    </>
  )
}
