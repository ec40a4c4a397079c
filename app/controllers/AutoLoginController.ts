import { forgetAnalyticsUser } from '@zelto/platform/analytics'
import { useEffect } from 'react'
import { autoLogin } from '../actions/savedLogin/autoLogin'
import { startTransaction, TracingTransactionNames } from '../analytics/tracing'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT, FULL_LOADING_USER_DATA_ROOT } from '../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { type AsyncAction } from '../store/actions'
import { useDispatch } from '../store/hooks'
import { selectCredentialsSaved, selectShouldAutoLogin } from '../store/slices/appPreferences'
import { selectLoggedOutAt } from '../store/slices/auth'
import { selectLastPerson } from '../store/slices/notifications'

/**
 * The app has started and logs nobody in: whoever uses it now may be another person. Nothing else is cleared before it is
 * known who that is. After a logout it is all done.
 */
const forgetLastPerson = (): AsyncAction => (_dispatch, getState) => {
  if (selectLastPerson(getState()) && !selectLoggedOutAt(getState())) forgetAnalyticsUser()
}

const startAutoLogin = (): AsyncAction => (dispatch, getState) => {
  if (!selectCredentialsSaved(getState()) || !selectShouldAutoLogin(getState())) {
    dispatch(forgetLastPerson())
    return
  }
  startTransaction({ name: TracingTransactionNames.auto_login })
  void dispatch(
    autoLogin((token, accountType) => {
      if (token)
        void setRootWithPropsAndUpdateNavigationService(
          accountType === 'applicant' ? FULL_LOADING_ENROLLMENT_DATA_ROOT : FULL_LOADING_USER_DATA_ROOT,
        )
      else dispatch(forgetLastPerson())
    }),
  )
}

/** Logs in with the saved login each time that Login is mounted, if the person has chosen "Remember Me". */
export const AutoLoginController = () => {
  const dispatch = useDispatch()
  useEffect(() => dispatch(startAutoLogin()), [dispatch])
  return null
}
