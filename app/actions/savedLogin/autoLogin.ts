import { captureException } from '@zelto/platform/crashReporter'
import { type AccountType } from '@zelto/wire/session'
import { messageForLogs } from '../../api/apiError'
import { type AsyncAction } from '../../store/actions'
import { setAutoLoginStatus } from '../../store/creators/auth'
import { selectUseBiometricAuth } from '../../store/slices/appPreferences'
import { selectAccountType } from '../../store/slices/user'
import { endSession } from '../session/logout'
import { logAutoLoginEvent } from './logAutoLoginEvent'
import { logInWithBiometrics } from './logInWithBiometrics'
import { logInWithSavedToken } from './logInWithSavedToken'

/** Logs in with the login saved on the device. The callback gets the result once: the access token, or false. */
export const autoLogin =
  (callback: (token: string | false, accountType: AccountType | null) => void): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const finish = (token: string | false) => callback(token, selectAccountType(getState()))
    const handlers = { close: () => finish(false), tryAgain: () => void dispatch(autoLogin(callback)) }
    const useBiometrics = selectUseBiometricAuth(getState())
    dispatch(setAutoLoginStatus('LOADING'))
    let token: string | false | undefined
    try {
      token = await dispatch(useBiometrics ? logInWithBiometrics(handlers) : logInWithSavedToken())
    } catch (error) {
      logAutoLoginEvent('Failed Auto/Biometric Login', { status: messageForLogs(error) })
      captureException(error)
      void dispatch(endSession())
      token = false
    }
    dispatch(setAutoLoginStatus(token ? 'COMPLETE' : 'UNKNOWN'))
    if (token !== undefined) finish(token)
  }
