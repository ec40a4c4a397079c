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

interface Credentials {
  username: string
  /** The password if a biometric check protects the login, otherwise the access token (`saveCredentials`). */
  secret: string
  accountType?: AccountType
  /** Only for an access token, together with `tokenExpiration`. */
  refreshToken?: string
  /** In whole seconds since the epoch. */
  tokenExpiration?: number
}

/** Writes a login into the phone's secure storage, and records in the store whether that has worked. Never rejects. */
export const storeCredentials =
  ({ refreshToken, tokenExpiration, ...credentials }: Credentials): AsyncAction<Promise<void>> =>
  async dispatch => {
    const refreshFields =
      refreshToken && tokenExpiration ? { refreshToken, tokenExpiration: String(tokenExpiration) } : {}
    try {
      // Earlier versions of the app have stored logins in a way that puts them into backups, and overwriting wouldn't change that.
      await deleteStoredCredentials()
      await writeStoredCredentials({ ...credentials, ...refreshFields })
      dispatch(setCredentialsSaved(true))
    } catch (error) {
      dispatch(setCredentialsSaved(false))
      captureException(error)
    }
  }

/**
 * Deletes the saved login, empties the login form and turns off "Remember Me". If the login can't be deleted, all of that stays
 * as it was, and the error is reported. Never rejects.
 */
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

/**
 * Deletes the saved login unless it belongs to this e-mail address. Called during a login: the form and "Remember Me" are those
 * of the person who is logging in, so they stay. Never rejects.
 */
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
