import * as names from '../../navigation/screenIds'
import BasicModal from '../../screens/modals/BasicModal'
import GenericButtonComponent from '../../screens/modals/GenericButtonComponent'
import InfoModal from '../../screens/modals/InfoModal'
import TextButtonComponent from '../../screens/modals/TextButtonComponent'
import ZeltoWordmark from '../../screens/topBar/ZeltoWordmark'
import VideoOverlay from '../../screens/videos/VideoOverlay'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'
import { StoreAndContext } from '../wrappers'

/** What several subjects show. */
export const sharedScreens = {
  [names.BASIC_MODAL_NAME]: within(FullWidthLoggedInScreen, BasicModal),
  [names.STARTER_KIT_MODAL_NAME]: within(FullWidthLoggedInScreen, BasicModal),
  [names.INFO_MODAL_NAME]: within(FullWidthLoggedInScreen, InfoModal),
  [names.VIDEO_OVERLAY_NAME]: within(StoreAndContext, VideoOverlay),
  [names.TEXT_BUTTON]: within(StoreAndContext, TextButtonComponent),
  [names.GENERIC_BUTTON]: GenericButtonComponent,
  [names.ZELTO_WORDMARK]: ZeltoWordmark,
}
