import { pop, popTo } from '@zelto/platform/navigation'
import { screenPusher, stackPopper } from './operations'
import {
  ACTION_DETAILS_SCREEN_ID,
  ENROLLMENT_ABOUT_YOU_SCREEN_ID,
  ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID,
  TODAY_SCREEN_ID,
  TODAY_TAB,
} from './screenIds'

export const navigateToActionDetailsScreen = screenPusher(TODAY_SCREEN_ID, ACTION_DETAILS_SCREEN_ID)
export const navigateToEnrollmentAboutYou = screenPusher(TODAY_TAB, ENROLLMENT_ABOUT_YOU_SCREEN_ID)
export const navigateToEnrollmentRoviviProfile = screenPusher(TODAY_TAB, ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID)

export const navigateBackTodayStack = stackPopper(TODAY_TAB)

// The screens of the More menu lie on this stack, too. These functions take the id of one of them.
export { pop as navigateBackMoreStack, popTo as navigateBackToComponentOnMoreStack }
