import { nativeConfiguration } from '@zelto/platform/configuration'
import { type SideMenuNode, type StackNode } from '@zelto/platform/navigation'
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

/** Screens that open above Today, on the stack of its tab. */
const SCREENS_ABOVE_TODAY: ScreenId[] = [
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

// The modals and overlays that the router can open, for a link, a card or a tile. Those that are opened only by their own
// function, such as `navigateToGlucoseGuidanceModal`, don't belong here: a link to their id opens a page of the website.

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

const TODAY: StackEntry = { kind: 'stack', stackId: TODAY_TAB, screen: TodayComponent, isFirst: true }

/** Patients must not reach the screens that send test readings and test notifications, not even by a link. */
const hasTestScreens = (environment: UrlEnvironment) =>
  environment !== UrlEnvironment.PRODUCTION || !!nativeConfiguration.DEBUG_MODE

/**
 * The layout for patients. It depends on their care plan, and is null without one. The selector returns the same object until
 * one of its three inputs changes.
 */
export const selectFullLoggedInRoot = createSelector(
  [selectCurrentPlanDefinitionName, selectHasResourceCenter, selectUrlEnvironment],
  (plan, hasResourceCenter, environment): RootLayout | null => {
    if (!isOnPlan(plan)) return null
    const hasCommunity = isOnReversal(plan)

    const screensAboveToday: ScreenId[] = hasResourceCenter
      ? [...SCREENS_ABOVE_TODAY, RESOURCES_SCREEN_ID]
      : SCREENS_ABOVE_TODAY
    const todayTab: StackNode = {
      stack: {
        ...TodayTabStack,
        children: [...TodayTabStack.children, ...screensAboveToday.map(id => screen(id))],
        options: TodayTabOptions,
      },
    }

    const root: SideMenuNode = {
      sideMenu: {
        id: LOGGED_IN_CONTAINER,
        left: screen(MORE_SCREEN_ID),
        center: {
          bottomTabs: {
            id: BOTTOM_TABS_LAYOUT,
            options: bottomTabsOptions,
            children: [
              todayTab,
              HistoryTab,
              CoachingTab,
              DiscoverTab,
              ...(hasCommunity ? [CommunityTab] : []),
            ],
          },
        },
        options: sideMenuOptions,
      },
    }

    // Links to these screens open Today. Without a redirect they would open a page of the website.
    const redirects = {
      // The order form for the starter kit needs the action that it completes, which only `navigateToActionLink` can give it.
      [STARTER_KIT_MODAL_ID]: TODAY,
      // Applicants get this link when they can become patients. It may still be in an old notification.
      [ENROLLMENT_APPLICANT_TRANSITION_SCREEN_ID]: TODAY,
      ...(!hasResourceCenter && { [RESOURCES_SCREEN_ID]: TODAY }),
      ...(!hasCommunity && { [COMMUNITY_SCREEN_ID]: TODAY }),
      ...(!hasTestScreens(environment) && {
        [TEST_PUSH_NOTIFICATIONS_SCREEN_ID]: TODAY,
        [TEST_ZELTO_METER_SCREEN_ID]: TODAY,
      }),
    }
    return layoutOf(root, { modals, overlays, redirects })
  },
)
