import { createReducer } from '../createReducer'
import {
  activateAccountFailure,
  activateAccountRequest,
  activateAccountSuccess,
  authFailure,
  authRequest,
  authSuccess,
  clearResetPassword,
  forgotPasswordFailure,
  forgotPasswordSuccess,
  logoutRequest,
  refreshFailure,
  refreshRefusedLate,
  refreshRequest,
  refreshSuccess,
  resetPasswordFailure,
  resetPasswordRequest,
  resetPasswordSuccess,
  setAuthEmail,
  setAuthPassword,
  setAutoLoginStatus,
  setInAppEnrollment,
  validateTokenFailure,
  validateTokenRequest,
  validateTokenSuccess,
} from '../creators/auth'
import { type RootState } from '../rootReducer'

export interface AuthSliceState {
  activationError: string | null
  /**
   * `authEmail` and `authPassword` are what is entered in the login form. They are never stored, and a successful login empties the
   * password, which nobody needs any more.
   */
  authEmail: string
  authError: string | null
  refreshError: string | null
  authPassword: string
  autoLoginStatus: string
  forgotPasswordError: string | null
  isActivatingAccount: boolean
  isLoggingIn: boolean
  isResettingPassword: boolean
  /** Whether the link that confirms an account is valid; absent until that is known. */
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
  /** Whether `tokenRefresh` knows without another request that the back end doesn't renew this session. */
  isRefreshRefused: boolean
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
  isRefreshRefused: false,
  inAppEnrollment: false,
}

/** Clears what Login says about earlier attempts. Beside good news about the password, that would only confuse. */
const NO_REFUSALS = { authError: null, tokenValidationError: null }

export const auth = createReducer(initialAuthState, mergeOn => {
  mergeOn(authRequest, () => ({ isLoggingIn: true, token: null, authError: null }))
  mergeOn(authSuccess, ({ token, tokenExpiration, refreshToken }) => ({
    isLoggingIn: false,
    // `selectIsLoggedIn` only checks for null, so an empty token has to become null.
    token: token || null,
    tokenExpiration,
    refreshToken,
    isRefreshRefused: false,
    authError: null,
    authPassword: '',
  }))
  mergeOn(authFailure, ({ error }) => ({ isLoggingIn: false, token: null, authError: error }))

  mergeOn(refreshRequest, () => ({ isRefreshingToken: true, refreshError: null }))
  mergeOn(refreshSuccess, ({ token, tokenExpiration, refreshToken }) => ({
    isRefreshingToken: false,
    token,
    tokenExpiration,
    refreshToken,
    refreshError: null,
  }))
  mergeOn(refreshFailure, ({ error }) => ({ isRefreshingToken: false, refreshError: error }))
  mergeOn(refreshRefusedLate, () => ({ isRefreshRefused: true }))

  mergeOn(logoutRequest, () => ({ ...initialAuthState, loggedOutAt: Date.now() }))

  mergeOn(forgotPasswordSuccess, () => ({ ...NO_REFUSALS, forgotPasswordError: null }))
  mergeOn(forgotPasswordFailure, ({ error }) => ({ forgotPasswordError: error }))

  mergeOn(validateTokenRequest, () => ({
    isTokenValid: undefined,
    isValidatingToken: true,
    tokenValidationError: null,
  }))
  mergeOn(validateTokenSuccess, ({ isTokenValid }) => ({
    isTokenValid,
    isValidatingToken: false,
    tokenValidationError: null,
  }))
  mergeOn(validateTokenFailure, ({ tokenValidationError }) => ({
    isTokenValid: undefined,
    isValidatingToken: false,
    tokenValidationError,
  }))

  mergeOn(activateAccountRequest, () => ({ isActivatingAccount: true, activationError: null }))
  mergeOn(activateAccountSuccess, () => ({ isActivatingAccount: false, activationError: null }))
  mergeOn(activateAccountFailure, ({ activationError }) => ({ isActivatingAccount: false, activationError }))

  mergeOn(resetPasswordRequest, () => ({ isResettingPassword: true, resetPasswordError: null }))
  mergeOn(resetPasswordSuccess, ({ payload }) => ({
    ...NO_REFUSALS,
    resetPasswordMessage: payload ?? null,
    isResettingPassword: false,
    resetPasswordError: null,
  }))
  mergeOn(resetPasswordFailure, ({ error }) => ({ isResettingPassword: false, resetPasswordError: error }))
  mergeOn(clearResetPassword, () => ({
    isResettingPassword: false,
    resetPasswordError: null,
    resetPasswordMessage: null,
  }))

  mergeOn(setAutoLoginStatus, ({ payload }) => ({ autoLoginStatus: payload }))
  mergeOn(setAuthEmail, ({ payload }) => ({ authEmail: payload }))
  // The login form reports its password when the field loses the focus. That may be only after the login.
  mergeOn(setAuthPassword, ({ payload }, { token }) => ({ authPassword: token ? '' : payload }))
  mergeOn(setInAppEnrollment, ({ payload }) => ({ inAppEnrollment: payload }))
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
