import { ChatSLABanner } from '@zelto/experiences/chat/ChatSLABanner'
import { View } from 'react-native'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { navigateTo } from '../../../navigation/router'
import { COACHING_SCREEN_ID, CONTACT_SUPPORT_SCREEN_ID } from '../../../navigation/screenIds'
import { useSelector } from '../../../store/hooks'
import { selectAccountType } from '../../../store/slices/user'

const openSupport = () => {
  logClickEvent(
    ClickableElement.ChatSLABanner,
    getCommonProperties(COACHING_SCREEN_ID, CONTACT_SUPPORT_SCREEN_ID),
  )
  navigateTo({ id: CONTACT_SUPPORT_SCREEN_ID })
}

/** A link to support for patients who are waiting for an answer. Applicants don't see it: they ask their enrollment advisor. */
export const SupportLine = () =>
  useSelector(selectAccountType) !== 'applicant' && (
    <View testID="chat-sla-banner-container">
      <ChatSLABanner onPressContactSupport={openSupport} />
    </View>
  )
