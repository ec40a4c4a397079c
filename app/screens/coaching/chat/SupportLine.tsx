import { ChatSLABanner } from '@zelto/experiences/chat/ChatSLABanner'
import { View } from 'react-native'
import { ClickableElement } from '../../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../../analytics/events'
import { navigateTo } from '../../../navigation/router'
import { COACHING_SCREEN_ID, CONTACT_SUPPORT_SCREEN_ID } from '../../../navigation/screenIds'
import { useSelector } from '../../../store/hooks'
import { type RootState } from '../../../store/rootReducer'
import { selectChatRows } from '../../../store/slices/chat'
import { selectAccountType } from '../../../store/slices/user'

const selectHasPatientJustWritten = (state: RootState) => {
  const last = selectChatRows(state).at(-1)
  return selectAccountType(state) !== 'applicant' && !!last && ('isQueued' in last || !last.isToUser)
}

const openSupport = () => {
  logClickEvent(
    ClickableElement.ChatSLABanner,
    getCommonProperties(COACHING_SCREEN_ID, CONTACT_SUPPORT_SCREEN_ID),
  )
  navigateTo({ id: CONTACT_SUPPORT_SCREEN_ID })
}

/** Leads to support while a patient waits for an answer. */
export const SupportLine = () =>
  useSelector(selectHasPatientJustWritten) && (
    <View testID="chat-sla-banner-container">
      <ChatSLABanner onPressContactSupport={openSupport} />
    </View>
  )
