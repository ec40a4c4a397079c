import { popToRoot, setStackRoot } from '@zelto/platform/navigation'
import { screenPusher } from './operations'
import { screen } from './rootLayout'
import {
  BASIC_INFORMATION_SCREEN_ID,
  ENROLLMENT_SCREEN_ID,
  ENROLLMENT_STATUS_SCREEN_ID,
  EP_STACK_ID as STACK,
  PHONE_NUMBER_UPDATER_SCREEN_ID,
  SMS_VERIFICATION_SCREEN_ID,
} from './screenIds'

export const navigateToBasicInformationScreen = screenPusher(STACK, BASIC_INFORMATION_SCREEN_ID)
export const navigateToEnrollmentStatusScreen = screenPusher(STACK, ENROLLMENT_STATUS_SCREEN_ID)
export const navigateToPhoneNumberUpdater = screenPusher(STACK, PHONE_NUMBER_UPDATER_SCREEN_ID)
export const navigateToSmsVerification = screenPusher(STACK, SMS_VERIFICATION_SCREEN_ID)
/** Back to where the next step is chosen. */
export const navigateToTopEnrollmentStack = () => popToRoot(STACK)

export const replaceEnrollmentStatusWithBasicInformationScreen = () =>
  setStackRoot(ENROLLMENT_STATUS_SCREEN_ID, [
    screen(ENROLLMENT_SCREEN_ID),
    screen(BASIC_INFORMATION_SCREEN_ID),
  ])
