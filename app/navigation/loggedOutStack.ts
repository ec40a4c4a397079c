import { popToRoot } from '@zelto/platform/navigation'
import { pops, pushes } from './operations'
import {
  ACCOUNT_CONFIRMATION_SCREEN_ID,
  FORGOT_PASSWORD_SCREEN_ID,
  LEAD_ACCOUNT_CREATION_SCREEN_ID,
  LEAD_CAPTURE_SCREEN_ID,
  LOGGED_OUT_DATA_LOADED_STACK_ID as STACK,
  RESET_PASSWORD_SCREEN_ID,
} from './screenIds'

export const navigateToAccountConfirmation = pushes(STACK, ACCOUNT_CONFIRMATION_SCREEN_ID)
export const navigateToForgotPassword = pushes(STACK, FORGOT_PASSWORD_SCREEN_ID)
export const navigateToLeadAccountCreation = pushes(STACK, LEAD_ACCOUNT_CREATION_SCREEN_ID)
export const navigateToLeadCapture = pushes(STACK, LEAD_CAPTURE_SCREEN_ID)
export const navigateToResetPassword = pushes(STACK, RESET_PASSWORD_SCREEN_ID)

export const navigateBackLoggedOutStack = pops(STACK)
/** Back to Login. */
export const navigateToTopLoggedOutStack = () => popToRoot(STACK)
