import { DTP_DEPLOYMENT_KEY } from '@zelto/experiences/contentIds'
import { STREAMLINED_ACCELERATED_VARIANT } from '@zelto/experiences/contexts/featureFlags'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { loadEnrollmentStatuses } from '../../actions/loadEnrollmentStatuses'
import { becomePatient } from '../../actions/profile/becomePatient'
import { hasPatientProfile } from '../../actions/profile/hasPatientProfile'
import { sessionCheck } from '../../actions/sessionCheck'
import { applyFlag } from '../../flags/applyFlag'
import { featureFlagKeys } from '../../flags/featureFlagKeys'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { identifyPerson } from '../../flags/identifyPerson'
import { type AsyncAction } from '../../store/actions'
import { setAutoLogin } from '../../store/creators/appPreferences'
import { useDispatch } from '../../store/hooks'
import { type EnrollmentData, selectEnrollmentData } from '../../store/slices/enrollment'
import { selectZeltoId } from '../../store/slices/user'
import { activateCareTeam } from './activateCareTeam'
import { isHeldBack } from './isHeldBack'

/** What the flag service goes by. */
const identityOf = ({ earlyQualification: task }: EnrollmentData) => ({
  application_start_date: task?.createdOn,
  diagnosis: task?.diabetesDiagnosis,
  employer_id: task?.employerId || DTP_DEPLOYMENT_KEY,
  is_qualified_for_deployment: task?.employerEligibilityQualification !== 'not_qualified',
  preferred_language: task?.primaryLanguage,
})

const readVariant = async (zeltoId: string | null, data: EnrollmentData) => {
  await identifyPerson(zeltoId, identityOf(data))
  return ZeltoLaunchDarklyClient.getStringFlag(
    featureFlagKeys.streamlined_enrollment_optional_ic,
    STREAMLINED_ACCELERATED_VARIANT,
  )
}

/** For answers that nobody should wait for long. */
const soon = <Value>(answer: Promise<Value>, fallback: Value) =>
  new Promise<Value>(resolve => applyFlag(answer, fallback, resolve))

export interface Way {
  isAccelerated?: boolean
  isHeldBack?: boolean
  /** The treatment has begun, and this phone hasn't heard of it: its line was bad, or it happened elsewhere. */
  isPatient?: boolean
}

const findWay = (): AsyncAction<Promise<Way>> => {
  return async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    await dispatch(loadEnrollmentStatuses())
    const data = selectEnrollmentData(getState())
    const [variant, isPatient] = await Promise.all([
      // A variant that comes too late holds from the next login on: nobody's tabs are taken away.
      soon(readVariant(selectZeltoId(getState()), data), STREAMLINED_ACCELERATED_VARIANT),
      soon(dispatch(hasPatientProfile()), false),
    ])
    if (!isSameSession()) throw new Error('The session has ended')
    if (isPatient) {
      await dispatch(becomePatient())
      return { isPatient }
    }
    const way = { isAccelerated: variant === STREAMLINED_ACCELERATED_VARIANT, isHeldBack: isHeldBack(data) }
    // Without the tabs there is no way to log out in the app, or nothing to come back for.
    if (!way.isAccelerated || way.isHeldBack) dispatch(setAutoLogin(false))
    else await dispatch(activateCareTeam())
    return way
  }
}

/**
 * Loads all that is known of the applicant, and finds out whether the enrollment goes on in the app. For whoever gets the
 * tabs it first has the care team activated.
 */
export const useLaunchDarklyFlags = () => {
  const dispatch = useDispatch()
  return useLoad(() => dispatch(findWay()))
}
