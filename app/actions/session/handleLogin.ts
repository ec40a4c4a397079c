import { setRoot } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { validateEmail } from '@zelto/utils/validation'
import { logEventLogin } from '../../analytics/events'
import { startTransaction, TracingTransactionNames } from '../../analytics/tracing'
import { ANALYTICS_FAIL } from '../../analytics/vocabulary'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT, FULL_LOADING_USER_DATA_ROOT } from '../../navigation/layouts'
import { selectInitial } from '../../navigation/rootLayout'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { type AsyncAction } from '../../store/actions'
import { authFailure, clearResetPassword } from '../../store/creators/auth'
import { selectShouldAutoLogin } from '../../store/slices/appPreferences'
import { saveCredentials } from '../savedLogin/saveCredentials'
import { storeWebCredentials } from '../savedLogin/storeWebCredentials'
import { login } from './login'

/** Whether the form can be sent. If not, the store gets the error to show. */
export const validateLoginForm =
  (email: string, password: string): AsyncAction<boolean> =>
  dispatch => {
    const fault =
      (!validateEmail(email) && messages.enterValidEmail) || (!password && messages.enterValidPassword)
    if (fault) dispatch(authFailure(intlFormatMessage(fault)))
    return !fault
  }

export const logFailedLogin = () =>
  logEventLogin({ screen_name: 'login', screen_path: '/login', status: ANALYTICS_FAIL })

/** Submits the login form. Gives true once the person is logged in and the next screen is set. */
export const handleLogin =
  (email: string, password: string): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(clearResetPassword())
    const isRemembered = selectShouldAutoLogin(getState())
    if (!dispatch(validateLoginForm(email, password))) return false
    startTransaction({ name: TracingTransactionNames.login })
    try {
      const result = await dispatch(login(email, password))
      const { token, account_type } = result
      if (!token) throw new Error('Nobody is logged in')
      if (isRemembered && !result.no_auto_login)
        await dispatch(
          saveCredentials(
            email,
            password,
            token,
            result.refresh_token,
            result.token_expiration,
            account_type,
          ),
        )
      if (account_type === 'applicant') void setRoot(selectInitial(FULL_LOADING_ENROLLMENT_DATA_ROOT))
      else await setRootWithPropsAndUpdateNavigationService(FULL_LOADING_USER_DATA_ROOT)
      void storeWebCredentials(email, password)
      return true
    } catch {
      logFailedLogin()
      return false
    }
  }
