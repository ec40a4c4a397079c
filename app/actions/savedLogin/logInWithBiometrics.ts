import { biometrics } from '@zelto/platform/biometrics'
import { captureException } from '@zelto/platform/crashReporter'
import { alert } from '@zelto/platform/dialogs'
import { readStoredCredentials } from '../../storage/credentialEntries'
import { type AsyncAction } from '../../store/actions'
import { setAuthEmail, setAuthPassword } from '../../store/creators/auth'
import { setAccountType } from '../../store/creators/user'
import { login } from '../session/login'
import { biometricLabel } from './biometricLabel'
import { logAutoLoginEvent } from './logAutoLoginEvent'
import { clearStoredCredentials } from './storedCredentials'

/** What follows a failed check, as the person decides. */
interface Ways {
  close: () => void
  tryAgain: () => void
}

const askHowToGoOn =
  (status: string, biometricType: string, ways: Ways): AsyncAction =>
  dispatch => {
    const close = () => {
      logAutoLoginEvent('Closing Biometric Login', { status, biometricType })
      void dispatch(clearStoredCredentials())
      captureException(new Error('The biometric check failed'), { extra: { status } })
      ways.close()
    }
    const tryAgain = () => {
      logAutoLoginEvent('Retrying Biometric Login', { status, biometricType })
      ways.tryAgain()
    }
    alert(
      'Login interrupted',
      `${biometricType} Login couldn't be completed.`,
      [
        { text: 'Close', onPress: close },
        { text: 'Try Again', onPress: tryAgain },
      ],
      { cancelable: true, onDismiss: close },
    )
  }

/** Logs in with the saved password. Gives the access token, false, or nothing while the person is asked how to go on. */
export const logInWithBiometrics =
  (ways: Ways): AsyncAction<Promise<string | false | undefined>> =>
  async dispatch => {
    logAutoLoginEvent('Started Biometric Login')
    if (!(await biometrics.isEnrolled())) {
      logAutoLoginEvent('Not Enrolled Biometric Login')
      return false
    }
    const biometricType = biometricLabel(await biometrics.getSupportedTypes())
    logAutoLoginEvent('Authenticating Biometric Login', { biometricType })
    const check = await biometrics.check('Log in to the Zelto app')
    if (!check.success) {
      logAutoLoginEvent('Failed Biometric Login', { status: check.error, biometricType })
      dispatch(askHowToGoOn(check.error, biometricType, ways))
      return undefined
    }
    logAutoLoginEvent('Success Biometric Login', { biometricType })
    const { username = '', secret = '', accountType = 'patient' } = await readStoredCredentials()
    dispatch(setAuthEmail(username))
    dispatch(setAuthPassword(secret))
    dispatch(setAccountType(accountType))
    const { token } = await dispatch(login(username, secret))
    return token ?? false
  }
