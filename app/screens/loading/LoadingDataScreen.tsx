import { SafeAreaView } from '@zelto/platform/safeArea'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { getUserProfile } from '../../actions/profile/getUserProfile'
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

/** For patients whose treatment has ended, or who have no care plan yet. */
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
            onPress={() => void dispatch(getUserProfile(false, true))}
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

/** Shown after the login, until the care plan tells which tabs there are. */
const LoadingDataScreen = () => {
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
      {isApplicant ? (
        <StartingTreatment />
      ) : (
        <LoadingPatientDataInterstitial>{isLoaded && !layout && <NoPlan />}</LoadingPatientDataInterstitial>
      )}
    </>
  )
}
LoadingDataScreen.options = { topBar: { visible: false } }

export default LoadingDataScreen
