/*
 * Maps the account screens and the debug menu to their names, all under the wrapper for logged-out
 * use, for `sessionScreens` to merge.
 */
import * as names from '../../navigation/screenIds'
import AccountConfirmationScreen from '../../screens/account/AccountConfirmationScreen'
import ForgotPasswordScreen from '../../screens/account/ForgotPasswordScreen'
import ResetPasswordScreen from '../../screens/account/ResetPasswordScreen'
import DebugMenuScreen from '../../screens/debug/DebugMenuScreen'
import { within } from '../within'
import { LoggedOutScreen } from '../wrappers'

/**
 * FORGOT_PASSWORD_SCREEN_NAME also has an entry in `pendingScreens`, under a wrapper of the same
 * name, so a change to that constant reaches both.
 */
export const accountScreens = {
  [names.FORGOT_PASSWORD_SCREEN_NAME]: within(LoggedOutScreen, ForgotPasswordScreen),
  [names.RESET_PASSWORD_SCREEN_NAME]: within(LoggedOutScreen, ResetPasswordScreen),
  [names.ACCOUNT_CONFIRMATION_SCREEN_NAME]: within(LoggedOutScreen, AccountConfirmationScreen),
  [names.DEBUG_MENU_SCREEN_NAME]: within(LoggedOutScreen, DebugMenuScreen),
}
