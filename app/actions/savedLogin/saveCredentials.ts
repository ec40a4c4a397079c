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

/** Asks whether face or finger should protect the saved login, if the phone can check them. Returns the answer. */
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

type Protection = 'biometrics' | 'none' | 'unavailable'

/** Decides how to protect the saved login. "unavailable": the phone can't store one safely, or can't tell. */
const chooseProtection = async (): Promise<Protection> => {
  try {
    if (await secureStorage.isAvailable()) return (await offerBiometrics()) ? 'biometrics' : 'none'
    captureMessage('Secure storage not available', { level: 'warning' })
  } catch (error) {
    captureException(error)
  }
  return 'unavailable'
}

/**
 * Opens a dialog that only informs, and resolves when the person has closed it. The wording of the app has a single button "Yes"
 * here, although nothing is asked.
 */
const explainNotSaved = () =>
  new Promise<void>(resolve =>
    showDialog({
      title: messages.passwordNotSavedTitle,
      message: messages.passwordNotSaved,
      buttons: [{ label: messages.yes, onPress: resolve }],
    }),
  )

interface Login {
  email: string
  password: string
  token: string
  refreshToken?: string
  /** In whole seconds since the epoch. */
  tokenExpiration?: number
  accountType?: AccountType
}

/**
 * Saves a login, so that the app can log the person in at its next start (`autoLogin`). The password is only stored if a
 * biometric check protects it; otherwise the tokens are. Resolves when the person has answered the dialogs. Never rejects.
 */
export const saveCredentials =
  ({
    email,
    password,
    token,
    refreshToken,
    tokenExpiration,
    accountType,
  }: Login): AsyncAction<Promise<void>> =>
  async dispatch => {
    const protection = await chooseProtection()
    if (protection === 'unavailable') {
      await explainNotSaved()
      await dispatch(clearStoredCredentials())
      return
    }

    dispatch(setUseBiometricAuth(protection === 'biometrics'))
    void dispatch(
      protection === 'biometrics'
        ? storeCredentials({ username: email, secret: password, accountType })
        : storeCredentials({ username: email, secret: token, accountType, refreshToken, tokenExpiration }),
    )
  }
