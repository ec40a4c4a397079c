import { setRoot } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { validateEmail } from '@zelto/utils/validation'
import { type AccountType } from '@zelto/wire/session'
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
import { storeWebCredentials as saveInPasswordManager } from '../savedLogin/storeWebCredentials'
import { login } from './login'

/** Returns whether the login form can be sent. If not, the store has the error to show. */
export const validateLoginForm =
  (email: string, password: string): AsyncAction<boolean> =>
  dispatch => {
    const error =
      (!validateEmail(email) && messages.enterValidEmail) || (!password && messages.enterValidPassword)
    if (error) dispatch(authFailure(intlFormatMessage(error)))
    return !error
  }

export const logFailedLogin = () =>
  logEventLogin({ screen_name: 'login', screen_path: '/login', status: ANALYTICS_FAIL })

/** Opens the screen that loads the person's data. */
const openLoadingScreen = async (accountType?: AccountType) => {
  // `setRoot` doesn't tell the router. For applicants, it keeps the layout of the Login screen until their data is loaded.
  if (accountType === 'applicant') void setRoot(selectInitial(FULL_LOADING_ENROLLMENT_DATA_ROOT))
  else await setRootWithPropsAndUpdateNavigationService(FULL_LOADING_USER_DATA_ROOT)
}

/**
 * Submits the form of the Login screen. Returns whether the person is logged in; if not, the store has the error to show.
 *
 * With "Remember Me" the app saves the login, and uses it at its next start (`saveCredentials`). Some accounts forbid that.
 */
export const handleLogin =
  (email: string, password: string): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(clearResetPassword())
    const rememberMe = selectShouldAutoLogin(getState())
    if (!dispatch(validateLoginForm(email, password))) return false

    startTransaction({ name: TracingTransactionNames.login })
    const {
      token,
      refresh_token: refreshToken,
      token_expiration: tokenExpiration,
      account_type: accountType,
      no_auto_login: isRememberMeForbidden,
    } = await dispatch(login(email, password))
    if (!token) {
      logFailedLogin()
      return false
    }

    if (rememberMe && !isRememberMeForbidden)
      await dispatch(saveCredentials({ email, password, token, refreshToken, tokenExpiration, accountType }))
    await openLoadingScreen(accountType)
    // Needs no "Remember Me": iOS only gives the password to the app when the person chooses it from the password manager.
    void saveInPasswordManager(email, password)
    return true
  }
