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

// For the screens that the side menu opens. They lie on the same stack, and pass their own id to these functions.
export { pop as navigateBackMoreStack, popTo as navigateBackToComponentOnMoreStack }
