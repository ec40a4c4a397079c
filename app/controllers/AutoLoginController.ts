import { forgetAnalyticsUser } from '@zelto/platform/analytics'
import { type AccountType } from '@zelto/wire/session'
import { useEffect } from 'react'
import { autoLogin } from '../actions/savedLogin/autoLogin'
import { startTransaction, TracingTransactionNames } from '../analytics/tracing'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT, FULL_LOADING_USER_DATA_ROOT } from '../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService as showRoot } from '../navigation/setRoot'
import { type AsyncAction } from '../store/actions'
import { useDispatch } from '../store/hooks'
import { selectCredentialsSaved, selectShouldAutoLogin } from '../store/slices/appPreferences'
import { selectLoggedOutAt } from '../store/slices/auth'
import { selectLastPerson } from '../store/slices/notifications'

/**
 * Called if nobody could be logged in automatically. Somebody else may be using the app now, and what they do must not be counted
 * for the person who was logged in last.
 */
const forgetLastAnalyticsUser = (): AsyncAction => (_dispatch, getState) => {
  const hadUser = !!selectLastPerson(getState())
  // After a logout, the analytics have already forgotten the person.
  const hasLoggedOut = !!selectLoggedOutAt(getState())
  if (hadUser && !hasLoggedOut) forgetAnalyticsUser()
}

const openLoadingScreen = (accountType: AccountType | null) => {
  const loadingRoot =
    accountType === 'applicant' ? FULL_LOADING_ENROLLMENT_DATA_ROOT : FULL_LOADING_USER_DATA_ROOT
  void showRoot(loadingRoot)
}

const logInAutomatically = (): AsyncAction => (dispatch, getState) => {
  // A saved login isn't used if the person has turned "Remember Me" off since, for example.
  const isLoginSaved = selectCredentialsSaved(getState())
  if (!isLoginSaved || !selectShouldAutoLogin(getState())) {
    dispatch(forgetLastAnalyticsUser())
    return
  }
  startTransaction({ name: TracingTransactionNames.auto_login })
  void dispatch(
    autoLogin((token, accountType) => {
      if (token) openLoadingScreen(accountType)
      else dispatch(forgetLastAnalyticsUser())
    }),
  )
}

/**
 * Belongs to the Login screen. If the person has chosen "Remember Me", they are logged in as soon as that screen opens, and get to
 * the screen that loads their data. If that fails, they stay at Login.
 */
export const AutoLoginController = () => {
  const dispatch = useDispatch()
  useEffect(() => dispatch(logInAutomatically()), [dispatch])
  return null
}
