import { nativeConfiguration } from '@zelto/platform/configuration'
import { type SideMenuNode, type StackNode } from '@zelto/platform/navigation'
import { createSelector } from 'reselect'
import { isOnPlan, isOnReversal } from '../store/plans'
import { selectUrlEnvironment } from '../store/slices/config'
import { selectCurrentPlanDefinitionName, selectHasResourceCenter } from '../store/slices/user'
import { UrlEnvironment } from '../store/urlEnvironments'
import { PATIENT_MODALS, PATIENT_OVERLAYS, SCREENS_ABOVE_TODAY } from './patientScreens'
import { layoutOf, type RootLayout, screen, type StackEntry } from './rootLayout'
import {
  BOTTOM_TABS_LAYOUT,
  COMMUNITY_SCREEN_ID,
  ENROLLMENT_APPLICANT_TRANSITION_SCREEN_ID,
  LOGGED_IN_CONTAINER,
  MORE_SCREEN_ID,
  RESOURCES_SCREEN_ID,
  STARTER_KIT_MODAL_ID,
  TEST_PUSH_NOTIFICATIONS_SCREEN_ID,
  TEST_ZELTO_METER_SCREEN_ID,
  TODAY_TAB,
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
    return layoutOf(root, { modals: PATIENT_MODALS, overlays: PATIENT_OVERLAYS, redirects })
  },
)
