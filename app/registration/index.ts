import { registerComponent, type Screen } from '@zelto/platform/navigation'
import { AppStateController } from '../controllers/AppStateController'
import { AutoLoginController } from '../controllers/AutoLoginController'
import { BannerOverlayController } from '../controllers/BannerOverlayController'
import { UpdateMetadataController } from '../controllers/UpdateMetadataController'
import {
  BANNER_NAME,
  FORGOT_PASSWORD_SCREEN_NAME,
  IN_APP_WEB_BROWSER_NAME,
  LOADING_ENROLLMENT_DATA_SCREEN_NAME,
  LOADING_LOGIN_MODAL_NAME,
  LOADING_USER_DATA_SCREEN_NAME,
  LOGIN_SCREEN_NAME,
  PRE_LOGIN_DATA_LOAD_SCREEN_NAME,
} from '../navigation/screenIds'
import BannerOverlayComponent from '../screens/banner/BannerOverlayComponent'
import LoadingLogin from '../screens/login/LoadingLogin'
import LoginScreen from '../screens/login/LoginScreen'
import NotAvailableYet from '../screens/pending/NotAvailableYet'
import PreLoginDataLoad from '../screens/preLogin/PreLoginDataLoad'
import InAppWebBrowser from '../screens/webBrowser/InAppWebBrowser'
import { within } from './within'
import { LoggedOutScreen, LoginWrapper, StoreAndContext } from './wrappers'

/** What the app shows before a login, and above everything. */
const firstScreens: Record<string, Screen> = {
  [PRE_LOGIN_DATA_LOAD_SCREEN_NAME]: within(LoggedOutScreen, PreLoginDataLoad),
  [LOGIN_SCREEN_NAME]: within(
    LoginWrapper,
    LoginScreen,
    AutoLoginController,
    AppStateController,
    BannerOverlayController,
    UpdateMetadataController,
  ),
  [LOADING_LOGIN_MODAL_NAME]: within(LoggedOutScreen, LoadingLogin),
  [FORGOT_PASSWORD_SCREEN_NAME]: within(LoggedOutScreen, NotAvailableYet),
  [BANNER_NAME]: within(StoreAndContext, BannerOverlayComponent),
  [IN_APP_WEB_BROWSER_NAME]: InAppWebBrowser,
}

const registerAll = (screens: Record<string, Screen>) => {
  for (const [name, screen] of Object.entries(screens)) registerComponent(name, { default: screen })
}

export const registerScreens = () => {
  registerAll(firstScreens)

  // Every session begins with one of these two. All that needs a session is one piece of code, which is fetched once
  // Login stands. Several pieces would share most of what they are made of, and the bundler has what they share loaded at
  // the start.
  for (const name of [LOADING_USER_DATA_SCREEN_NAME, LOADING_ENROLLMENT_DATA_SCREEN_NAME] as const)
    registerComponent(name, async () => {
      const { sessionScreens } = await import('./sessionScreens')
      registerAll(sessionScreens)
      return { default: sessionScreens[name] }
    })
}
