import { ApplicantTabLabels } from '../../controllers/ApplicantTabLabels'
import { AppStateController } from '../../controllers/AppStateController'
import { LoggedOutController } from '../../controllers/LoggedOutController'
import { LoginSessionTracker } from '../../controllers/LoginSessionTracker'
import * as names from '../../navigation/screenIds'
import ApplicantWebRedirect from '../../screens/enrollment/ApplicantWebRedirect'
import BasicInformationScreen from '../../screens/enrollment/basicInformation/BasicInformationScreen'
import EligibilityModal from '../../screens/enrollment/eligibility/EligibilityModal'
import EnrollmentScreen from '../../screens/enrollment/EnrollmentScreen'
import EnrollmentSideMenuScreen from '../../screens/enrollment/EnrollmentSideMenuScreen'
import LoadingEnrollmentDataScreen from '../../screens/enrollment/LoadingEnrollmentDataScreen'
import AboutYouScreen from '../../screens/enrollment/roviviHistory/AboutYouScreen'
import RoviviProfileScreen from '../../screens/enrollment/roviviHistory/RoviviProfileScreen'
import LeadAccountCreationContainer from '../../screens/enrollment/signUp/LeadAccountCreationContainer'
import LeadCaptureContainer from '../../screens/enrollment/signUp/LeadCaptureContainer'
import PhoneNumberUpdaterScreen from '../../screens/enrollment/signUp/PhoneNumberUpdaterScreen'
import SmsVerificationScreen from '../../screens/enrollment/signUp/SmsVerificationScreen'
import EnrollmentStatus from '../../screens/enrollment/status/EnrollmentStatus'
import EnrollmentTodayScreen from '../../screens/enrollment/today/EnrollmentTodayScreen'
import { ApplicantScreen } from '../enrollmentWrappers'
import { FullWidthLoggedInScreen, SessionContext } from '../sessionWrappers'
import { within } from '../within'
import { LoggedOutScreen } from '../wrappers'

export const enrollmentScreens = {
  // Before the account.
  [names.LEAD_CAPTURE_SCREEN_NAME]: within(LoggedOutScreen, LeadCaptureContainer),
  [names.LEAD_ACCOUNT_CREATION_SCREEN_NAME]: within(LoggedOutScreen, LeadAccountCreationContainer),

  // The steps before the tabs.
  [names.ENROLLMENT_SCREEN_NAME]: within(SessionContext, EnrollmentScreen, LoggedOutController),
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
    LoginSessionTracker,
    AppStateController,
    ApplicantTabLabels,
  ),
  [names.ENROLLMENT_ABOUT_YOU_SCREEN_NAME]: within(ApplicantScreen, AboutYouScreen),
  [names.ENROLLMENT_ROVIVI_PROFILE_SCREEN_NAME]: within(ApplicantScreen, RoviviProfileScreen),
  [names.ELIGIBILITY_MODAL_NAME]: within(ApplicantScreen, EligibilityModal),
}
