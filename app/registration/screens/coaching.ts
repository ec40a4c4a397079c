/*
 * Maps coaching, the image overlay and the structured chat to their names, all under the logged-in
 * wrapper.
 */
import * as names from '../../navigation/screenIds'
import CoachingScreen from '../../screens/coaching/CoachingScreen'
import ImageOverlay from '../../screens/imageOverlay/ImageOverlay'
import StructuredChatModal from '../../screens/structuredChat/StructuredChatModal'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

/**
 * COACHING_SCREEN_NAME is listed in `pendingScreens` too, there with the placeholder page.
 */
export const coachingScreens = {
  [names.COACHING_SCREEN_NAME]: within(FullWidthLoggedInScreen, CoachingScreen),
  [names.IMAGE_MODAL_NAME]: within(FullWidthLoggedInScreen, ImageOverlay),
  [names.STRUCTURED_CHAT_MODAL_NAME]: within(FullWidthLoggedInScreen, StructuredChatModal),
}
