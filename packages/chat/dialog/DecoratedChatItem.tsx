import { Flex } from '@zelto/ui-kit/core/layout'
import { type ReactNode, useState } from 'react'
import { ResponseType } from './AssistantDialog'
import { DialogForm } from './DialogForm'
import { type FormDrafts, useDialogContext } from './DialogProvider'
import { StructuredOptionContainer } from './StructuredOptionContainer'

interface Props {
  /** The message. */
  children?: ReactNode
  /** Stands above the options. */
  structuredOptionsHeader?: ReactNode
  /** If the dialog begins with a form, the form of the last message opens by itself. */
  isMostRecentMessage?: boolean
}

/** A message with the options or the form of its dialog below it. It stands inside a `DialogProvider`. */
export const DecoratedChatItem = ({
  children,
  structuredOptionsHeader,
  isMostRecentMessage = true,
}: Props) => {
  const { dialog, focusedPrompt, isSubmitting, draft, keepDraft, ...context } = useDialogContext()
  // What was typed into the forms. It is there again when a closed one opens.
  const [drafts, setDrafts] = useState<FormDrafts>(draft ?? {})
  if (!focusedPrompt?.options) return children

  const { dialogPromptId } = focusedPrompt
  const changeDraft = (values: FormDrafts[number]) => {
    const changed = { ...drafts, [dialogPromptId]: values }
    setDrafts(changed)
    keepDraft?.(changed)
  }

  const isForm = focusedPrompt.responseType === ResponseType.FORM
  // A form covers the message. Below the message stay the options of the first prompt, of which one has opened the form.
  const promptBelow = isForm ? dialog.prompts[0] : focusedPrompt
  return (
    <Flex direction="column" gap={2}>
      {children}
      {promptBelow?.options && promptBelow.responseType === ResponseType.STRUCTURED && (
        <Flex direction="column" gap={1}>
          {structuredOptionsHeader}
          <StructuredOptionContainer
            options={promptBelow.options}
            expiresOn={dialog.expiresOn}
            onClick={option => void context.onClickStructuredOption(option)}
            disabled={isSubmitting}
          />
        </Flex>
      )}
      {isForm && (
        <DialogForm
          key={dialogPromptId}
          opensByItself={isMostRecentMessage}
          initialValues={drafts[dialogPromptId]}
          onChange={changeDraft}
          onClose={context.resetPromptToFirst}
        />
      )}
    </Flex>
  )
}
