import { ApplicantTabLabels } from '../../controllers/ApplicantTabLabels'
import { AppStateController } from '../../controllers/AppStateController'
import { LoggedOutController } from '../../controllers/LoggedOutController'
import { LoginSessionTracker } from '../../controllers/LoginSessionTracker'
import * as names from '../../navigation/screenIds'
import ApplicantWebRedirect from '../../screens/enrollment/ApplicantWebRedirect'
import EnrollmentScreen from '../../screens/enrollment/EnrollmentScreen'
import EnrollmentSideMenuScreen from '../../screens/enrollment/EnrollmentSideMenuScreen'
import LoadingEnrollmentDataScreen from '../../screens/enrollment/LoadingEnrollmentDataScreen'
import EnrollmentTodayScreen from '../../screens/enrollment/today/EnrollmentTodayScreen'
import { ApplicantScreen } from '../enrollmentWrappers'
import { FullWidthLoggedInScreen, SessionContext } from '../sessionWrappers'
import { within } from '../within'

export const enrollmentScreens = {
  [names.LOADING_ENROLLMENT_DATA_SCREEN_NAME]: within(
    SessionContext,
    LoadingEnrollmentDataScreen,
    LoggedOutController,
  ),
  [names.ENROLLMENT_SCREEN_NAME]: within(SessionContext, EnrollmentScreen, LoggedOutController),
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
}
