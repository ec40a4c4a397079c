import { SafeAreaView } from '@zelto/platform/safeArea'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { reloadUserProfile } from '../../actions/profile/getUserProfile'
import { logout } from '../../actions/session/logout'
import AppButton from '../../components/buttons/AppButton'
import { ScrollingColumn } from '../../components/layout/ScrollingColumn'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { LoggedOutController } from '../../controllers/LoggedOutController'
import { selectFullLoggedInRoot } from '../../navigation/patientRoot'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { FetchingStatus } from '../../store/fetchingStatus'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectAccountType, selectUserFetchStatus, selectZeltoId } from '../../store/slices/user'
import { MyPlanSection } from '../carePlan/MyPlanSection'
import LoadingPatientDataInterstitial from './LoadingPatientDataInterstitial'
import { StartingTreatment } from './StartingTreatment'
import { useContentRedirect } from './useContentRedirect'

const styles = StyleSheet.create({ screen: { flex: 1 }, noPlan: { gap: Space[6] } })

/** Shown to patients whose treatment has ended, or who have no care plan yet. Without a plan there are no tabs to show. */
const NoPlan = () => {
  const dispatch = useDispatch()
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollingColumn>
        <UnseenHeading message={messages.carePlan} />
        <View style={styles.noPlan}>
          <MyPlanSection planDefinitionName={undefined} />
          <AppButton
            type="secondary"
            labelMessage={messages.tryAgain}
            onPress={() => void dispatch(reloadUserProfile({ showAlert: false }))}
          />
          <AppButton
            type="secondary"
            labelMessage={messages.logOut}
            onPress={() => void dispatch(logout())}
          />
        </View>
      </ScrollingColumn>
    </SafeAreaView>
  )
}

/** The screen after the login. Once the profile is loaded, the tabs for the patient's care plan replace it. */
const LoadingDataScreen = () => {
  const isProfileLoaded = useSelector(selectUserFetchStatus) === FetchingStatus.LOADED
  const isApplicant = useSelector(selectAccountType) === 'applicant'
  // The router has to know where links to old articles lead before anybody can press one. The result is never missing: if it can't be
  // loaded in time, the router gets a default.
  const isRedirectKnown = useContentRedirect(useSelector(selectZeltoId))
  /** The tabs and their screens; null as long as there is no care plan. */
  const layout = useSelector(selectFullLoggedInRoot)
  useEffect(() => {
    if (isProfileLoaded && isRedirectKnown && layout) void setRootWithPropsAndUpdateNavigationService(layout)
  }, [isProfileLoaded, isRedirectKnown, layout])

  const isPlanMissing = isProfileLoaded && !layout
  return (
    <>
      {/* Goes back to Login if the session ends during the load, for example because the back end refuses the token. */}
      <LoggedOutController />
      {isApplicant ? (
        <StartingTreatment />
      ) : (
        <LoadingPatientDataInterstitial>
          {isPlanMissing ? <NoPlan /> : undefined}
        </LoadingPatientDataInterstitial>
      )}
    </>
  )
}
LoadingDataScreen.options = { topBar: { visible: false } }

export default LoadingDataScreen
