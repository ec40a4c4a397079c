import { type BottomTabsNode, type StackNode } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { type ModalId } from './modalTable'
import { layoutOf, screen, screensById } from './rootLayout'
import {
  BASIC_MODAL_ID,
  BOTTOM_TABS_LAYOUT,
  CAN_NOT_FIND_LAB_MODAL_ID,
  CONTACT_SUPPORT_SCREEN_ID,
  CONTENT_PAGE_ID,
  ELIGIBILITY_MODAL_ID,
  ENROLLMENT_ABOUT_YOU_SCREEN_ID,
  ENROLLMENT_APPLICANT_TRANSITION_SCREEN_ID,
  ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_ID,
  ENROLLMENT_CARE_TEAM_SCREEN_ID,
  ENROLLMENT_COACHING_SCREEN_ID,
  ENROLLMENT_COMMUNITY_SCREEN_ID,
  ENROLLMENT_HISTORY_SCREEN_ID,
  ENROLLMENT_PROVIDER_VISIT_SCREEN_ID,
  ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID,
  ENROLLMENT_SIDE_MENU_SCREEN_ID,
  ENROLLMENT_TODAY_SCREEN_ID,
  EP_STACK_ID,
  FIND_A_LAB_SCREEN_ID,
  IN_APP_WEB_BROWSER_ID,
  LOADING_USER_DATA_SCREEN_ID,
  LOGGEDIN_REDIRECT_CONTAINER,
  type ScreenId,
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

const todayScreens: ScreenId[] = [
  ENROLLMENT_TODAY_SCREEN_ID,
  FIND_A_LAB_SCREEN_ID,
  ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID,
  ENROLLMENT_ABOUT_YOU_SCREEN_ID,
  CONTACT_SUPPORT_SCREEN_ID,
  ENROLLMENT_APPLICANT_TRANSITION_SCREEN_ID,
  LOADING_USER_DATA_SCREEN_ID,
  ENROLLMENT_PROVIDER_VISIT_SCREEN_ID,
]

const modals = screensById([
  BASIC_MODAL_ID,
  CAN_NOT_FIND_LAB_MODAL_ID,
  ELIGIBILITY_MODAL_ID,
  CONTENT_PAGE_ID,
  ENROLLMENT_CARE_TEAM_SCREEN_ID,
] satisfies ModalId[])
const overlays = screensById([IN_APP_WEB_BROWSER_ID])

/** A tab that looks like that of patients, but shows a preview for applicants. */
const previewOf = ({ stack }: StackNode, preview: ScreenId): StackNode => ({
  stack: { ...stack, children: [screen(preview)] },
})

const coaching = previewOf(CoachingTab, ENROLLMENT_COACHING_SCREEN_ID)

const tabs: BottomTabsNode = {
  bottomTabs: {
    id: BOTTOM_TABS_LAYOUT,
    options: bottomTabsOptions,
    children: [
      { stack: { ...TodayTabStack, children: todayScreens.map(id => screen(id)), options: TodayTabOptions } },
      previewOf(HistoryTab, ENROLLMENT_HISTORY_SCREEN_ID),
      {
        stack: {
          ...coaching.stack,
          options: {
            bottomTab: { ...coaching.stack.options?.bottomTab, text: messages.messaging.defaultMessage },
          },
        },
      },
      previewOf(CommunityTab, ENROLLMENT_COMMUNITY_SCREEN_ID),
    ],
  },
}

/** A screen that sends the applicant on to the website. */
const webRedirect: StackNode = {
  stack: {
    id: EP_STACK_ID,
    children: [screen(ENROLLMENT_APPLICANT_WEB_REDIRECT_SCREEN_ID)],
  },
}

const rootAround = (center: BottomTabsNode | StackNode) =>
  layoutOf(
    {
      sideMenu: {
        id: LOGGEDIN_REDIRECT_CONTAINER,
        left: screen(ENROLLMENT_SIDE_MENU_SCREEN_ID),
        center,
        options: sideMenuOptions,
      },
    },
    { modals, overlays },
  )

const inAppRoot = rootAround(tabs)
const webRoot = rootAround(webRedirect)

/**
 * The layout for applicants: either they enroll in the app, or on the website. Each call returns the same object for the same
 * argument, because an effect sets the root whenever this object changes.
 */
export const selectEnrollmentRoot = (inAppEnrollment: boolean) => (inAppEnrollment ? inAppRoot : webRoot)
