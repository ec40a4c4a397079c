/*
 * Maps the today screen, the loading screen for user data and the modals around them to their
 * names, for `sessionScreens` to merge. Each entry gives `within` a wrapper, then the screen, then
 * its controllers. Nearly all controllers of the logged-in app that these groups name are gathered
 * on the today screen, while its detail screen and modals name none.
 */
import { AppStateController } from '../../controllers/AppStateController'
import { BannerOverlayController } from '../../controllers/BannerOverlayController'
import { BluetoothStateController } from '../../controllers/BluetoothStateController'
import { ChatBadgeController } from '../../controllers/ChatBadgeController'
import { DeepLinkController } from '../../controllers/DeepLinkController'
import { IdentityController } from '../../controllers/IdentityController'
import { LoggedOutController } from '../../controllers/LoggedOutController'
import { LoginSessionTracker } from '../../controllers/LoginSessionTracker'
import { MarketingMessages } from '../../controllers/MarketingMessages'
import { ProcessBiomarkerQueue } from '../../controllers/ProcessBiomarkerQueue'
import { ProcessChatQueue } from '../../controllers/ProcessChatQueue'
import { PushNotificationsController } from '../../controllers/PushNotificationsController'
import { TabLabelsController } from '../../controllers/TabLabelsController'
import { UpdateMetadataController } from '../../controllers/UpdateMetadataController'
import { UserCarePlanController } from '../../controllers/UserCarePlanController'
import { ZeltoMeterAutoSync } from '../../controllers/ZeltoMeterAutoSync'
import { ZeltoMeterInitializer } from '../../controllers/ZeltoMeterInitializer'
import * as names from '../../navigation/screenIds'
import InsightFeedbackModal from '../../screens/feedback/InsightFeedbackModal'
import LoadingDataScreen from '../../screens/loading/LoadingDataScreen'
import PushNotificationPermissionModal from '../../screens/pushPermission/PushNotificationPermissionModal'
import BehavioralRoviviScreenerModal from '../../screens/questionnaire/BehavioralRoviviScreenerModal'
import ActionDetailsScreen from '../../screens/today/habits/details/ActionDetailsScreen'
import PersonalNoteInfoModal from '../../screens/today/notes/PersonalNoteInfoModal'
import TodayScreen from '../../screens/today/TodayScreen'
import { FullWidthLoggedInScreen, SessionContext } from '../sessionWrappers'
import { within } from '../within'

/**
 * `DeepLinkController` is attached twice, to the loading screen and to the today screen, so a
 * change to it must suit both. The loading screen takes `SessionContext` where the others take the
 * full-width wrapper. A controller left out of the today list is not made up for by the other
 * entries here, except for that one. `EnrollmentTodayScreen` keeps a separate list, so a
 * controller meant for applicants too has to be added there as well.
 */
export const todayScreens = {
  [names.LOADING_USER_DATA_SCREEN_NAME]: within(SessionContext, LoadingDataScreen, DeepLinkController),
  [names.TODAY_SCREEN_NAME]: within(
    FullWidthLoggedInScreen,
    TodayScreen,
    BluetoothStateController,
    ZeltoMeterInitializer,
    ZeltoMeterAutoSync,
    TabLabelsController,
    LoggedOutController,
    AppStateController,
    BannerOverlayController,
    MarketingMessages,
    ChatBadgeController,
    UpdateMetadataController,
    DeepLinkController,
    ProcessBiomarkerQueue,
    ProcessChatQueue,
    PushNotificationsController,
    IdentityController,
    LoginSessionTracker,
    UserCarePlanController,
  ),
  [names.ACTION_DETAILS_SCREEN_NAME]: within(FullWidthLoggedInScreen, ActionDetailsScreen),
  [names.BEHAVIORAL_ROVIVI_SCREENER_NAME]: within(FullWidthLoggedInScreen, BehavioralRoviviScreenerModal),
  [names.INSIGHT_FEEDBACK_MODAL_SCREEN_NAME]: within(FullWidthLoggedInScreen, InsightFeedbackModal),
  [names.PERSONAL_NOTE_INFO_MODAL_NAME]: within(FullWidthLoggedInScreen, PersonalNoteInfoModal),
  [names.PUSH_NOTIFICATION_PERMISSIONS_MODAL_NAME]: within(
    FullWidthLoggedInScreen,
    PushNotificationPermissionModal,
  ),
}
