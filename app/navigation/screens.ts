import { navigateTo } from './router'
import {
  CARE_PLAN_SCREEN_ID,
  CONTACT_SUPPORT_SCREEN_ID,
  DISCOVER_SCREEN_ID,
  ENROLLMENT_CARE_TEAM_SCREEN_ID,
  HISTORY_SCREEN_ID,
  HR_LOVE_SCREEN_ID,
  MY_SUPPLY_ORDERS_SCREEN_ID,
  PROFILE_SCREEN_ID,
  REQUEST_SUPPLIES_SCREEN_ID,
  RESOURCES_SCREEN_ID,
  type ScreenId,
  SETTINGS_SCREEN_ID,
  SKILLS_SCREEN_ID,
  TEST_PUSH_NOTIFICATIONS_SCREEN_ID,
  TEST_ZELTO_METER_SCREEN_ID,
  WEBVIEW_SCREEN_ID,
  WEEKLY_SUMMARY_SCREEN_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
  ZENDESK_SCREEN_ID,
} from './screenIds'
import { type ArgumentsFor } from './screenProps'

// Functions that open a screen of a tab. The router finds the tab in the current layout.

const screenOpener =
  <Id extends ScreenId>(id: Id) =>
  (...[passProps]: ArgumentsFor<Id>) =>
    navigateTo({ id, passProps })

export const navigateToCarePlan = screenOpener(CARE_PLAN_SCREEN_ID)
export const navigateToContactSupportScreen = screenOpener(CONTACT_SUPPORT_SCREEN_ID)
export const navigateToDiscoverScreen = screenOpener(DISCOVER_SCREEN_ID)
export const navigateToEnrollmentCareTeam = screenOpener(ENROLLMENT_CARE_TEAM_SCREEN_ID)
export const navigateToHistory = screenOpener(HISTORY_SCREEN_ID)
export const navigateToHrLove = screenOpener(HR_LOVE_SCREEN_ID)
export const navigateToMySupplyOrdersScreen = screenOpener(MY_SUPPLY_ORDERS_SCREEN_ID)
export const navigateToProfile = screenOpener(PROFILE_SCREEN_ID)
export const navigateToResourcesScreen = screenOpener(RESOURCES_SCREEN_ID)
export const navigateToSettings = screenOpener(SETTINGS_SCREEN_ID)
export const navigateToSkills = screenOpener(SKILLS_SCREEN_ID)
export const navigateToSupplyRequestScreen = screenOpener(REQUEST_SUPPLIES_SCREEN_ID)
export const navigateToTestPushNotificationsScreen = screenOpener(TEST_PUSH_NOTIFICATIONS_SCREEN_ID)
export const navigateToTestZeltoMeterScreen = screenOpener(TEST_ZELTO_METER_SCREEN_ID)
export const navigateToWebViewScreen = screenOpener(WEBVIEW_SCREEN_ID)
export const navigateToWeeklySummary = screenOpener(WEEKLY_SUMMARY_SCREEN_ID)
export const navigateToZeltoWebViewScreen = screenOpener(ZELTO_WEBVIEW_SCREEN_ID)
export const navigateToZendeskScreen = screenOpener(ZENDESK_SCREEN_ID)

/** Opens the History tab where it shows each day, with its notes. */
export const navigateToDailyHistory = () => navigateToHistory({ pageSwitch: { segment: 'daily' } })
