/*
 * Ties a quick reply to the context of its row: a press logs a click and sends the title, and the
 * stored choice then decides how the reply looks.
 */
import { useContext } from 'react'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { STRUCTURED_CHAT_MODAL_ID } from '../../../navigation/screenIds'
import { QuickReply } from './QuickReply'
import { type ActionProps } from './StructuredChatActionFactory'
import { StructuredChatRowContext } from './StructuredChatRowContext'

/** A quick reply, which sends its title as the person's answer. */
export const ActionImBack = ({ action: { title }, index }: ActionProps) => {
  const { choice, sendAnswer } = useContext(StructuredChatRowContext)
  const reply = () => {
    logClickEvent(ClickableElement.ActionImBack, {
      ...getCommonProperties(STRUCTURED_CHAT_MODAL_ID),
      label: title,
    })
    sendAnswer({ text: title }, index)
  }

  if (!title) return null
  // With a `choice` of 1, the reply at index 1 is 'chosen' and the one at index 0 is 'notChosen'.
  // This value isn't used while `choice` is 'open'.
  const chosenState = choice === index ? 'chosen' : 'notChosen'
  return (
    <QuickReply state={choice === 'open' ? 'open' : chosenState} onPress={reply}>
      {title}
    </QuickReply>
  )
}
