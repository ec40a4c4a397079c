import { biometrics } from '@zelto/platform/biometrics'
import { captureException } from '@zelto/platform/crashReporter'
import { readLanguages } from '@zelto/platform/languages'
import { spokenLanguage } from '@zelto/platform/languages/spokenLanguage'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFor, intlFormatMessage } from '@zelto/utils/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { readStoredCredentials } from '../../storage/credentialEntries'
import { type AsyncAction } from '../../store/actions'
import { setAuthEmail, setAuthPassword } from '../../store/creators/auth'
import { setAccountType } from '../../store/creators/user'
import { selectIsLoggedIn } from '../../store/slices/auth'
import { login } from '../session/login'
import { biometricLabel } from './biometricLabel'
import { logAutoLoginEvent } from './logAutoLoginEvent'
import { clearStoredCredentials } from './storedCredentials'

/** What the two buttons of the dialog after a failed check do. */
interface FailedCheckHandlers {
  close: () => void
  tryAgain: () => void
}

const showFailedCheck =
  (status: string, label: MessageDescriptor, handlers: FailedCheckHandlers): AsyncAction =>
  (dispatch, getState) => {
    const biometricType = label.defaultMessage
    // A new window of Android checks again, and may have logged the person in behind this dialog.
    const isOver = () => selectIsLoggedIn(getState())
    const close = () => {
      if (isOver()) return
      logAutoLoginEvent('Closing Biometric Login', { status, biometricType })
      void dispatch(clearStoredCredentials())
      captureException(new Error('The biometric check failed'), { extra: { status } })
      handlers.close()
    }
    const tryAgain = () => {
      if (isOver()) return
      logAutoLoginEvent('Retrying Biometric Login', { status, biometricType })
      handlers.tryAgain()
    }
    showDialog({
      title: messages.biometricLoginFailedTitle,
      message: messages.biometricLoginFailed,
      values: { biometricType: intlFormatMessage(label) },
      buttons: [
        { label: messages.close, onPress: close },
        { label: messages.tryAgain, onPress: tryAgain },
      ],
      cancelable: true,
      onDismiss: close,
    })
  }

/**
 * Logs in with the saved password after a biometric check. Gives the access token or false; undefined after a failed
 * check, when a dialog asks the person whether to try again.
 */
export const logInWithBiometrics =
  (handlers: FailedCheckHandlers): AsyncAction<Promise<string | false | undefined>> =>
  async dispatch => {
    logAutoLoginEvent('Started Biometric Login')
    if (!(await biometrics.isEnrolled())) {
      logAutoLoginEvent('Not Enrolled Biometric Login')
      return false
    }
    const label = biometricLabel(await biometrics.getSupportedTypes())
    const biometricType = label.defaultMessage
    logAutoLoginEvent('Authenticating Biometric Login', { biometricType })
    const check = await biometrics.check(
      intlFormatMessage(messages.biometricPrompt),
      // Nobody has logged in yet, so this is the language of the phone, like the rest of the system's prompt.
      intlFor(spokenLanguage(readLanguages())).formatMessage(messages.cancel),
    )
    if (!check.success) {
      logAutoLoginEvent('Failed Biometric Login', { status: check.error, biometricType })
      dispatch(showFailedCheck(check.error, label, handlers))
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
