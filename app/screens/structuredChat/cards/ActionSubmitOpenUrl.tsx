import { useContext } from 'react'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { navigateToLink } from '../../../navigation/navigateToLink'
import { navigateTo } from '../../../navigation/router'
import { CHAT_SCREEN_ID, STRUCTURED_CHAT_MODAL_ID } from '../../../navigation/screenIds'
import { type AsyncAction } from '../../../store/actions'
import { useDispatch } from '../../../store/hooks'
import { selectCurrentFlowName } from '../../../store/slices/structuredChat'
import { AnswerButton } from './AnswerButton'
import { type ActionProps } from './StructuredChatActionFactory'
import { StructuredChatRowContext } from './StructuredChatRowContext'

/** Opens the chat with the care team, and begins the person's message with the topic that the bot couldn't solve. */
const openCareTeamChat: AsyncAction = (_, getState) => {
  const body = `{From Quick Answers} ${selectCurrentFlowName(getState()) ?? ''}`
  navigateTo({ id: CHAT_SCREEN_ID, passProps: { body } })
}

/** A button that sends what the person has entered in a card, and then opens a screen of the app or a website. */
export const ActionSubmitOpenUrl = ({ action: { title, url }, index, children }: ActionProps) => {
  const dispatch = useDispatch()
  const { inputs, sendAnswer } = useContext(StructuredChatRowContext)
  const submit = () => {
    logClickEvent(ClickableElement.ActionSubmitOpenUrl, {
      ...getCommonProperties(STRUCTURED_CHAT_MODAL_ID, url),
      label: title,
      type: 'link',
    })
    sendAnswer({ value: inputs }, index)
    if (url === CHAT_SCREEN_ID) dispatch(openCareTeamChat)
    else if (url) navigateToLink(url)
  }
  return (
    <AnswerButton title={title} index={index} onPress={submit}>
      {children}
    </AnswerButton>
  )
}
