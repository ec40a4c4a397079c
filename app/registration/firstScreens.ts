import type { Screen } from '@zelto/platform/navigation'
import { AppStateController } from '../controllers/AppStateController'
import { AutoLoginController } from '../controllers/AutoLoginController'
import { BannerOverlayController } from '../controllers/BannerOverlayController'
import { DeepLinkController } from '../controllers/DeepLinkController'
import { EarlyLinkController } from '../controllers/EarlyLinkController'
import { OldPushAddressController } from '../controllers/OldPushAddressController'
import { UpdateMetadataController } from '../controllers/UpdateMetadataController'
import {
  BANNER_NAME,
  IN_APP_WEB_BROWSER_NAME,
  LOADING_LOGIN_MODAL_NAME,
  LOGIN_SCREEN_NAME,
  PRE_LOGIN_DATA_LOAD_SCREEN_NAME,
} from '../navigation/screenIds'
import BannerOverlayComponent from '../screens/banner/BannerOverlayComponent'
import LoadingLogin from '../screens/login/LoadingLogin'
import LoginScreen from '../screens/login/LoginScreen'
import PreLoginDataLoad from '../screens/preLogin/PreLoginDataLoad'
import InAppWebBrowser from '../screens/webBrowser/InAppWebBrowser'
import { within } from './within'
import { LoggedOutScreen, LoginWrapper, StoreAndContext } from './wrappers'

/** What the start of the app needs, and what lies above everything. */
export const firstScreens = {
  [PRE_LOGIN_DATA_LOAD_SCREEN_NAME]: within(LoggedOutScreen, PreLoginDataLoad, EarlyLinkController),
  [LOGIN_SCREEN_NAME]: within(
    LoginWrapper,
    LoginScreen,
    AutoLoginController,
    DeepLinkController,
    AppStateController,
    BannerOverlayController,
    UpdateMetadataController,
    OldPushAddressController,
  ),
  [LOADING_LOGIN_MODAL_NAME]: within(LoggedOutScreen, LoadingLogin),
  [BANNER_NAME]: within(StoreAndContext, BannerOverlayComponent),
  [IN_APP_WEB_BROWSER_NAME]: InAppWebBrowser,
} satisfies Record<string, Screen>
