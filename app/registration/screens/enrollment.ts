/*
 * Maps the enrollment screens to their names, from lead capture through the applicant's steps to
 * the applicant's tabs, for `sessionScreens` to merge. Each entry hands `within` a wrapper first,
 * then the screen, then any controllers that go with it. The wrapper changes along the way: the
 * lead screens use the logged-out one, most steps use `ApplicantScreen`, and the tabs other than
 * today use the full-width logged-in one. Controllers are gathered mainly on the today screen, so
 * the other tabs name none of their own.
 */
import { ApplicantTabLabels } from '../../controllers/ApplicantTabLabels'
import { AppStateController } from '../../controllers/AppStateController'
import { ChatBadgeControllerApplicant } from '../../controllers/ChatBadgeControllerApplicant'
import { HeldBackController } from '../../controllers/HeldBackController'
import { IdentityController } from '../../controllers/IdentityController'
import { LoggedOutController } from '../../controllers/LoggedOutController'
import { LoginSessionTracker } from '../../controllers/LoginSessionTracker'
import { ProcessChatQueue } from '../../controllers/ProcessChatQueue'
import * as names from '../../navigation/screenIds'
import ApplicantWebRedirect from '../../screens/enrollment/ApplicantWebRedirect'
import BasicInformationScreen from '../../screens/enrollment/basicInformation/BasicInformationScreen'
import EligibilityModal from '../../screens/enrollment/eligibility/EligibilityModal'
import EnrollmentScreen from '../../screens/enrollment/EnrollmentScreen'
import EnrollmentSideMenuScreen from '../../screens/enrollment/EnrollmentSideMenuScreen'
import CanNotFindLab from '../../screens/enrollment/labs/CanNotFindLab'
import FindALabScreen from '../../screens/enrollment/labs/FindALabScreen'
import LoadingEnrollmentDataScreen from '../../screens/enrollment/LoadingEnrollmentDataScreen'
import AboutYouScreen from '../../screens/enrollment/roviviHistory/AboutYouScreen'
import RoviviProfileScreen from '../../screens/enrollment/roviviHistory/RoviviProfileScreen'
import LeadAccountCreationContainer from '../../screens/enrollment/signUp/LeadAccountCreationContainer'
import LeadCaptureContainer from '../../screens/enrollment/signUp/LeadCaptureContainer'
import PhoneNumberUpdaterScreen from '../../screens/enrollment/signUp/PhoneNumberUpdaterScreen'
import SmsVerificationScreen from '../../screens/enrollment/signUp/SmsVerificationScreen'
import EnrollmentStatus from '../../screens/enrollment/status/EnrollmentStatus'
import EnrollmentCareTeamScreen from '../../screens/enrollment/tabs/EnrollmentCareTeamScreen'
import EnrollmentCoachingScreen from '../../screens/enrollment/tabs/EnrollmentCoachingScreen'
import EnrollmentCommunityScreen from '../../screens/enrollment/tabs/EnrollmentCommunityScreen'
import EnrollmentHistoryScreen from '../../screens/enrollment/tabs/EnrollmentHistoryScreen'
import EnrollmentTodayScreen from '../../screens/enrollment/today/EnrollmentTodayScreen'
import EnrollmentApplicantTransitionScreen from '../../screens/enrollment/transition/EnrollmentApplicantTransitionScreen'
import ProviderVisit from '../../screens/enrollment/visit/ProviderVisit'
import { ApplicantScreen } from '../enrollmentWrappers'
import { FullWidthLoggedInScreen, SessionContext } from '../sessionWrappers'
import { within } from '../within'
import { LoggedOutScreen } from '../wrappers'

/**
 * The wrapper has to be chosen entry by entry, as neighbours can differ: `FindALabScreen` takes
 * `ApplicantScreen`, while `CanNotFindLab` takes `FullWidthLoggedInScreen`. The entry, loading and
 * transition screens take the barer-named `SessionContext`, and of these the transition names no
 * controllers. The today tab shares five controllers with TODAY_SCREEN_NAME in `todayScreens`,
 * such as `ProcessChatQueue`, but has its own for tab labels and the chat badge, so a change to a
 * shared controller touches both. LOADING_ENROLLMENT_DATA_SCREEN_NAME is in `pendingScreens` too,
 * and is paired with `LoggedOutController` in both places.
 */
export const enrollmentScreens = {
  // Before the account.
  [names.LEAD_CAPTURE_SCREEN_NAME]: within(LoggedOutScreen, LeadCaptureContainer),
  [names.LEAD_ACCOUNT_CREATION_SCREEN_NAME]: within(LoggedOutScreen, LeadAccountCreationContainer),

  // The steps before the tabs.
  [names.ENROLLMENT_SCREEN_NAME]: within(
    SessionContext,
    EnrollmentScreen,
    LoggedOutController,
    IdentityController,
    AppStateController,
  ),
  [names.SMS_VERIFICATION_SCREEN_NAME]: within(ApplicantScreen, SmsVerificationScreen),
  [names.PHONE_NUMBER_UPDATER_SCREEN_NAME]: within(ApplicantScreen, PhoneNumberUpdaterScreen),
  [names.BASIC_INFORMATION_SCREEN_NAME]: within(ApplicantScreen, BasicInformationScreen),
  [names.ENROLLMENT_STATUS_SCREEN_NAME]: within(ApplicantScreen, EnrollmentStatus),

  [names.LOADING_ENROLLMENT_DATA_SCREEN_NAME]: within(
    SessionContext,
    LoadingEnrollmentDataScreen,
    LoggedOutController,
  ),
  [names.ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_NAME]: within(
    ApplicantScreen,
    ApplicantWebRedirect,
    LoggedOutController,
  ),
  [names.ENROLLMENT_SIDE_MENU_SCREEN_NAME]: within(FullWidthLoggedInScreen, EnrollmentSideMenuScreen),

  [names.ENROLLMENT_TODAY_SCREEN_NAME]: within(
    ApplicantScreen,
    EnrollmentTodayScreen,
    LoggedOutController,
    HeldBackController,
    IdentityController,
    LoginSessionTracker,
    AppStateController,
    ApplicantTabLabels,
    ChatBadgeControllerApplicant,
    ProcessChatQueue,
  ),
  [names.ENROLLMENT_ABOUT_YOU_SCREEN_NAME]: within(ApplicantScreen, AboutYouScreen),
  [names.ENROLLMENT_ROVIVI_PROFILE_SCREEN_NAME]: within(ApplicantScreen, RoviviProfileScreen),
  [names.ELIGIBILITY_MODAL_NAME]: within(ApplicantScreen, EligibilityModal),
  [names.ENROLLMENT_PROVIDER_VISIT_SCREEN_NAME]: within(ApplicantScreen, ProviderVisit),
  [names.FIND_A_LAB_SCREEN_NAME]: within(ApplicantScreen, FindALabScreen),
  [names.CAN_NOT_FIND_LAB_MODAL_NAME]: within(FullWidthLoggedInScreen, CanNotFindLab),
  [names.ENROLLMENT_APPLICANT_TRANSITION_SCREEN_NAME]: within(
    SessionContext,
    EnrollmentApplicantTransitionScreen,
  ),

  // The other tabs of an applicant.
  [names.ENROLLMENT_HISTORY_SCREEN_NAME]: within(FullWidthLoggedInScreen, EnrollmentHistoryScreen),
  [names.ENROLLMENT_COACHING_SCREEN_NAME]: within(FullWidthLoggedInScreen, EnrollmentCoachingScreen),
  [names.ENROLLMENT_COMMUNITY_SCREEN_NAME]: within(FullWidthLoggedInScreen, EnrollmentCommunityScreen),
  [names.ENROLLMENT_CARE_TEAM_SCREEN_NAME]: within(FullWidthLoggedInScreen, EnrollmentCareTeamScreen),
}
