import { registerComponent, type Wrapper } from '@zelto/platform/navigation'
import { type ReactNode } from 'react'
import { AppStateController } from '../controllers/AppStateController'
import { BannerOverlayController } from '../controllers/BannerOverlayController'
import { LoggedOutController } from '../controllers/LoggedOutController'
import { TabLabelsController } from '../controllers/TabLabelsController'
import { UpdateMetadataController } from '../controllers/UpdateMetadataController'
import {
  BANNER_NAME,
  IN_APP_WEB_BROWSER_NAME,
  LOADING_LOGIN_MODAL_NAME,
  LOADING_USER_DATA_SCREEN_NAME,
  LOGIN_SCREEN_NAME,
  PRE_LOGIN_DATA_LOAD_SCREEN_NAME,
  TODAY_SCREEN_NAME,
} from '../navigation/screenIds'
import LoadingLogin from '../screens/login/LoadingLogin'
import { PreLoginDataLoad } from '../screens/preLogin/PreLoginDataLoad'
import { beside } from './beside'
import { pendingScreens } from './pendingScreens'
import { FullWidthLoggedInScreen, LoggedOutScreen, StoreAndContext } from './wrappers'

type Screen = Parameters<typeof registerComponent>[2]

/** What a component is registered under, what it stands in, and its code. Most code comes when it is first shown. */
export type Registration = readonly [name: string, wrap: Wrapper | undefined, screen: Screen]

const LoginWrapper = ({ children }: { children: ReactNode }) => (
  <LoggedOutScreen safeAreaProps={{ mode: 'margin' }}>{children}</LoggedOutScreen>
)

// Three screens stay for as long as their session does: those of Login, of a patient's Today and of an applicant's.
const besideLogin = beside(
  LoginWrapper,
  AppStateController,
  BannerOverlayController,
  UpdateMetadataController,
)
const besideToday = beside(
  FullWidthLoggedInScreen,
  TabLabelsController,
  LoggedOutController,
  AppStateController,
  BannerOverlayController,
  UpdateMetadataController,
)

const registrations: Registration[] = [
  [PRE_LOGIN_DATA_LOAD_SCREEN_NAME, LoggedOutScreen, { default: PreLoginDataLoad }],
  [LOGIN_SCREEN_NAME, besideLogin, () => import('../screens/login/LoginScreen')],
  [LOADING_USER_DATA_SCREEN_NAME, StoreAndContext, () => import('../screens/loading/LoadingDataScreen')],
  [TODAY_SCREEN_NAME, besideToday, () => import('../screens/pending/NotAvailableYet')],
  [BANNER_NAME, StoreAndContext, () => import('../screens/banner/BannerOverlayComponent')],
  // It is for lines on which its code might not arrive.
  [LOADING_LOGIN_MODAL_NAME, LoggedOutScreen, { default: LoadingLogin }],
  [IN_APP_WEB_BROWSER_NAME, undefined, () => import('../screens/webBrowser/InAppWebBrowser')],
  ...pendingScreens,
]

export const registerScreens = () => {
  for (const registration of registrations) registerComponent(...registration)
}
