import { type BottomTabsNode, type StackNode } from '@zelto/platform/navigation'
import { layoutOf, screen, type ScreenPair, screensById } from './rootLayout'
import {
  BASIC_MODAL_ID,
  BASIC_MODAL_NAME,
  BOTTOM_TABS_LAYOUT,
  CAN_NOT_FIND_LAB_MODAL_ID,
  CAN_NOT_FIND_LAB_MODAL_NAME,
  CONTACT_SUPPORT_SCREEN_ID,
  CONTACT_SUPPORT_SCREEN_NAME,
  CONTENT_PAGE_ID,
  CONTENT_PAGE_NAME,
  ELIGIBILITY_MODAL_ID,
  ELIGIBILITY_MODAL_NAME,
  ENROLLMENT_ABOUT_YOU_SCREEN_ID,
  ENROLLMENT_ABOUT_YOU_SCREEN_NAME,
  ENROLLMENT_APPLICANT_TRANSITION_SCREEN_ID,
  ENROLLMENT_APPLICANT_TRANSITION_SCREEN_NAME,
  ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_ID,
  ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_NAME,
  ENROLLMENT_CARE_TEAM_SCREEN_ID,
  ENROLLMENT_CARE_TEAM_SCREEN_NAME,
  ENROLLMENT_COACHING_SCREEN_ID,
  ENROLLMENT_COACHING_SCREEN_NAME,
  ENROLLMENT_COMMUNITY_SCREEN_ID,
  ENROLLMENT_COMMUNITY_SCREEN_NAME,
  ENROLLMENT_HISTORY_SCREEN_ID,
  ENROLLMENT_HISTORY_SCREEN_NAME,
  ENROLLMENT_PROVIDER_VISIT_SCREEN_ID,
  ENROLLMENT_PROVIDER_VISIT_SCREEN_NAME,
  ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID,
  ENROLLMENT_ROVIVI_PROFILE_SCREEN_NAME,
  ENROLLMENT_SIDE_MENU_SCREEN_ID,
  ENROLLMENT_SIDE_MENU_SCREEN_NAME,
  ENROLLMENT_TODAY_SCREEN_ID,
  ENROLLMENT_TODAY_SCREEN_NAME,
  EP_STACK_ID,
  FIND_A_LAB_SCREEN_ID,
  FIND_A_LAB_SCREEN_NAME,
  IN_APP_WEB_BROWSER_ID,
  IN_APP_WEB_BROWSER_NAME,
  LOADING_USER_DATA_SCREEN_ID,
  LOADING_USER_DATA_SCREEN_NAME,
  LOGGEDIN_REDIRECT_CONTAINER,
} from './screenIds'
import {
  bottomTabsOptions,
  CoachingTab,
  CommunityTab,
  HistoryTab,
  sideMenuOptions,
  TodayTabOptions,
  TodayTabStack,
} from './tabs'

const todayScreens: ScreenPair[] = [
  [ENROLLMENT_TODAY_SCREEN_ID, ENROLLMENT_TODAY_SCREEN_NAME],
  [FIND_A_LAB_SCREEN_ID, FIND_A_LAB_SCREEN_NAME],
  [ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID, ENROLLMENT_ROVIVI_PROFILE_SCREEN_NAME],
  [ENROLLMENT_ABOUT_YOU_SCREEN_ID, ENROLLMENT_ABOUT_YOU_SCREEN_NAME],
  [CONTACT_SUPPORT_SCREEN_ID, CONTACT_SUPPORT_SCREEN_NAME],
  [ENROLLMENT_APPLICANT_TRANSITION_SCREEN_ID, ENROLLMENT_APPLICANT_TRANSITION_SCREEN_NAME],
  [LOADING_USER_DATA_SCREEN_ID, LOADING_USER_DATA_SCREEN_NAME],
  [ENROLLMENT_PROVIDER_VISIT_SCREEN_ID, ENROLLMENT_PROVIDER_VISIT_SCREEN_NAME],
]

const modals = screensById([
  [BASIC_MODAL_ID, BASIC_MODAL_NAME],
  [CAN_NOT_FIND_LAB_MODAL_ID, CAN_NOT_FIND_LAB_MODAL_NAME],
  [ELIGIBILITY_MODAL_ID, ELIGIBILITY_MODAL_NAME],
  [CONTENT_PAGE_ID, CONTENT_PAGE_NAME],
  [ENROLLMENT_CARE_TEAM_SCREEN_ID, ENROLLMENT_CARE_TEAM_SCREEN_NAME],
])
const overlays = screensById([[IN_APP_WEB_BROWSER_ID, IN_APP_WEB_BROWSER_NAME]])

/** A patient's tab with an applicant's screen. */
const previewOf = ({ stack }: StackNode, preview: ScreenPair): StackNode => ({
  stack: { ...stack, children: [screen(preview)] },
})

const coaching = previewOf(CoachingTab, [ENROLLMENT_COACHING_SCREEN_ID, ENROLLMENT_COACHING_SCREEN_NAME])

const tabs: BottomTabsNode = {
  bottomTabs: {
    id: BOTTOM_TABS_LAYOUT,
    options: bottomTabsOptions,
    children: [
      { stack: { ...TodayTabStack, children: todayScreens.map(screen), options: TodayTabOptions } },
      previewOf(HistoryTab, [ENROLLMENT_HISTORY_SCREEN_ID, ENROLLMENT_HISTORY_SCREEN_NAME]),
      {
        stack: {
          ...coaching.stack,
          options: { bottomTab: { ...coaching.stack.options?.bottomTab, text: 'Messaging' } },
        },
      },
      previewOf(CommunityTab, [ENROLLMENT_COMMUNITY_SCREEN_ID, ENROLLMENT_COMMUNITY_SCREEN_NAME]),
    ],
  },
}

/** Sends the applicant to the web. */
const redirect: StackNode = {
  stack: {
    id: EP_STACK_ID,
    children: [
      screen([ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_ID, ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_NAME]),
    ],
  },
}

const rootAround = (center: BottomTabsNode | StackNode) =>
  layoutOf(
    {
      sideMenu: {
        id: LOGGEDIN_REDIRECT_CONTAINER,
        left: screen([ENROLLMENT_SIDE_MENU_SCREEN_ID, ENROLLMENT_SIDE_MENU_SCREEN_NAME]),
        center,
        options: sideMenuOptions,
      },
    },
    { modals, overlays },
  )

const inAppRoot = rootAround(tabs)
const webRoot = rootAround(redirect)

/** An applicant's root: always the same record for the same answer, so that it is set once. */
export const selectEnrollmentRoot = (inAppEnrollment: boolean) => (inAppEnrollment ? inAppRoot : webRoot)
