import { type AccountType } from '@zelto/wire/session'
import { ActionType } from '../actionTypes'
import { creator, setter } from '../creator'

type AutoLoginStatus = 'IDLE' | 'LOADING' | 'COMPLETE' | 'UNKNOWN'

export const authRequest = creator(ActionType.AUTH_REQUEST)

/** `tokenExpiration` is in whole seconds since the epoch. */
export const authSuccess = creator(
  ActionType.AUTH_SUCCESS,
  (token: string | null, tokenExpiration: number | null = null, refreshToken: string | null = null) => ({
    token,
    tokenExpiration,
    refreshToken,
  }),
)

export const authFailure = creator(ActionType.AUTH_FAILURE, (error: string) => ({ error }))

export const loginSuccess = creator(
  ActionType.LOGIN_SUCCESS,
  ({
    userId,
    zeltoId,
    accountType = 'patient',
  }: {
    userId?: number
    zeltoId?: string
    accountType?: AccountType
  }) => ({ userId, zeltoId, accountType }),
)

/**
 * Somebody has logged in or signed up. `person` is their id, or empty if it isn't known yet. `isSame` tells whether they were
 * also the last person who used this phone.
 */
export const personLoggedIn = creator(
  ActionType.PERSON_ARRIVED,
  (person: string | number, isSame: boolean) => ({ person, isSame }),
)

export const refreshRequest = creator(ActionType.REFRESH_REQUEST)
export const refreshSuccess = creator(
  ActionType.REFRESH_SUCCESS,
  (token: string, tokenExpiration: number, refreshToken: string) => ({
    token,
    tokenExpiration,
    refreshToken,
  }),
)
export const refreshFailure = creator(ActionType.REFRESH_FAILURE, (error: string) => ({ error }))
/** The back end has refused to renew the session's tokens, after a request had given up waiting for that. */
export const refreshRefusedLate = creator(ActionType.REFRESH_REFUSED_LATE)

/** The end of a session. `reason` is "end" if it has ended by itself, for example because its token is no longer accepted. */
export const logoutRequest = creator(ActionType.LOGOUT, (reason: 'logout' | 'end' = 'logout') => ({ reason }))

export const setAutoLoginStatus = setter<AutoLoginStatus>(ActionType.AUTO_LOGIN_STATUS)
export const setAuthEmail = setter<string>(ActionType.SET_AUTH_EMAIL)
export const setAuthPassword = setter<string>(ActionType.SET_AUTH_PASSWORD)
export const setInAppEnrollment = setter<boolean>(ActionType.SET_IN_APP_ENROLLMENT)

export const forgotPasswordSuccess = creator(ActionType.FORGOT_PASSWORD_SUCCESS)
export const forgotPasswordFailure = creator(ActionType.FORGOT_PASSWORD_FAILURE, (error: string) => ({
  error,
}))

export const resetPasswordRequest = creator(ActionType.RESET_PASSWORD_REQUEST)
export const resetPasswordSuccess = setter<string | undefined>(ActionType.RESET_PASSWORD_SUCCESS)
export const resetPasswordFailure = creator(ActionType.RESET_PASSWORD_FAILURE, (error: string) => ({ error }))
export const clearResetPassword = creator(ActionType.CLEAR_RESET_PASSWORD)

export const validateTokenRequest = creator(ActionType.VALIDATE_NEW_ACCOUNT_TOKEN_REQUEST)
export const validateTokenSuccess = creator(
  ActionType.VALIDATE_NEW_ACCOUNT_TOKEN_SUCCESS,
  (isTokenValid: boolean) => ({ isTokenValid }),
)
export const validateTokenFailure = creator(
  ActionType.VALIDATE_NEW_ACCOUNT_TOKEN_FAILURE,
  (tokenValidationError: string) => ({ tokenValidationError }),
)

export const activateAccountRequest = creator(ActionType.ACTIVATE_ACCOUNT_REQUEST)
export const activateAccountSuccess = creator(ActionType.ACTIVATE_ACCOUNT_SUCCESS)
export const activateAccountFailure = creator(
  ActionType.ACTIVATE_ACCOUNT_FAILURE,
  (activationError: string) => ({ activationError }),
)
