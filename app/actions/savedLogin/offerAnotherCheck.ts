import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { type AsyncAction } from '../../store/actions'
import { selectIsLoggedIn } from '../../store/slices/auth'
import { logAutoLoginEvent } from './logAutoLoginEvent'
import { type FailedCheck } from './logInWithBiometrics'
import { clearStoredCredentials } from './storedCredentials'

interface Handlers {
  onTryAgain: () => void
  onClose: () => void
}

/**
 * Opens a dialog after a failed biometric check, in which the person can repeat the check. If they close it, the saved password
 * is deleted, and they have to type it from then on.
 */
export const offerAnotherCheck =
  ({ status, label }: FailedCheck, { onTryAgain, onClose }: Handlers): AsyncAction =>
  (dispatch, getState) => {
    const properties = { status, biometricType: label.defaultMessage }

    // Android can close the app's window and open another one while this dialog is still there. The Login screen in the new
    // window starts its own check. Once that has logged the person in, the buttons of this dialog must do nothing.
    const isLoggedIn = () => selectIsLoggedIn(getState())

    const close = () => {
      if (isLoggedIn()) return
      logAutoLoginEvent('Closing Biometric Login', properties)
      void dispatch(clearStoredCredentials())
      captureException(new Error('The biometric check failed'), { extra: { status } })
      onClose()
    }
    const tryAgain = () => {
      if (isLoggedIn()) return
      logAutoLoginEvent('Retrying Biometric Login', properties)
      onTryAgain()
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
