import { type Screen } from '@zelto/platform/navigation'
import { AppStateController } from '../controllers/AppStateController'
import { BannerOverlayController } from '../controllers/BannerOverlayController'
import { LoggedOutController } from '../controllers/LoggedOutController'
import { TabLabelsController } from '../controllers/TabLabelsController'
import { UpdateMetadataController } from '../controllers/UpdateMetadataController'
import {
  COACHING_SCREEN_NAME,
  COMMUNITY_SCREEN_NAME,
  DISCOVER_SCREEN_NAME,
  HISTORY_SCREEN_NAME,
  LOADING_ENROLLMENT_DATA_SCREEN_NAME,
  LOADING_USER_DATA_SCREEN_NAME,
  MORE_SIDE_MENU_SCREEN_NAME,
  TODAY_SCREEN_NAME,
} from '../navigation/screenIds'
import LoadingDataScreen from '../screens/loading/LoadingDataScreen'
import NotAvailableYet from '../screens/pending/NotAvailableYet'
import TodayScreen from '../screens/today/TodayScreen'
import { FullWidthLoggedInScreen, SessionContext } from './sessionWrappers'
import { within } from './within'

const notAvailableYet = within(FullWidthLoggedInScreen, NotAvailableYet)

/** What only those see who have logged in. */
export const sessionScreens = {
  [LOADING_USER_DATA_SCREEN_NAME]: within(SessionContext, LoadingDataScreen),
  [TODAY_SCREEN_NAME]: within(
    FullWidthLoggedInScreen,
    TodayScreen,
    TabLabelsController,
    LoggedOutController,
    AppStateController,
    BannerOverlayController,
    UpdateMetadataController,
  ),

  // Their own screens are still to be built.
  [LOADING_ENROLLMENT_DATA_SCREEN_NAME]: within(
    FullWidthLoggedInScreen,
    NotAvailableYet,
    LoggedOutController,
  ),
  [MORE_SIDE_MENU_SCREEN_NAME]: notAvailableYet,
  [HISTORY_SCREEN_NAME]: notAvailableYet,
  [COACHING_SCREEN_NAME]: notAvailableYet,
  [DISCOVER_SCREEN_NAME]: notAvailableYet,
  [COMMUNITY_SCREEN_NAME]: notAvailableYet,
} satisfies Record<string, Screen>
