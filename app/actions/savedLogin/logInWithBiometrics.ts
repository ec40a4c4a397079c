import { biometrics } from '@zelto/platform/biometrics'
import { readLanguages } from '@zelto/platform/languages'
import { spokenLanguage } from '@zelto/platform/languages/spokenLanguage'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFor, intlFormatMessage } from '@zelto/utils/messages'
import { readStoredCredentials } from '../../storage/credentialEntries'
import { type AsyncAction } from '../../store/actions'
import { setAuthEmail, setAuthPassword } from '../../store/creators/auth'
import { setAccountType } from '../../store/creators/user'
import { login } from '../session/login'
import { biometricLabel } from './biometricLabel'
import { logAutoLoginEvent } from './logAutoLoginEvent'

/** A biometric check that the phone has refused or the person has cancelled. */
export interface FailedCheck {
  /** Why, in the words of `@zelto/platform/biometrics`. */
  status: string
  /** The name of the check, such as "Face ID". */
  label: MessageDescriptor
}

export interface AutoLoginResult {
  /** The access token, or false if nobody could be logged in. */
  token: string | false
  /** Set if nobody could be logged in because of the biometric check. */
  failedCheck?: FailedCheck
}

/** Sends the saved password. If it is wrong or missing, the Login screen shows its form. */
const logInWithSavedPassword = (): AsyncAction<Promise<string | false>> => async dispatch => {
  const { username, secret: password, accountType = 'patient' } = await readStoredCredentials()
  // As on a new phone: it gets the preferences from a backup of the former one, but not the saved login.
  if (!username || !password) return false

  // Fills in the form of the Login screen.
  dispatch(setAuthEmail(username))
  dispatch(setAuthPassword(password))
  dispatch(setAccountType(accountType))
  const { token } = await dispatch(login(username, password))
  return token ?? false
}

/** Checks the person's face or finger, and then logs them in with the saved password. */
export const logInWithBiometrics = (): AsyncAction<Promise<AutoLoginResult>> => async dispatch => {
  logAutoLoginEvent('Started Biometric Login')
  if (!(await biometrics.isEnrolled())) {
    logAutoLoginEvent('Not Enrolled Biometric Login')
    return { token: false }
  }

  const label = biometricLabel(await biometrics.getSupportedTypes())
  const biometricType = label.defaultMessage
  logAutoLoginEvent('Authenticating Biometric Login', { biometricType })
  const check = await biometrics.check(
    intlFormatMessage(messages.biometricPrompt),
    // In the language of the phone, like the rest of the system's prompt. The person's own language isn't known before the login.
    intlFor(spokenLanguage(readLanguages())).formatMessage(messages.cancel),
  )
  if (!check.success) {
    logAutoLoginEvent('Failed Biometric Login', { status: check.error, biometricType })
    return { token: false, failedCheck: { status: check.error, label } }
  }

  logAutoLoginEvent('Success Biometric Login', { biometricType })
  return { token: await dispatch(logInWithSavedPassword()) }
}
