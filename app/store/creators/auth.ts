import { type AccountType } from '@zelto/wire/session'
import { setter } from '../actions'
import { ActionType } from '../actionTypes'

type AutoLoginStatus = 'IDLE' | 'LOADING' | 'COMPLETE' | 'UNKNOWN'

export const authRequest = () => ({ type: ActionType.AUTH_REQUEST })

/** `tokenExpiration` is in whole seconds since the epoch. */
export const authSuccess = (
  token: string | null,
  tokenExpiration: number | null = null,
  refreshToken: string | null = null,
) => ({ type: ActionType.AUTH_SUCCESS, token, tokenExpiration, refreshToken })

export const authFailure = (error: string) => ({ type: ActionType.AUTH_FAILURE, error })

export const loginSuccess = (user: { userId?: number; zeltoId?: string; accountType?: AccountType }) => ({
  type: ActionType.LOGIN_SUCCESS,
  accountType: 'patient' as const,
  ...user,
})

export const refreshRequest = () => ({ type: ActionType.REFRESH_REQUEST })

export const refreshSuccess = (token: string, tokenExpiration: number, refreshToken: string) => ({
  type: ActionType.REFRESH_SUCCESS,
  token,
  tokenExpiration,
  refreshToken,
})

export const refreshFailure = (error: string) => ({ type: ActionType.REFRESH_FAILURE, error })

export const logoutRequest = () => ({ type: ActionType.LOGOUT })

export const setAutoLoginStatus = setter<AutoLoginStatus>(ActionType.AUTO_LOGIN_STATUS)
export const setAuthEmail = setter<string>(ActionType.SET_AUTH_EMAIL)
export const setAuthPassword = setter<string>(ActionType.SET_AUTH_PASSWORD)
export const setInAppEnrollment = setter<boolean>(ActionType.SET_IN_APP_ENROLLMENT)

export const forgotPasswordSuccess = () => ({ type: ActionType.FORGOT_PASSWORD_SUCCESS })
export const forgotPasswordFailure = (error: string) => ({ type: ActionType.FORGOT_PASSWORD_FAILURE, error })

export const resetPasswordRequest = () => ({ type: ActionType.RESET_PASSWORD_REQUEST })
export const resetPasswordSuccess = setter<string | undefined>(ActionType.RESET_PASSWORD_SUCCESS)
export const resetPasswordFailure = (error: string) => ({ type: ActionType.RESET_PASSWORD_FAILURE, error })
export const clearResetPassword = () => ({ type: ActionType.CLEAR_RESET_PASSWORD })

export const validateTokenRequest = () => ({ type: ActionType.VALIDATE_NEW_ACCOUNT_TOKEN_REQUEST })
export const validateTokenSuccess = (isTokenValid: boolean) => ({
  type: ActionType.VALIDATE_NEW_ACCOUNT_TOKEN_SUCCESS,
  isTokenValid,
})
export const validateTokenFailure = (tokenValidationError: string) => ({
  type: ActionType.VALIDATE_NEW_ACCOUNT_TOKEN_FAILURE,
  tokenValidationError,
})

export const activateAccountRequest = () => ({ type: ActionType.ACTIVATE_ACCOUNT_REQUEST })
export const activateAccountSuccess = () => ({ type: ActionType.ACTIVATE_ACCOUNT_SUCCESS })
export const activateAccountFailure = (activationError: string) => ({
  type: ActionType.ACTIVATE_ACCOUNT_FAILURE,
  activationError,
})
