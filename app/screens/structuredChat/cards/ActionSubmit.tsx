import { useContext } from 'react'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { STRUCTURED_CHAT_MODAL_ID } from '../../../navigation/screenIds'
import { AnswerButton } from './AnswerButton'
import { type ActionProps } from './StructuredChatActionFactory'
import { StructuredChatRowContext } from './StructuredChatRowContext'

/** A button that sends what the person has entered in a card. */
export const ActionSubmit = ({ action: { title, data }, index, children }: ActionProps) => {
  const { inputs, sendAnswer } = useContext(StructuredChatRowContext)
  const submit = () => {
    logClickEvent(ClickableElement.ActionSubmit, {
      ...getCommonProperties(STRUCTURED_CHAT_MODAL_ID),
      label: title,
    })
    // `data` may have a default for an input that the person has left empty.
    sendAnswer({ value: { ...data, ...inputs } }, index)
  }
  return (
    <AnswerButton title={title} index={index} onPress={submit}>
      {children}
    </AnswerButton>
  )
}
