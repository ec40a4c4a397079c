import { biometrics } from '@zelto/platform/biometrics'
import { captureException, captureMessage } from '@zelto/platform/crashReporter'
import { secureStorage } from '@zelto/platform/secureStorage'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { type AccountType } from '@zelto/wire/session'
import { type AsyncAction } from '../../store/actions'
import { setUseBiometricAuth } from '../../store/creators/appPreferences'
import { biometricLabel } from './biometricLabel'
import { clearStoredCredentials, storeCredentials } from './storedCredentials'

const offerBiometrics = async () => {
  const [hasHardware, isEnrolled] = await Promise.all([biometrics.hasHardware(), biometrics.isEnrolled()])
  if (!hasHardware || !isEnrolled) return false
  const types = await biometrics.getSupportedTypes()
  return new Promise<boolean>(resolve =>
    showDialog({
      title: messages.biometricOfferTitle,
      message: messages.biometricOffer,
      values: { biometricType: intlFormatMessage(biometricLabel(types)), types: types.length },
      buttons: [
        { label: messages.no, onPress: () => resolve(false) },
        { label: messages.yes, onPress: () => resolve(true) },
      ],
    }),
  )
}

/** Whether a biometric check protects the saved login; undefined if the device can't save one safely. */
const shouldUseBiometrics = async () => {
  try {
    if (await secureStorage.isAvailable()) return await offerBiometrics()
    captureMessage('Secure storage not available', { level: 'warning' })
  } catch (error) {
    captureException(error)
  }
  return undefined
}

/** Saves a login for the next start of the app. Resolves once the person has answered the dialogs. */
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
    const useBiometrics = await shouldUseBiometrics()
    if (useBiometrics === undefined) {
      await new Promise<void>(resolve =>
        showDialog({
          title: messages.passwordNotSavedTitle,
          message: messages.passwordNotSaved,
          buttons: [{ label: messages.yes, onPress: resolve }],
        }),
      )
      return dispatch(clearStoredCredentials())
    }
    dispatch(setUseBiometricAuth(useBiometrics))
    void dispatch(
      useBiometrics
        ? storeCredentials(email, password, accountType)
        : storeCredentials(email, token, accountType, refreshToken, tokenExpiration),
    )
  }
