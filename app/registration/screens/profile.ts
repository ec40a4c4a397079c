import * as names from '../../navigation/screenIds'
import EmailScreen from '../../screens/profile/EmailScreen'
import EmergencyContactScreen from '../../screens/profile/EmergencyContactScreen'
import LanguageScreen from '../../screens/profile/LanguageScreen'
import NameScreen from '../../screens/profile/NameScreen'
import PersonalGoalScreen from '../../screens/profile/PersonalGoalScreen'
import PhoneScreen from '../../screens/profile/PhoneScreen'
import PreferredNameScreen from '../../screens/profile/PreferredNameScreen'
import ProfileScreen from '../../screens/profile/ProfileScreen'
import TimeZoneScreen from '../../screens/profile/TimeZoneScreen'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

/** The profile, and a screen for each of its fields. */
export const profileScreens = {
  [names.PROFILE_SCREEN_NAME]: within(FullWidthLoggedInScreen, ProfileScreen),
  [names.EMAIL_SCREEN_NAME]: within(FullWidthLoggedInScreen, EmailScreen),
  [names.EMERGENCY_CONTACT_SCREEN_NAME]: within(FullWidthLoggedInScreen, EmergencyContactScreen),
  [names.LANGUAGE_SCREEN_NAME]: within(FullWidthLoggedInScreen, LanguageScreen),
  [names.NAME_SCREEN_NAME]: within(FullWidthLoggedInScreen, NameScreen),
  [names.PERSONAL_GOAL_SCREEN_NAME]: within(FullWidthLoggedInScreen, PersonalGoalScreen),
  [names.PHONE_SCREEN_NAME]: within(FullWidthLoggedInScreen, PhoneScreen),
  [names.PREFERRED_NAME_SCREEN_NAME]: within(FullWidthLoggedInScreen, PreferredNameScreen),
  [names.TIMEZONE_SCREEN_NAME]: within(FullWidthLoggedInScreen, TimeZoneScreen),
}
