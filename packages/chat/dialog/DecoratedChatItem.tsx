import { Button } from '@zelto/ui-kit/components/button/Button'
import { Modal } from '@zelto/ui-kit/components/surface/Modal'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { ResponseType } from './AssistantDialog'
import { type FormDrafts, useDialogContext } from './DialogProvider'
import { FormResponse } from './FormResponse'
import { StructuredOptionContainer } from './StructuredOptionContainer'

const FORM_HEIGHT = 550

/** The dialogs whose form has opened by itself. It does so once, however often a list draws the message anew. */
const openedByThemselves = new Set<number>()

interface Props {
  /** The message. */
  children?: ReactNode
  structuredOptionsHeader?: ReactNode
  /** Only then a form that comes first opens by itself. */
  isMostRecentMessage?: boolean
}

/** A message with the options or the form of its dialog. It stands inside a `DialogProvider`. */
export const DecoratedChatItem = ({
  children,
  structuredOptionsHeader,
  isMostRecentMessage = true,
}: Props) => {
  const { dialog, focusedPrompt, isSubmitting, hasFailed, logEvent, draft, keepDraft, ...context } =
    useDialogContext()
  const { conversationDialogId } = dialog
  const { dialogPromptId = 0, options, promptData, responseType } = focusedPrompt ?? {}
  const isForm = responseType === ResponseType.FORM
  const comesFirst = focusedPrompt === dialog.prompts[0]
  const [isFirstFormOpen, setIsFirstFormOpen] = useState(
    isMostRecentMessage && !openedByThemselves.has(conversationDialogId),
  )
  // An option leads to any other form, which is open until the focus returns to the first prompt.
  const isFormOpen = isForm && (!comesFirst || isFirstFormOpen)
  // The options stay below a form, and get the focus back from it.
  const choice = isForm ? dialog.prompts[0] : focusedPrompt
  const [attempt, setAttempt] = useState(0)
  // An iPhone doesn't open a window while another one is open, such as the photo library, nor later on. It opens a new one.
  const retry = useSinglePress(() => {
    if (isFormOpen) setAttempt(attempt + 1)
  })
  const closeForm = useRef<() => void>(null)
  /** What the forms were closed with. */
  const [drafts, setDrafts] = useState<FormDrafts>(draft ?? {})

  const logOpening = useLatest(() => logEvent?.('Food Logging Modal Opened', { prompt: focusedPrompt }))
  useEffect(() => {
    if (!isFormOpen) return
    openedByThemselves.add(conversationDialogId)
    logOpening.current()
  }, [isFormOpen, conversationDialogId, logOpening])

  if (!options) return children
  return (
    <Flex direction="column" gap={2}>
      {children}
      {choice?.options && choice.responseType === ResponseType.STRUCTURED && (
        <Flex direction="column" gap={1}>
          {structuredOptionsHeader}
          <StructuredOptionContainer
            options={choice.options}
            expiresOn={dialog.expiresOn}
            onClick={option => void context.onClickStructuredOption(option)}
            disabled={isSubmitting}
          />
        </Flex>
      )}
      {isForm && comesFirst && (
        <Flex justify="flex-end">
          <Button
            variant="outline"
            size="small"
            text={promptData?.[0]?.text}
            onPress={() => {
              setIsFirstFormOpen(true)
              retry()
            }}
          />
        </Flex>
      )}
      {isForm && (
        <Modal
          key={attempt}
          isOpen={isFormOpen}
          onRequestClose={() => closeForm.current?.()}
          accessibilityLabel={promptData?.[0]?.text}
        >
          <Box padding={3} minHeight={FORM_HEIGHT}>
            <FormResponse
              ref={closeForm}
              options={options}
              header={promptData?.[0]}
              initialValues={drafts[dialogPromptId]}
              onChange={values => keepDraft?.({ ...drafts, [dialogPromptId]: values })}
              onSaveForm={values => void context.onClickSaveForm(values)}
              onClose={values => {
                setDrafts({ ...drafts, [dialogPromptId]: values })
                setIsFirstFormOpen(false)
                context.resetPromptToFirst()
              }}
              isSubmitting={isSubmitting}
              hasFailed={hasFailed}
            />
          </Box>
        </Modal>
      )}
    </Flex>
  )
}
