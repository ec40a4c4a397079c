import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { navigateToLink } from '../../../navigation/navigateToLink'
import { STRUCTURED_CHAT_MODAL_ID } from '../../../navigation/screenIds'
import { type ActionProps } from './StructuredChatActionFactory'

/** Makes a part of a card a link. Sends nothing to the bot, so it can be pressed at any time. */
export const ActionOpenUrl = ({ action: { url }, children }: ActionProps) => {
  const open = useSinglePress(() => {
    logClickEvent(ClickableElement.ActionOpenUrl, {
      ...getCommonProperties(STRUCTURED_CHAT_MODAL_ID, url),
      type: 'link',
    })
    if (url) navigateToLink(url)
  })
  if (!children) return null
  return (
    <PressTarget accessibilityRole="link" pressedOpacity={0.5} onPress={open}>
      {children}
    </PressTarget>
  )
}
