import { captureException } from '@zelto/platform/crashReporter'
import { type AccountType } from '@zelto/wire/session'
import { messageForLogs } from '../../api/apiError'
import { type AsyncAction } from '../../store/actions'
import { setAutoLoginStatus } from '../../store/creators/auth'
import { selectUseBiometricAuth } from '../../store/slices/appPreferences'
import { selectAccountType } from '../../store/slices/user'
import { endSession } from '../session/logout'
import { logAutoLoginEvent } from './logAutoLoginEvent'
import { type AutoLoginResult, logInWithBiometrics } from './logInWithBiometrics'
import { logInWithSavedToken } from './logInWithSavedToken'
import { offerAnotherCheck } from './offerAnotherCheck'

/** Uses the password after a biometric check if the person has chosen that, and otherwise the saved tokens. */
const attemptLogin = (): AsyncAction<Promise<AutoLoginResult>> => async (dispatch, getState) => {
  try {
    if (selectUseBiometricAuth(getState())) return await dispatch(logInWithBiometrics())
    return { token: await dispatch(logInWithSavedToken()) }
  } catch (error) {
    logAutoLoginEvent('Failed Auto/Biometric Login', { status: messageForLogs(error) })
    captureException(error)
    // A refused login or a lost connection doesn't throw. So the phone can't read what it has saved, and would fail again at the
    // next start. The end of the session also deletes the saved login.
    void dispatch(endSession())
    return { token: false }
  }
}

/**
 * Logs in with the login that is saved on the phone. `callback` receives the result once: the access token and the type of the
 * account, or false if the person has to use the login form. After a failed biometric check that may take a while, because a
 * dialog asks whether to try again.
 */
export const autoLogin =
  (callback: (token: string | false, accountType: AccountType | null) => void): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const finish = (token: string | false) => callback(token, selectAccountType(getState()))
    dispatch(setAutoLoginStatus('LOADING'))
    const { token, failedCheck } = await dispatch(attemptLogin())
    dispatch(setAutoLoginStatus(token ? 'COMPLETE' : 'UNKNOWN'))

    if (failedCheck) {
      const onTryAgain = () => void dispatch(autoLogin(callback))
      dispatch(offerAnotherCheck(failedCheck, { onTryAgain, onClose: () => finish(false) }))
      return
    }
    finish(token)
  }
