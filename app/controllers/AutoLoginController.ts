import { useEffect } from 'react'
import { autoLogin } from '../actions/savedLogin/autoLogin'
import { startTransaction, TracingTransactionNames } from '../analytics/tracing'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT, FULL_LOADING_USER_DATA_ROOT } from '../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { type AsyncAction } from '../store/actions'
import { useDispatch } from '../store/hooks'
import { selectCredentialsSaved, selectShouldAutoLogin } from '../store/slices/appPreferences'

const startAutoLogin = (): AsyncAction => (dispatch, getState) => {
  if (!selectCredentialsSaved(getState()) || !selectShouldAutoLogin(getState())) return
  startTransaction({ name: TracingTransactionNames.auto_login })
  void dispatch(
    autoLogin((token, accountType) => {
      if (token)
        void setRootWithPropsAndUpdateNavigationService(
          accountType === 'applicant' ? FULL_LOADING_ENROLLMENT_DATA_ROOT : FULL_LOADING_USER_DATA_ROOT,
        )
    }),
  )
}

/** Logs in with the saved login each time that Login is mounted, if the person has chosen "Remember Me". */
export const AutoLoginController = () => {
  const dispatch = useDispatch()
  useEffect(() => dispatch(startAutoLogin()), [dispatch])
  return null
}
