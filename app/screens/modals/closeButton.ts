import { type BarButton, dismissModal } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { TEXT_BUTTON } from '../../navigation/screenIds'

/** The "Close" button for the top bar of a modal. */
export const closeButton = (id: string): BarButton => ({
  id,
  component: { name: TEXT_BUTTON, passProps: { message: messages['modal.dismiss'], onPress: dismissModal } },
})
