import { type ArgumentsFor } from './operations'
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

// Screens of the tabs, which the router finds wherever they are in the current layout.

const goesTo =
  <Id extends ScreenId>(id: Id) =>
  (...[passProps]: ArgumentsFor<Id>) =>
    navigateTo({ id, passProps })

export const navigateToCarePlan = goesTo(CARE_PLAN_SCREEN_ID)
export const navigateToContactSupportScreen = goesTo(CONTACT_SUPPORT_SCREEN_ID)
export const navigateToDiscoverScreen = goesTo(DISCOVER_SCREEN_ID)
export const navigateToEnrollmentCareTeam = goesTo(ENROLLMENT_CARE_TEAM_SCREEN_ID)
export const navigateToHistory = goesTo(HISTORY_SCREEN_ID)
export const navigateToHrLove = goesTo(HR_LOVE_SCREEN_ID)
export const navigateToMySupplyOrdersScreen = goesTo(MY_SUPPLY_ORDERS_SCREEN_ID)
export const navigateToProfile = goesTo(PROFILE_SCREEN_ID)
export const navigateToResourcesScreen = goesTo(RESOURCES_SCREEN_ID)
export const navigateToSettings = goesTo(SETTINGS_SCREEN_ID)
export const navigateToSkills = goesTo(SKILLS_SCREEN_ID)
export const navigateToSupplyRequestScreen = goesTo(REQUEST_SUPPLIES_SCREEN_ID)
export const navigateToTestPushNotificationsScreen = goesTo(TEST_PUSH_NOTIFICATIONS_SCREEN_ID)
export const navigateToTestZeltoMeterScreen = goesTo(TEST_ZELTO_METER_SCREEN_ID)
export const navigateToWebViewScreen = goesTo(WEBVIEW_SCREEN_ID)
export const navigateToWeeklySummary = goesTo(WEEKLY_SUMMARY_SCREEN_ID)
export const navigateToZeltoWebViewScreen = goesTo(ZELTO_WEBVIEW_SCREEN_ID)
export const navigateToZendeskScreen = goesTo(ZENDESK_SCREEN_ID)

/** Opens the History tab where it shows each day, with its notes. */
export const navigateToDailyHistory = () => navigateToHistory({ pageSwitch: { segment: 'daily' } })
