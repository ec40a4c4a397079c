import { ActionType } from '../actionTypes'
import {
  type activateAccountFailure,
  type authFailure,
  type authSuccess,
  type forgotPasswordFailure,
  type refreshFailure,
  type refreshSuccess,
  type resetPasswordFailure,
  type validateTokenFailure,
  type validateTokenSuccess,
} from '../creators/auth'
import { type RootState } from '../rootReducer'
import { type Made, sets, slice } from '../slice'

export interface AuthSliceState {
  activationError: string | null
  /** What stands in the login form. It lives in memory only. */
  authEmail: string
  authError: string | null
  refreshError: string | null
  authPassword: string
  autoLoginStatus: string
  forgotPasswordError: string | null
  isActivatingAccount: boolean
  isLoggingIn: boolean
  isResettingPassword: boolean
  /** Of the link that confirms an account; absent while that isn't known. */
  isTokenValid?: boolean
  isValidatingToken: boolean
  /** In milliseconds since the epoch. */
  loggedOutAt: number | null
  resetPasswordError: string | null
  resetPasswordMessage: string | null
  token: string | null
  /** In whole seconds since the epoch. */
  tokenExpiration: number | null
  refreshToken: string | null
  tokenValidationError: string | null
  isRefreshingToken: boolean
  inAppEnrollment: boolean
}

export const initialAuthState: AuthSliceState = {
  activationError: null,
  authEmail: '',
  authError: null,
  refreshError: null,
  authPassword: '',
  autoLoginStatus: 'IDLE',
  forgotPasswordError: null,
  isActivatingAccount: false,
  isLoggingIn: false,
  isResettingPassword: false,
  isTokenValid: undefined,
  isValidatingToken: false,
  loggedOutAt: null,
  resetPasswordError: null,
  resetPasswordMessage: null,
  token: null,
  tokenExpiration: null,
  refreshToken: null,
  tokenValidationError: null,
  isRefreshingToken: false,
  inAppEnrollment: false,
}

export const auth = slice(initialAuthState, {
  [ActionType.AUTH_REQUEST]: () => ({ isLoggingIn: true, token: null, authError: null }),
  [ActionType.AUTH_SUCCESS]: ({ token, tokenExpiration, refreshToken }: Made<typeof authSuccess>) => ({
    isLoggingIn: false,
    // An empty text is no token: nobody is logged in with it.
    token: token || null,
    tokenExpiration,
    refreshToken,
    authError: null,
  }),
  [ActionType.AUTH_FAILURE]: ({ error }: Made<typeof authFailure>) => ({
    isLoggingIn: false,
    token: null,
    authError: error,
  }),

  [ActionType.REFRESH_REQUEST]: () => ({ isRefreshingToken: true, refreshError: null }),
  [ActionType.REFRESH_SUCCESS]: ({ token, tokenExpiration, refreshToken }: Made<typeof refreshSuccess>) => ({
    isRefreshingToken: false,
    token,
    tokenExpiration,
    refreshToken,
    refreshError: null,
  }),
  [ActionType.REFRESH_FAILURE]: ({ error }: Made<typeof refreshFailure>) => ({
    isRefreshingToken: false,
    refreshError: error,
  }),

  [ActionType.LOGOUT]: () => ({ ...initialAuthState, loggedOutAt: Date.now() }),

  [ActionType.FORGOT_PASSWORD_SUCCESS]: () => ({ forgotPasswordError: null }),
  [ActionType.FORGOT_PASSWORD_FAILURE]: ({ error }: Made<typeof forgotPasswordFailure>) => ({
    forgotPasswordError: error,
  }),

  [ActionType.VALIDATE_NEW_ACCOUNT_TOKEN_REQUEST]: () => ({
    isTokenValid: undefined,
    isValidatingToken: true,
    tokenValidationError: null,
  }),
  [ActionType.VALIDATE_NEW_ACCOUNT_TOKEN_SUCCESS]: ({ isTokenValid }: Made<typeof validateTokenSuccess>) => ({
    isTokenValid,
    isValidatingToken: false,
    tokenValidationError: null,
  }),
  [ActionType.VALIDATE_NEW_ACCOUNT_TOKEN_FAILURE]: ({
    tokenValidationError,
  }: Made<typeof validateTokenFailure>) => ({
    isTokenValid: undefined,
    isValidatingToken: false,
    tokenValidationError,
  }),

  [ActionType.ACTIVATE_ACCOUNT_REQUEST]: () => ({ isActivatingAccount: true, activationError: null }),
  [ActionType.ACTIVATE_ACCOUNT_SUCCESS]: () => ({ isActivatingAccount: false, activationError: null }),
  [ActionType.ACTIVATE_ACCOUNT_FAILURE]: ({ activationError }: Made<typeof activateAccountFailure>) => ({
    isActivatingAccount: false,
    activationError,
  }),

  [ActionType.RESET_PASSWORD_REQUEST]: () => ({ isResettingPassword: true, resetPasswordError: null }),
  [ActionType.RESET_PASSWORD_SUCCESS]: ({ payload }: { payload?: string }) => ({
    resetPasswordMessage: payload ?? null,
    isResettingPassword: false,
    resetPasswordError: null,
  }),
  [ActionType.RESET_PASSWORD_FAILURE]: ({ error }: Made<typeof resetPasswordFailure>) => ({
    isResettingPassword: false,
    resetPasswordError: error,
  }),
  [ActionType.CLEAR_RESET_PASSWORD]: () => ({
    isResettingPassword: false,
    resetPasswordError: null,
    resetPasswordMessage: null,
  }),

  [ActionType.AUTO_LOGIN_STATUS]: sets('autoLoginStatus'),
  [ActionType.SET_AUTH_EMAIL]: sets('authEmail'),
  [ActionType.SET_AUTH_PASSWORD]: sets('authPassword'),
  [ActionType.SET_IN_APP_ENROLLMENT]: sets('inAppEnrollment'),
})

export const selectAuthError = ({ auth }: RootState) => auth.authError
export const selectAuthToken = ({ auth }: RootState) => auth.token
export const selectRefreshToken = ({ auth }: RootState) => auth.refreshToken
export const selectIsLoggingIn = ({ auth }: RootState) => auth.isLoggingIn
export const selectIsLoggedIn = ({ auth }: RootState) => auth.token !== null && !auth.isLoggingIn
export const selectIsAccountConfirmationTokenValid = ({ auth }: RootState) => auth.isTokenValid
export const selectLoggedOutAt = ({ auth }: RootState) => auth.loggedOutAt
export const selectIsActivatingAccount = ({ auth }: RootState) => auth.isActivatingAccount
export const selectTokenValidationError = ({ auth }: RootState) => auth.tokenValidationError
export const selectAccountActivationError = ({ auth }: RootState) => auth.activationError
export const selectForgotPasswordError = ({ auth }: RootState) => auth.forgotPasswordError
export const selectAutoLoginStatus = ({ auth }: RootState) => auth.autoLoginStatus
export const selectAuthEmail = ({ auth }: RootState) => auth.authEmail
export const selectAuthPassword = ({ auth }: RootState) => auth.authPassword
export const selectIsResettingPassword = ({ auth }: RootState) => auth.isResettingPassword
export const selectResetPasswordError = ({ auth }: RootState) => auth.resetPasswordError
export const selectResetPasswordMessage = ({ auth }: RootState) => auth.resetPasswordMessage
export const selectInAppEnrollment = ({ auth }: RootState) => auth.inAppEnrollment
