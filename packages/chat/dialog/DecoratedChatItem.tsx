import { Flex } from '@zelto/ui-kit/core/layout'
import { type ReactNode } from 'react'
import { ResponseType } from './AssistantDialog'
import { DialogForm } from './DialogForm'
import { useDialogContext } from './DialogProvider'
import { StructuredOptionContainer } from './StructuredOptionContainer'

interface Props {
  /** The message. */
  children?: ReactNode
  /** Shown above the option buttons. */
  structuredOptionsHeader?: ReactNode
  /** Whether this is the last message of the chat. A dialog that begins with a form then opens it without a press. */
  isMostRecentMessage?: boolean
}

/**
 * A chat message with what the person needs to answer its dialog: option buttons below the message, or a form in a modal. It
 * gets the dialog from the parent `DialogProvider`.
 */
export const DecoratedChatItem = ({
  children,
  structuredOptionsHeader,
  isMostRecentMessage = true,
}: Props) => {
  const { dialog, focusedPrompt, buttonPrompt, isSubmitting, onClickStructuredOption } = useDialogContext()
  if (!focusedPrompt?.options) return children

  const buttonOptions =
    buttonPrompt?.responseType === ResponseType.STRUCTURED ? buttonPrompt.options : undefined
  return (
    <Flex direction="column" gap={2}>
      {children}
      {buttonOptions && (
        <Flex direction="column" gap={1}>
          {structuredOptionsHeader}
          <StructuredOptionContainer
            options={buttonOptions}
            expiresOn={dialog.expiresOn}
            onClick={option => void onClickStructuredOption(option)}
            disabled={isSubmitting}
          />
        </Flex>
      )}
      {focusedPrompt.responseType === ResponseType.FORM && (
        <DialogForm opensFirstPrompt={isMostRecentMessage} />
      )}
    </Flex>
  )
}
