import { dismissesModal, opensModal, opensStackedModal } from './operations'
import {
  DEBUG_MENU_SCREEN_ID,
  DEBUG_MENU_SCREEN_NAME,
  LOADING_LOGIN_MODAL_ID,
  LOADING_LOGIN_MODAL_NAME,
} from './screenIds'

export const navigateToDebugMenu = opensStackedModal([DEBUG_MENU_SCREEN_ID, DEBUG_MENU_SCREEN_NAME])
export const navigateToLoadingLoginModal = opensModal([LOADING_LOGIN_MODAL_ID, LOADING_LOGIN_MODAL_NAME])

export const dismissLoadingLoginModal = dismissesModal(LOADING_LOGIN_MODAL_ID)
