import { popToRoot } from '@zelto/platform/navigation'
import { screenPusher, stackPopper } from './operations'
import {
  ACCOUNT_CONFIRMATION_SCREEN_ID,
  FORGOT_PASSWORD_SCREEN_ID,
  LEAD_ACCOUNT_CREATION_SCREEN_ID,
  LEAD_CAPTURE_SCREEN_ID,
  LOGGED_OUT_DATA_LOADED_STACK_ID as STACK,
  RESET_PASSWORD_SCREEN_ID,
} from './screenIds'

export const navigateToAccountConfirmation = screenPusher(STACK, ACCOUNT_CONFIRMATION_SCREEN_ID)
export const navigateToForgotPassword = screenPusher(STACK, FORGOT_PASSWORD_SCREEN_ID)
export const navigateToLeadAccountCreation = screenPusher(STACK, LEAD_ACCOUNT_CREATION_SCREEN_ID)
export const navigateToLeadCapture = screenPusher(STACK, LEAD_CAPTURE_SCREEN_ID)
export const navigateToResetPassword = screenPusher(STACK, RESET_PASSWORD_SCREEN_ID)

export const navigateBackLoggedOutStack = stackPopper(STACK)
/** Back to Login. */
export const navigateToTopLoggedOutStack = () => popToRoot(STACK)
