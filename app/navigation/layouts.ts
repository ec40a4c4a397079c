import { layoutOf, screen, screensById } from './rootLayout'
import {
  ACCOUNT_CONFIRMATION_SCREEN_ID,
  DEBUG_MENU_SCREEN_ID,
  ENROLLMENT_SCREEN_ID,
  EP_STACK_ID,
  FORGOT_PASSWORD_SCREEN_ID,
  LEAD_CAPTURE_SCREEN_ID,
  LOADING_ENROLLMENT_DATA_SCREEN_ID,
  LOADING_USER_DATA_SCREEN_ID,
  LOGGED_OUT_DATA_LOADED_STACK_ID,
  LOGGED_OUT_STACK_ID,
  LOGIN_SCREEN_ID,
  PRE_LOGIN_DATA_LOAD_ID,
  RESET_PASSWORD_SCREEN_ID,
  type ScreenId,
} from './screenIds'

const stackOf = (id: string, ids: ScreenId[]) => ({
  stack: { id, children: ids.map(each => screen(each)) },
})

/** The first layout after the app has started. Its screen reads a feature flag, and then opens Login. */
export const FULL_LOGGED_OUT_ROOT = layoutOf(stackOf(LOGGED_OUT_STACK_ID, [PRE_LOGIN_DATA_LOAD_ID]))

export const FULL_LOGGED_OUT_ROOT_DATA_LOADED = layoutOf(
  stackOf(LOGGED_OUT_DATA_LOADED_STACK_ID, [
    LOGIN_SCREEN_ID,
    LEAD_CAPTURE_SCREEN_ID,
    FORGOT_PASSWORD_SCREEN_ID,
    RESET_PASSWORD_SCREEN_ID,
    ACCOUNT_CONFIRMATION_SCREEN_ID,
  ]),
  { modals: screensById([DEBUG_MENU_SCREEN_ID]) },
)

export const FULL_LOADING_USER_DATA_ROOT = layoutOf(screen(LOADING_USER_DATA_SCREEN_ID))

export const FULL_LOADING_ENROLLMENT_DATA_ROOT = layoutOf(screen(LOADING_ENROLLMENT_DATA_SCREEN_ID))

/** For applicants who have just created their account. */
export const FULL_LOGGED_IN_EP_ROOT = layoutOf(stackOf(EP_STACK_ID, [ENROLLMENT_SCREEN_ID]))
