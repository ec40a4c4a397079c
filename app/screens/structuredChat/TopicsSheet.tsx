/*
 * Moves a window above the chat through three states: 'closed', 'open', 'closing' and then
 * 'closed' again once a timer has run. Opening, closing and choosing a topic each log a click as
 * well as changing the state. The parent hears only of a chosen topic, whose code goes to
 * `startConversation`.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { animationDuration } from '@zelto/platform/animationDuration'
import { Animation } from '@zelto/theme/animation'
import { messages } from '@zelto/translations/messages'
import { ModalWindow } from '@zelto/ui-kit/behaviour/ModalWindow'
import { useTimeout } from '@zelto/ui-kit/hooks/useTimeout'
import { type StructuredChatTopic } from '@zelto/wire/structuredChat'
import { useState } from 'react'
import { ClickableElement } from '../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../analytics/events'
import { STRUCTURED_CHAT_MODAL_ID } from '../../navigation/screenIds'
import { TopicsSheetButton } from './TopicsSheetButton'
import { TopicsSheetContent } from './TopicsSheetContent'

const logClick = (element: string, label: string) =>
  logClickEvent(element, { ...getCommonProperties(STRUCTURED_CHAT_MODAL_ID), label })

interface Props {
  topics: StructuredChatTopic[]
  isDisabled: boolean
  startConversation: (flowCode: string) => void
}

/**
 * The button that starts a conversation with the bot. A press opens a sheet in which the person selects the topic. Without
 * topics, there is no button.
 */
export const TopicsSheet = ({ topics, isDisabled, startConversation }: Props) => {
  const [sheet, setSheet] = useState<'closed' | 'open' | 'closing'>('closed')
  const title = useMessageText(messages.structuredChatSelectTopic)
  // The window has to stay until the sheet has faded out.
  const fadeOutMs = animationDuration(Animation.ANIM_DURATION_DEFAULT)
  // The delay is set only in 'closing'. It has the same length as the fade in
  // `TopicsSheetContent`, and a shorter one would cut that fade off.
  useTimeout(() => setSheet('closed'), sheet === 'closing' ? fadeOutMs : null)

  const open = () => {
    setSheet('open')
    logClick(ClickableElement.ToggleStructuredChatTopicSheet, 'open')
  }
  const close = () => {
    setSheet('closing')
    logClick(ClickableElement.ToggleStructuredChatTopicSheet, 'closed')
  }
  // Logs two clicks: 'closed' from `close`, then the topic's code. The conversation starts while
  // the sheet is still fading.
  const selectFlow = (flowCode: string) => {
    close()
    startConversation(flowCode)
    logClick(ClickableElement.SelectNewTopic, flowCode)
  }

  // Has to come after the hooks, because `topics` can be empty on one render and filled on the
  // next, and React needs the same hooks each time.
  if (!topics.length) return null
  return (
    <>
      <TopicsSheetButton action="open" isDisabled={isDisabled} onPress={open} />
      <ModalWindow isOpen={sheet !== 'closed'} onClose={close} isTransparent accessibilityLabel={title}>
        <TopicsSheetContent
          topics={topics}
          isClosing={sheet === 'closing'}
          onClose={close}
          onSelect={selectFlow}
        />
      </ModalWindow>
    </>
  )
}
