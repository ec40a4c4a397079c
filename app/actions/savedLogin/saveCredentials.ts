import { biometrics } from '@zelto/platform/biometrics'
import { captureException, captureMessage } from '@zelto/platform/crashReporter'
import { alert } from '@zelto/platform/dialogs'
import { secureStorage } from '@zelto/platform/secureStorage'
import { type AccountType } from '@zelto/wire/session'
import { type AsyncAction } from '../../store/actions'
import { setUseBiometricAuth } from '../../store/creators/appPreferences'
import { biometricLabel } from './biometricLabel'
import { clearStoredCredentials, storeCredentials } from './storedCredentials'

/** Resolves with the text of the button that was pressed. */
const ask = (title: string, message: string, ...buttons: string[]) =>
  new Promise<string>(resolve => {
    alert(
      title,
      message,
      buttons.map(text => ({ text, onPress: () => resolve(text) })),
    )
  })

const wantsBiometrics = async () => {
  const [hasHardware, isEnrolled] = await Promise.all([biometrics.hasHardware(), biometrics.isEnrolled()])
  if (!hasHardware || !isEnrolled) return false
  const types = await biometrics.getSupportedTypes()
  const label = biometricLabel(types)
  const [are, ways] = types.length === 1 ? ['is a', 'way'] : ['are', 'ways']
  const answer = await ask(
    `Use ${label} to secure your password?`,
    `${label} ${are} quick and secure ${ways} to access the Zelto app.`,
    'No',
    'Yes',
  )
  return answer === 'Yes'
}

/** Whether a biometric check shall guard the login. Undefined where none can be kept. */
const chooseGuard = async () => {
  try {
    if (await secureStorage.isAvailable()) return await wantsBiometrics()
    captureMessage('Secure storage not available', { level: 'warning' })
  } catch (error) {
    captureException(error)
  }
  return undefined
}

/** Keeps a login for the next start of the app. It is done once the person has answered what there is to ask. */
export const saveCredentials =
  (
    email: string,
    password: string,
    token: string,
    refreshToken?: string,
    tokenExpiration?: number,
    accountType?: AccountType,
  ): AsyncAction<Promise<void>> =>
  async dispatch => {
    const useBiometrics = await chooseGuard()
    if (useBiometrics === undefined) {
      await ask('Password not saved', 'Secure storage is not available on this phone', 'Yes')
      return dispatch(clearStoredCredentials())
    }
    dispatch(setUseBiometricAuth(useBiometrics))
    void dispatch(
      useBiometrics
        ? storeCredentials(email, password, accountType)
        : storeCredentials(email, token, accountType, refreshToken, tokenExpiration),
    )
  }
