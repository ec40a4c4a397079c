import { useEffect } from 'react'
import { LoggedOutController } from '../../controllers/LoggedOutController'
import { selectFullLoggedInRoot } from '../../navigation/patientRoot'
import { setRootWithPropsAndUpdateNavigationService as replaceAllScreens } from '../../navigation/setRoot'
import { FetchingStatus } from '../../store/fetchingStatus'
import { useSelector } from '../../store/hooks'
import { selectAccountType, selectUserFetchStatus, selectZeltoId } from '../../store/slices/user'
import LoadingPatientDataInterstitial from './LoadingPatientDataInterstitial'
import { NoPlan } from './NoPlan'
import { StartingTreatment } from './StartingTreatment'
import { useContentRedirect } from './useContentRedirect'
import { useLastingDrafts } from './useLastingDrafts'

/** The screen after the login. Once the profile is loaded, the tabs for the patient's care plan replace it. */
const LoadingDataScreen = () => {
  const isProfileLoaded = useSelector(selectUserFetchStatus) === FetchingStatus.LOADED
  const isApplicant = useSelector(selectAccountType) === 'applicant'
  // The router has to know where links to old articles lead before anybody can press one. The result is never missing: if it can't be
  // loaded in time, the router gets a default.
  const isRedirectKnown = useContentRedirect(useSelector(selectZeltoId))
  const areDraftsLoaded = useLastingDrafts(isProfileLoaded)
  /** The tabs and their screens; null as long as there is no care plan. */
  const layout = useSelector(selectFullLoggedInRoot)
  // Also removes this screen.
  useEffect(() => {
    if (isProfileLoaded && isRedirectKnown && areDraftsLoaded && layout) void replaceAllScreens(layout)
  }, [isProfileLoaded, isRedirectKnown, areDraftsLoaded, layout])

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
