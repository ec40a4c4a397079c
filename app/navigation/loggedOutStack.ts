import { pushes } from './operations'
import { FORGOT_PASSWORD_SCREEN_ID, LOGGED_OUT_DATA_LOADED_STACK_ID } from './screenIds'

export const navigateToForgotPassword = pushes(LOGGED_OUT_DATA_LOADED_STACK_ID, FORGOT_PASSWORD_SCREEN_ID)
