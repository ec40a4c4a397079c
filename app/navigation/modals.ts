import { dismissesModal, opensModal, opensStackedModal } from './operations'
import { DEBUG_MENU_SCREEN_ID, LOADING_LOGIN_MODAL_ID } from './screenIds'

export const navigateToDebugMenu = opensStackedModal(DEBUG_MENU_SCREEN_ID)
export const navigateToLoadingLoginModal = opensModal(LOADING_LOGIN_MODAL_ID)

export const dismissLoadingLoginModal = dismissesModal(LOADING_LOGIN_MODAL_ID)
