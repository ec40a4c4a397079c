// The drawings of the kit's `Icon`.
import '@zelto/ui-kit/icons/iconComponents'
import { getTimeZone } from '@zelto/platform/device/timeZone'
import { type Screen } from '@zelto/platform/navigation'
import { AppStateController } from '../controllers/AppStateController'
import { BannerOverlayController } from '../controllers/BannerOverlayController'
import { BluetoothStateController } from '../controllers/BluetoothStateController'
import { ChatBadgeController } from '../controllers/ChatBadgeController'
import { DeepLinkController } from '../controllers/DeepLinkController'
import { LoggedOutController } from '../controllers/LoggedOutController'
import { LoginSessionTracker } from '../controllers/LoginSessionTracker'
import { MarketingMessages } from '../controllers/MarketingMessages'
import { ProcessBiomarkerQueue } from '../controllers/ProcessBiomarkerQueue'
import { ProcessChatQueue } from '../controllers/ProcessChatQueue'
import { PushNotificationsController } from '../controllers/PushNotificationsController'
import { TabLabelsController } from '../controllers/TabLabelsController'
import { UpdateMetadataController } from '../controllers/UpdateMetadataController'
import { UserCarePlanController } from '../controllers/UserCarePlanController'
import { ZeltoMeterAutoSync } from '../controllers/ZeltoMeterAutoSync'
import { ZeltoMeterInitializer } from '../controllers/ZeltoMeterInitializer'
import {
  ACCOUNT_CONFIRMATION_SCREEN_NAME,
  ACTION_DETAILS_SCREEN_NAME,
  ADD_BIOMARKER_MENU_NAME,
  ADD_BLOOD_PRESSURE_NAME,
  ADD_DAILY_LOG_NAME,
  ADD_GLUCOSE_NAME,
  ADD_KETONES_NAME,
  ADD_WEIGHT_NAME,
  BASIC_MODAL_NAME,
  BEHAVIORAL_ROVIVI_SCREENER_NAME,
  BIOMETRICS_MESSAGES_MODAL_NAME,
  COACHING_SCREEN_NAME,
  COURSE_DETAILS_MODAL_NAME,
  DEBUG_MENU_SCREEN_NAME,
  FORGOT_PASSWORD_SCREEN_NAME,
  GENERIC_BUTTON,
  GLUCOSE_READING_TYPES_MODAL_NAME,
  HISTORY_SCREEN_NAME,
  IMAGE_MODAL_NAME,
  INFO_MODAL_NAME,
  INSIGHT_FEEDBACK_MODAL_SCREEN_NAME,
  LOADING_ENROLLMENT_DATA_SCREEN_NAME,
  LOADING_USER_DATA_SCREEN_NAME,
  MORE_SIDE_MENU_SCREEN_NAME,
  PERSONAL_NOTE_INFO_MODAL_NAME,
  PUSH_NOTIFICATION_PERMISSIONS_MODAL_NAME,
  REFLECTION_MODAL_NAME,
  REFLECTION_RESPONSE_MODAL_NAME,
  RESET_PASSWORD_SCREEN_NAME,
  STAGE_DETAILS_MODAL_NAME,
  STARTER_KIT_MODAL_NAME,
  STRUCTURED_CHAT_MODAL_NAME,
  TEST_ZELTO_METER_SCREEN_NAME,
  TEXT_BUTTON,
  TODAY_SCREEN_NAME,
  TREATMENT_JOURNEY_FEEDBACK_MODAL_SCREEN_NAME,
  TREATMENT_JOURNEY_MODAL_NAME,
  UNIVERSAL_ACHIEVEMENT_MODAL_NAME,
  VIDEO_OVERLAY_NAME,
  ZELTO_METER_CONNECTING_MODAL_NAME,
  ZELTO_METER_DELETING_MODAL_NAME,
  ZELTO_METER_SYNC_OFFLINE_MODAL_NAME,
  ZELTO_METER_SYNC_SUCCESS_MODAL_NAME,
  WEEKLY_SUMMARY_SCREEN_NAME,
  ZELTO_WORDMARK,
} from '../navigation/screenIds'
import AccountConfirmationScreen from '../screens/account/AccountConfirmationScreen'
import ForgotPasswordScreen from '../screens/account/ForgotPasswordScreen'
import ResetPasswordScreen from '../screens/account/ResetPasswordScreen'
import AddBiomarkerMenu from '../screens/addMenu/AddBiomarkerMenu'
import CoachingScreen from '../screens/coaching/CoachingScreen'
import DebugMenuScreen from '../screens/debug/DebugMenuScreen'
import InsightFeedbackModal from '../screens/feedback/InsightFeedbackModal'
import TreatmentJourneyFeedbackModal from '../screens/feedback/TreatmentJourneyFeedbackModal'
import HistoryScreen from '../screens/history/HistoryScreen'
import ImageOverlay from '../screens/imageOverlay/ImageOverlay'
import CourseDetailsModal from '../screens/journey/CourseDetailsModal'
import StageDetailsModal from '../screens/journey/StageDetailsModal'
import TreatmentJourneyModal from '../screens/journey/TreatmentJourneyModal'
import LoadingDataScreen from '../screens/loading/LoadingDataScreen'
import SideMenuScreen from '../screens/menu/SideMenuScreen'
import GlucoseReadingTypesModal from '../screens/meter/GlucoseReadingTypesModal'
import TestZeltoMeterScreen from '../screens/meter/TestZeltoMeterScreen'
import ZeltoMeterConnectingModal from '../screens/meter/ZeltoMeterConnectingModal'
import ZeltoMeterDeletingModal from '../screens/meter/ZeltoMeterDeletingModal'
import ZeltoMeterSyncOfflineModal from '../screens/meter/ZeltoMeterSyncOfflineModal'
import ZeltoMeterSyncSuccessModal from '../screens/meter/ZeltoMeterSyncSuccessModal'
import BasicModal from '../screens/modals/BasicModal'
import GenericButtonComponent from '../screens/modals/GenericButtonComponent'
import InfoModal from '../screens/modals/InfoModal'
import TextButtonComponent from '../screens/modals/TextButtonComponent'
import NotAvailableYet from '../screens/pending/NotAvailableYet'
import OverlayNotAvailableYet from '../screens/pending/OverlayNotAvailableYet'
import PushNotificationPermissionModal from '../screens/pushPermission/PushNotificationPermissionModal'
import BehavioralRoviviScreenerModal from '../screens/questionnaire/BehavioralRoviviScreenerModal'
import AddBloodPressure from '../screens/readings/bloodPressure/AddBloodPressure'
import AddDailyLog from '../screens/readings/dailyLog/AddDailyLog'
import AddGlucose from '../screens/readings/glucose/AddGlucose'
import AddKetones from '../screens/readings/ketones/AddKetones'
import AddWeight from '../screens/readings/weight/AddWeight'
import BiometricsMessagesModal from '../screens/responses/BiometricsMessagesModal'
import ReflectionModal from '../screens/responses/ReflectionModal'
import ReflectionResponseModal from '../screens/responses/ReflectionResponseModal'
import UniversalAchievementModal from '../screens/responses/UniversalAchievementModal'
import StructuredChatModal from '../screens/structuredChat/StructuredChatModal'
import ActionDetailsScreen from '../screens/today/habits/details/ActionDetailsScreen'
import PersonalNoteInfoModal from '../screens/today/notes/PersonalNoteInfoModal'
import TodayScreen from '../screens/today/TodayScreen'
import ZeltoWordmark from '../screens/topBar/ZeltoWordmark'
import WeeklySummaryScreen from '../screens/weeklySummary/WeeklySummaryScreen'
import { FullWidthLoggedInScreen, SessionContext } from './sessionWrappers'
import { within } from './within'
import { LoggedOutScreen, StoreAndContext } from './wrappers'

// The first call takes a browser long. This code runs while Login is shown, when nobody waits for it.
getTimeZone()

const notAvailableYet = within(FullWidthLoggedInScreen, NotAvailableYet)

const builtScreens: Record<string, Screen> = {
  [FORGOT_PASSWORD_SCREEN_NAME]: within(LoggedOutScreen, ForgotPasswordScreen),
  [RESET_PASSWORD_SCREEN_NAME]: within(LoggedOutScreen, ResetPasswordScreen),
  [ACCOUNT_CONFIRMATION_SCREEN_NAME]: within(LoggedOutScreen, AccountConfirmationScreen),
  [LOADING_USER_DATA_SCREEN_NAME]: within(SessionContext, LoadingDataScreen),
  [TODAY_SCREEN_NAME]: within(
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
    LoginSessionTracker,
    UserCarePlanController,
  ),
  [HISTORY_SCREEN_NAME]: within(FullWidthLoggedInScreen, HistoryScreen),
  [COACHING_SCREEN_NAME]: within(FullWidthLoggedInScreen, CoachingScreen),
  [ACTION_DETAILS_SCREEN_NAME]: within(FullWidthLoggedInScreen, ActionDetailsScreen),
  [IMAGE_MODAL_NAME]: within(FullWidthLoggedInScreen, ImageOverlay),
  [MORE_SIDE_MENU_SCREEN_NAME]: within(FullWidthLoggedInScreen, SideMenuScreen),
  [ADD_BIOMARKER_MENU_NAME]: within(StoreAndContext, AddBiomarkerMenu),
  [ADD_BLOOD_PRESSURE_NAME]: within(FullWidthLoggedInScreen, AddBloodPressure),
  [ADD_DAILY_LOG_NAME]: within(FullWidthLoggedInScreen, AddDailyLog),
  [ADD_GLUCOSE_NAME]: within(FullWidthLoggedInScreen, AddGlucose),
  [ADD_KETONES_NAME]: within(FullWidthLoggedInScreen, AddKetones),
  [ADD_WEIGHT_NAME]: within(FullWidthLoggedInScreen, AddWeight),
  [REFLECTION_MODAL_NAME]: within(FullWidthLoggedInScreen, ReflectionModal),
  [REFLECTION_RESPONSE_MODAL_NAME]: within(FullWidthLoggedInScreen, ReflectionResponseModal),
  [UNIVERSAL_ACHIEVEMENT_MODAL_NAME]: within(FullWidthLoggedInScreen, UniversalAchievementModal),
  [BIOMETRICS_MESSAGES_MODAL_NAME]: within(FullWidthLoggedInScreen, BiometricsMessagesModal),
  [PUSH_NOTIFICATION_PERMISSIONS_MODAL_NAME]: within(
    FullWidthLoggedInScreen,
    PushNotificationPermissionModal,
  ),
  [TREATMENT_JOURNEY_MODAL_NAME]: within(FullWidthLoggedInScreen, TreatmentJourneyModal),
  [STAGE_DETAILS_MODAL_NAME]: within(FullWidthLoggedInScreen, StageDetailsModal),
  [COURSE_DETAILS_MODAL_NAME]: within(FullWidthLoggedInScreen, CourseDetailsModal),
  [BASIC_MODAL_NAME]: within(FullWidthLoggedInScreen, BasicModal),
  [BEHAVIORAL_ROVIVI_SCREENER_NAME]: within(FullWidthLoggedInScreen, BehavioralRoviviScreenerModal),
  [STARTER_KIT_MODAL_NAME]: within(FullWidthLoggedInScreen, BasicModal),
  [INFO_MODAL_NAME]: within(FullWidthLoggedInScreen, InfoModal),
  [STRUCTURED_CHAT_MODAL_NAME]: within(FullWidthLoggedInScreen, StructuredChatModal),
  [INSIGHT_FEEDBACK_MODAL_SCREEN_NAME]: within(FullWidthLoggedInScreen, InsightFeedbackModal),
  [TREATMENT_JOURNEY_FEEDBACK_MODAL_SCREEN_NAME]: within(
    FullWidthLoggedInScreen,
    TreatmentJourneyFeedbackModal,
  ),
  [GLUCOSE_READING_TYPES_MODAL_NAME]: within(FullWidthLoggedInScreen, GlucoseReadingTypesModal),
  [TEST_ZELTO_METER_SCREEN_NAME]: within(FullWidthLoggedInScreen, TestZeltoMeterScreen),
  [ZELTO_METER_CONNECTING_MODAL_NAME]: within(FullWidthLoggedInScreen, ZeltoMeterConnectingModal),
  [ZELTO_METER_DELETING_MODAL_NAME]: within(FullWidthLoggedInScreen, ZeltoMeterDeletingModal),
  [ZELTO_METER_SYNC_OFFLINE_MODAL_NAME]: within(FullWidthLoggedInScreen, ZeltoMeterSyncOfflineModal),
  [ZELTO_METER_SYNC_SUCCESS_MODAL_NAME]: within(FullWidthLoggedInScreen, ZeltoMeterSyncSuccessModal),
  [PERSONAL_NOTE_INFO_MODAL_NAME]: within(FullWidthLoggedInScreen, PersonalNoteInfoModal),
  [WEEKLY_SUMMARY_SCREEN_NAME]: within(FullWidthLoggedInScreen, WeeklySummaryScreen),
  [DEBUG_MENU_SCREEN_NAME]: within(LoggedOutScreen, DebugMenuScreen),
  [TEXT_BUTTON]: within(StoreAndContext, TextButtonComponent),
  [GENERIC_BUTTON]: GenericButtonComponent,
  [ZELTO_WORDMARK]: ZeltoWordmark,
  // Their own screens are still to be built.
  [VIDEO_OVERLAY_NAME]: within(FullWidthLoggedInScreen, OverlayNotAvailableYet),
  [LOADING_ENROLLMENT_DATA_SCREEN_NAME]: within(
    FullWidthLoggedInScreen,
    NotAvailableYet,
    LoggedOutController,
  ),
}

/** The screens with these names. Those that aren't built yet say so. */
export const sessionScreens = (names: string[]): Record<string, Screen> => ({
  ...Object.fromEntries(names.map(name => [name, notAvailableYet])),
  ...builtScreens,
})
