import { captureMessage } from '@zelto/platform/crashReporter'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { type ReactNode, useCallback, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { getUserProfile } from '../../actions/profile/getUserProfile'
import { logout } from '../../actions/session/logout'
import { getCommonProperties, logAuthEvent } from '../../analytics/events'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { FetchingStatus } from '../../store/fetchingStatus'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectAuthToken } from '../../store/slices/auth'
import { selectUserFetchStatus } from '../../store/slices/user'
import { clearLocalData } from './clearLocalData'

const styles = StyleSheet.create({
  screen: { justifyContent: 'center', gap: Space[6] },
  text: { textAlign: 'center' },
})

const MAX_ATTEMPTS = 2

const log = (event: string) => logAuthEvent(event, getCommonProperties('loading_patient_data'))

/** How often the profile was requested, and a function that sets this count to zero. */
const useAttempts = (status: FetchingStatus) => {
  const [{ attempts, last }, set] = useState({ attempts: 0, last: status })
  if (status !== last)
    set({ attempts: status === FetchingStatus.LOADING ? attempts + 1 : attempts, last: status })
  return [attempts, () => set({ attempts: 0, last: status })] as const
}

interface Props {
  token: string | null
  userFetchStatus: FetchingStatus
  getUserProfile: (showAlert: boolean, resetCache: boolean) => void
  logOut: () => void
  /** Takes the place of the spinner. */
  children?: ReactNode
}

/** Requests the profile up to twice, and up to twice again when the person presses "Try Again". */
export const LoadingPatientDataInterstitial = ({
  token,
  userFetchStatus,
  getUserProfile,
  logOut,
  children,
}: Props) => {
  const [attempts, resetAttempts] = useAttempts(userFetchStatus)
  const [hasRetried, setRetried] = useState(false)
  const isIdle = userFetchStatus === FetchingStatus.IDLE || userFetchStatus === FetchingStatus.ERROR
  const hasFailed = userFetchStatus === FetchingStatus.ERROR && attempts >= MAX_ATTEMPTS

  const shouldFetch = token !== null && isIdle && attempts < MAX_ATTEMPTS
  useEffect(() => {
    if (shouldFetch) getUserProfile(false, true)
  }, [shouldFetch, getUserProfile])

  useEffect(() => {
    if (userFetchStatus === FetchingStatus.LOADED) log('Post-Login Fetch Success')
  }, [userFetchStatus])

  useEffect(() => {
    if (!hasFailed) return
    log('Post-Login Fetch Failed Initial')
    captureMessage('Post-login fetch failed', {
      extra: { attemptedUserProfileLoads: MAX_ATTEMPTS, userFetchStatus: FetchingStatus.ERROR },
    })
  }, [hasFailed])

  const isFinal = hasFailed && hasRetried
  useEffect(() => {
    if (!isFinal) return
    log('Post-Login Fetch Failed Final')
    void clearLocalData()
  }, [isFinal])

  if (!hasFailed) return children || <PATabLoadingOverlay />
  return (
    <ContentColumn style={styles.screen}>
      <UnseenHeading message={messages.profileNotLoaded} />
      <AppText
        accessibilityRole="alert"
        message={isFinal ? messages.connectionStillFails : messages.connectionFailed}
        style={styles.text}
      />
      {isFinal ? (
        // With a saved login the next start may end here again.
        <AppButton type="secondary" labelMessage={messages.logOut} onPress={logOut} />
      ) : (
        <AppButton
          type="secondary"
          labelMessage={messages.tryAgain}
          onPress={() => {
            setRetried(true)
            log('Post-Login Fetch Failed Retry')
            resetAttempts()
          }}
        />
      )}
    </ContentColumn>
  )
}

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
