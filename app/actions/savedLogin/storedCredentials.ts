import { captureException } from '@zelto/platform/crashReporter'
import { type AccountType } from '@zelto/wire/session'
import {
  deleteStoredCredentials,
  readStoredCredentials,
  writeStoredCredentials,
} from '../../storage/credentialEntries'
import { type AsyncAction } from '../../store/actions'
import { setAutoLogin, setCredentialsSaved, setUseBiometricAuth } from '../../store/creators/appPreferences'
import { setAuthEmail, setAuthPassword } from '../../store/creators/auth'

/** `secret` is an access token with its refresh token and expiration, or a password without them. */
export const storeCredentials =
  (
    username: string,
    secret: string,
    accountType?: AccountType,
    refreshToken?: string,
    tokenExpiration?: number,
  ): AsyncAction<Promise<void>> =>
  async dispatch => {
    const refreshFields =
      refreshToken && tokenExpiration ? { refreshToken, tokenExpiration: String(tokenExpiration) } : {}
    try {
      await writeStoredCredentials({ username, secret, accountType, ...refreshFields })
      dispatch(setCredentialsSaved(true))
    } catch (error) {
      dispatch(setCredentialsSaved(false))
      captureException(error)
    }
  }

export const clearStoredCredentials = (): AsyncAction<Promise<void>> => async dispatch => {
  try {
    await deleteStoredCredentials()
    dispatch(setUseBiometricAuth(false))
    dispatch(setCredentialsSaved(false))
    dispatch(setAuthEmail(''))
    dispatch(setAuthPassword(''))
    dispatch(setAutoLogin(false))
  } catch (error) {
    captureException(error)
  }
}

/** Whoever has just logged in keeps their own saved login, and the choice to be remembered. Never rejects. */
export const clearCredentialsOfOthers =
  (email: string): AsyncAction<Promise<void>> =>
  async dispatch => {
    try {
      const { username } = await readStoredCredentials()
      if (!username || username === email) return
      await deleteStoredCredentials()
      dispatch(setUseBiometricAuth(false))
      dispatch(setCredentialsSaved(false))
    } catch (error) {
      captureException(error)
    }
  }
