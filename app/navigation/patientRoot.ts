import { nativeConfiguration } from '@zelto/platform/configuration'
import { type StackNode } from '@zelto/platform/navigation'
import { createSelector } from 'reselect'
import { BIOMARKERS } from '../readings/biomarkers'
import { isOnPlan, isOnReversal } from '../store/plans'
import { selectUrlEnvironment } from '../store/slices/config'
import { selectCurrentPlanDefinitionName, selectHasResourceCenter } from '../store/slices/user'
import { UrlEnvironment } from '../store/urlEnvironments'
import { type ModalId } from './modalTable'
import { layoutOf, type RootLayout, screen, screensById, type StackEntry } from './rootLayout'
import {
  ADD_BIOMARKER_MENU_ID,
  BASIC_MODAL_ID,
  BEHAVIORAL_ROVIVI_SCREENER_ID,
  BIOMETRICS_MESSAGES_MODAL_ID,
  BOTTOM_TABS_LAYOUT,
  CAN_NOT_FIND_LAB_MODAL_ID,
  CARE_PLAN_SCREEN_ID,
  COMMUNITY_SCREEN_ID,
  CONTACT_SUPPORT_SCREEN_ID,
  CONTENT_PAGE_ID,
  COURSE_DETAILS_MODAL_ID,
  EDUCATIONAL_VIDEOS_SCREEN_ID,
  ENROLLMENT_APPLICANT_TRANSITION_SCREEN_ID,
  FIND_A_LAB_SCREEN_ID,
  GLUCOSE_READING_TYPES_MODAL_ID,
  HR_LOVE_SCREEN_ID,
  IMAGE_MODAL_ID,
  INFO_MODAL_ID,
  INSIGHT_FEEDBACK_MODAL_ID,
  IN_APP_WEB_BROWSER_ID,
  LOGGED_IN_CONTAINER,
  MORE_SCREEN_ID,
  MY_SUPPLY_ORDERS_SCREEN_ID,
  PROFILE_SCREEN_ID,
  PUSH_NOTIFICATION_PERMISSIONS_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  REQUEST_SUPPLIES_SCREEN_ID,
  RESOURCES_SCREEN_ID,
  SAFETY_CHAT_SCREEN_ID,
  SETTINGS_SCREEN_ID,
  SKILLS_SCREEN_ID,
  STAGE_DETAILS_MODAL_ID,
  STARTER_KIT_MODAL_ID,
  STRUCTURED_CHAT_MODAL_ID,
  TEST_PUSH_NOTIFICATIONS_SCREEN_ID,
  TEST_ZELTO_METER_SCREEN_ID,
  TODAY_TAB,
  TREATMENT_JOURNEY_FEEDBACK_MODAL_ID,
  TREATMENT_JOURNEY_MODAL_ID,
  UNIVERSAL_ACHIEVEMENT_MODAL_ID,
  WEBVIEW_SCREEN_ID,
  WEEKLY_SUMMARY_SCREEN_ID,
  ZELTO_METER_CONNECTING_MODAL_ID,
  ZELTO_METER_DELETING_MODAL_ID,
  ZELTO_METER_SYNC_OFFLINE_MODAL_ID,
  ZELTO_METER_SYNC_SUCCESS_MODAL_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
  ZENDESK_SCREEN_ID,
  type ScreenId,
} from './screenIds'
import {
  bottomTabsOptions,
  CoachingTab,
  CommunityTab,
  DiscoverTab,
  HistoryTab,
  sideMenuOptions,
  TodayComponent,
  TodayTabOptions,
  TodayTabStack,
} from './tabs'

const todayScreens: ScreenId[] = [
  CARE_PLAN_SCREEN_ID,
  CONTACT_SUPPORT_SCREEN_ID,
  EDUCATIONAL_VIDEOS_SCREEN_ID,
  HR_LOVE_SCREEN_ID,
  PROFILE_SCREEN_ID,
  SAFETY_CHAT_SCREEN_ID,
  SETTINGS_SCREEN_ID,
  SKILLS_SCREEN_ID,
  TEST_PUSH_NOTIFICATIONS_SCREEN_ID,
  TEST_ZELTO_METER_SCREEN_ID,
  WEBVIEW_SCREEN_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
  WEEKLY_SUMMARY_SCREEN_ID,
  ZENDESK_SCREEN_ID,
  REQUEST_SUPPLIES_SCREEN_ID,
  MY_SUPPLY_ORDERS_SCREEN_ID,
  FIND_A_LAB_SCREEN_ID,
]

const modals = screensById([
  ...Object.values(BIOMARKERS).map(({ formId }) => formId),
  BEHAVIORAL_ROVIVI_SCREENER_ID,
  BIOMETRICS_MESSAGES_MODAL_ID,
  CONTENT_PAGE_ID,
  PUSH_NOTIFICATION_PERMISSIONS_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
  UNIVERSAL_ACHIEVEMENT_MODAL_ID,
  INFO_MODAL_ID,
  BASIC_MODAL_ID,
  STRUCTURED_CHAT_MODAL_ID,
  ZELTO_METER_CONNECTING_MODAL_ID,
  ZELTO_METER_DELETING_MODAL_ID,
  ZELTO_METER_SYNC_SUCCESS_MODAL_ID,
  ZELTO_METER_SYNC_OFFLINE_MODAL_ID,
  GLUCOSE_READING_TYPES_MODAL_ID,
  INSIGHT_FEEDBACK_MODAL_ID,
  TREATMENT_JOURNEY_FEEDBACK_MODAL_ID,
  CAN_NOT_FIND_LAB_MODAL_ID,
  TREATMENT_JOURNEY_MODAL_ID,
  STAGE_DETAILS_MODAL_ID,
  COURSE_DETAILS_MODAL_ID,
] satisfies ModalId[])

const overlays = screensById([ADD_BIOMARKER_MENU_ID, IMAGE_MODAL_ID, IN_APP_WEB_BROWSER_ID])

const toToday: StackEntry = { stackId: TODAY_TAB, firstScreen: TodayComponent }

/** The screens that make readings and notifications up are out of a patient's reach, also by a link. */
const hasTestScreens = (environment: UrlEnvironment) =>
  environment !== UrlEnvironment.PRODUCTION || !!nativeConfiguration.DEBUG_MODE

/** The root for patients, which depends on their care plan. Null without a plan. */
export const selectFullLoggedInRoot = createSelector(
  [selectCurrentPlanDefinitionName, selectHasResourceCenter, selectUrlEnvironment],
  (plan, hasResourceCenter, environment): RootLayout | null => {
    if (!isOnPlan(plan)) return null
    const resources: ScreenId[] = hasResourceCenter ? [RESOURCES_SCREEN_ID] : []
    const today: StackNode = {
      stack: {
        ...TodayTabStack,
        children: [...TodayTabStack.children, ...[...todayScreens, ...resources].map(id => screen(id))],
        options: TodayTabOptions,
      },
    }
    const tabs = [today, HistoryTab, CoachingTab, DiscoverTab]
    return layoutOf(
      {
        sideMenu: {
          id: LOGGED_IN_CONTAINER,
          left: screen(MORE_SCREEN_ID),
          center: {
            bottomTabs: {
              id: BOTTOM_TABS_LAYOUT,
              options: bottomTabsOptions,
              children: isOnReversal(plan) ? [...tabs, CommunityTab] : tabs,
            },
          },
          options: sideMenuOptions,
        },
      },
      {
        modals,
        overlays,
        redirects: {
          // Only the step that asks for the order can open its form.
          [STARTER_KIT_MODAL_ID]: toToday,
          // An old notification may still ask them to start.
          [ENROLLMENT_APPLICANT_TRANSITION_SCREEN_ID]: toToday,
          ...(!hasResourceCenter && { [RESOURCES_SCREEN_ID]: toToday }),
          ...(!isOnReversal(plan) && { [COMMUNITY_SCREEN_ID]: toToday }),
          ...(!hasTestScreens(environment) && {
            [TEST_PUSH_NOTIFICATIONS_SCREEN_ID]: toToday,
            [TEST_ZELTO_METER_SCREEN_ID]: toToday,
          }),
        },
      },
    )
  },
)
