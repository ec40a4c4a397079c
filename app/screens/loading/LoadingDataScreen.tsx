import { Sizes } from '@zelto/theme/sizes'
import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { logout } from '../../actions/session/logout'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { LoggedOutController } from '../../controllers/LoggedOutController'
import { selectFullLoggedInRoot } from '../../navigation/patientRoot'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { FetchingStatus } from '../../store/fetchingStatus'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectAccountType, selectUserFetchStatus, selectZeltoId } from '../../store/slices/user'
import LoadingPatientDataInterstitial from './LoadingPatientDataInterstitial'
import { StartingTreatment } from './StartingTreatment'
import { useContentRedirect } from './useContentRedirect'

const styles = StyleSheet.create({
  // Under the spinner, which stands in the middle.
  logOut: {
    position: 'absolute',
    top: '50%',
    marginTop: Sizes.ACTIVITY_INDICATOR_LG_SIZE_FIXED,
  },
})

/** Shown after the login, until the care plan tells which tabs there are. Without a plan one can only log out. */
const LoadingDataScreen = () => {
  const dispatch = useDispatch()
  const isLoaded = useSelector(selectUserFetchStatus) === FetchingStatus.LOADED
  const isApplicant = useSelector(selectAccountType) === 'applicant'
  const isRedirectKnown = useContentRedirect(useSelector(selectZeltoId))
  const layout = useSelector(selectFullLoggedInRoot)
  useEffect(() => {
    if (isLoaded && isRedirectKnown && layout) void setRootWithPropsAndUpdateNavigationService(layout)
  }, [isLoaded, isRedirectKnown, layout])
  return (
    <>
      <LoggedOutController />
      {isApplicant ? <StartingTreatment /> : <LoadingPatientDataInterstitial />}
      {isLoaded && !layout && (
        <ContentColumn style={styles.logOut}>
          <AppButton
            type="secondary"
            labelMessage={messages.logOut}
            onPress={() => void dispatch(logout())}
          />
        </ContentColumn>
      )}
    </>
  )
}
LoadingDataScreen.options = { topBar: { visible: false } }

export default LoadingDataScreen
