/*
 * Builds entries of name, wrapper and loader that put one shared page behind several screen names,
 * so only the name and the wrapper differ between them.
 */
import { type Wrapper } from '@zelto/platform/navigation'
import { LoggedOutController } from '../controllers/LoggedOutController'
import {
  COACHING_SCREEN_NAME,
  COMMUNITY_SCREEN_NAME,
  DISCOVER_SCREEN_NAME,
  FORGOT_PASSWORD_SCREEN_NAME,
  HISTORY_SCREEN_NAME,
  LOADING_ENROLLMENT_DATA_SCREEN_NAME,
  MORE_SIDE_MENU_SCREEN_NAME,
} from '../navigation/screenIds'
import { beside } from './beside'
import { FullWidthLoggedInScreen, LoggedOutScreen } from './wrappers'

/**
 * `as const` keeps the result a three-part tuple; without it the type would widen to an array of
 * mixed items. The import sits in an arrow function, so building the list loads nothing: the
 * module is fetched when a loader is first called.
 */
const pending = (name: string, wrap: Wrapper) =>
  [name, wrap, () => import('../screens/pending/NotAvailableYet')] as const

/** Places that one plain page holds until their own screens are built. */
export const pendingScreens = [
  pending(HISTORY_SCREEN_NAME, FullWidthLoggedInScreen),
  pending(COACHING_SCREEN_NAME, FullWidthLoggedInScreen),
  pending(DISCOVER_SCREEN_NAME, FullWidthLoggedInScreen),
  pending(COMMUNITY_SCREEN_NAME, FullWidthLoggedInScreen),
  pending(MORE_SIDE_MENU_SCREEN_NAME, FullWidthLoggedInScreen),
  pending(LOADING_ENROLLMENT_DATA_SCREEN_NAME, beside(FullWidthLoggedInScreen, LoggedOutController)),
  pending(FORGOT_PASSWORD_SCREEN_NAME, LoggedOutScreen),
]
