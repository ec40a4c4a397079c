import { captureMessage } from '@zelto/platform/crashReporter'
import { type ReactNode, useCallback, useEffect, useState } from 'react'
import { getUserProfile } from '../../actions/profile/getUserProfile'
import { logout } from '../../actions/session/logout'
import { getCommonProperties, logAuthEvent } from '../../analytics/events'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { FetchingStatus } from '../../store/fetchingStatus'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectAuthToken } from '../../store/slices/auth'
import { selectUserFetchStatus } from '../../store/slices/user'
import { clearLocalData } from './clearLocalData'
import { ProfileNotLoaded } from './ProfileNotLoaded'
import { useLoadCount } from './useLoadCount'

/** How many loads may fail before the app stops, both after the login and after "Try Again". */
const MAX_ATTEMPTS = 2

const log = (event: string) => logAuthEvent(event, getCommonProperties('loading_patient_data'))

interface Props {
  /** The access token. After a logout it is null, and nothing more is loaded. */
  token: string | null
  userFetchStatus: FetchingStatus
  getUserProfile: (showAlert: boolean, resetCache: boolean) => void
  logOut: () => void
  /** Shown instead of the spinner. */
  children?: ReactNode
}

/**
 * Loads the patient's profile after the login, and shows a spinner until that has succeeded. After two failed loads the person can
 * press "Try Again", which allows two more. If those fail, too, the person is asked to start the app again.
 */
export const LoadingPatientDataInterstitial = ({
  token,
  userFetchStatus,
  getUserProfile,
  logOut,
  children,
}: Props) => {
  const loadCount = useLoadCount(userFetchStatus)
  const [maxLoadCount, setMaxLoadCount] = useState(MAX_ATTEMPTS)
  const hasLoadFailed = userFetchStatus === FetchingStatus.ERROR

  const canLoad = token !== null && (hasLoadFailed || userFetchStatus === FetchingStatus.IDLE)
  const shouldLoad = canLoad && loadCount < maxLoadCount
  useEffect(() => {
    const showAlert = false
    const resetCache = true
    if (shouldLoad) getUserProfile(showAlert, resetCache)
  }, [shouldLoad, getUserProfile])

  useEffect(() => {
    if (userFetchStatus === FetchingStatus.LOADED) log('Post-Login Fetch Success')
  }, [userFetchStatus])

  const hasPressedTryAgain = maxLoadCount > MAX_ATTEMPTS
  const latestFailure = hasPressedTryAgain ? 'final' : 'first'
  const failure = hasLoadFailed && loadCount >= maxLoadCount ? latestFailure : 'none'
  useEffect(() => {
    if (failure === 'none') return
    // Despite its name, analytics expects this event after both failures.
    log('Post-Login Fetch Failed Initial')
    captureMessage('Post-login fetch failed', {
      extra: { attemptedUserProfileLoads: MAX_ATTEMPTS, userFetchStatus: FetchingStatus.ERROR },
    })
    if (failure === 'first') return

    log('Post-Login Fetch Failed Final')
    // Damaged data on the phone may be the reason. If it was only the connection, nothing important is lost: the saved login and
    // everything that the person has entered stay.
    void clearLocalData()
  }, [failure])

  const tryAgain = () => {
    log('Post-Login Fetch Failed Retry')
    // Starts the next load, because `shouldLoad` becomes true.
    setMaxLoadCount(loadCount + MAX_ATTEMPTS)
  }

  if (failure === 'none') return children || <PATabLoadingOverlay />
  return <ProfileNotLoaded isFinal={failure === 'final'} onTryAgain={tryAgain} onLogOut={logOut} />
}

/** The same component with its data and functions from the store. */
const ConnectedInterstitial = ({ children }: Pick<Props, 'children'>) => {
  const dispatch = useDispatch()
  return (
    <LoadingPatientDataInterstitial
      token={useSelector(selectAuthToken)}
      userFetchStatus={useSelector(selectUserFetchStatus)}
      getUserProfile={useCallback(
        (showAlert, resetCache) => void dispatch(getUserProfile(showAlert, resetCache)),
        [dispatch],
      )}
      logOut={() => void dispatch(logout())}
    >
      {children}
    </LoadingPatientDataInterstitial>
  )
}

export default ConnectedInterstitial
