import { STREAMLINED_ACCELERATED_VARIANT } from '@zelto/experiences/contexts/featureFlags'
import { loadEnrollmentStatuses } from '../../actions/loadEnrollmentStatuses'
import { hasTreatmentStarted } from '../../actions/profile/hasTreatmentStarted'
import { sessionCheck } from '../../actions/sessionCheck'
import { applyFlag as applyValueOrFallback } from '../../flags/applyFlag'
import { loadLastingDrafts } from '../../storage/drafts'
import { type AsyncAction } from '../../store/actions'
import { setAutoLogin } from '../../store/creators/appPreferences'
import { selectEnrollmentData } from '../../store/slices/enrollment'
import { selectZeltoId } from '../../store/slices/user'
import { activateCareTeam } from './activateCareTeam'
import { isBlockedFromTabs } from './isBlockedFromTabs'
import { readEnrollmentVariant } from './readEnrollmentVariant'

/**
 * Where an applicant goes on after the login:
 * - "tabs": Today and the other tabs of applicants.
 * - "firstSteps": a step that comes before the tabs (`nextStep`).
 * - "website": a page that says that the enrollment goes on at the website.
 * - "patientScreens": the treatment has begun, so this person is a patient by now.
 */
export type Destination = 'tabs' | 'firstSteps' | 'website' | 'patientScreens'

/** Resolves to the fallback if the answer fails or takes more than three seconds. */
const withTimeout = <Value>(answer: Promise<Value>, fallback: Value) =>
  new Promise<Value>(resolve => applyValueOrFallback(answer, fallback, resolve))

/**
 * Loads the applicant's records and finds out where they go on after the login. The caller opens the screens. Applicants who get
 * the tabs also get a care team. All other applicants have to log in again at the next start of the app. Rejects if the records
 * can't be loaded, or if the session has ended meanwhile.
 */
export const findDestination = (): AsyncAction<Promise<Destination>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const throwIfEnded = () => {
    if (!isSameSession()) throw new Error('The session has ended')
  }
  await dispatch(loadEnrollmentStatuses())
  throwIfEnded()
  const data = selectEnrollmentData(getState())
  const zeltoId = selectZeltoId(getState())
  const [variant, isPatient] = await Promise.all([
    // A variant that arrives after the timeout only counts at the next login: the tabs may be open by then, and they stay.
    withTimeout(readEnrollmentVariant(zeltoId, data), STREAMLINED_ACCELERATED_VARIANT),
    withTimeout(dispatch(hasTreatmentStarted()), false),
    withTimeout(loadLastingDrafts(zeltoId, zeltoId), undefined),
  ])
  throwIfEnded()

  // The treatment may have begun on another device, or this phone was offline when it began.
  if (isPatient) return 'patientScreens'

  const isEnrollingInApp = variant === STREAMLINED_ACCELERATED_VARIANT
  if (isEnrollingInApp && !isBlockedFromTabs(data)) {
    await dispatch(activateCareTeam())
    return 'tabs'
  }
  // The first steps have no button to log out, and the page about the website has nothing to return for. So the next start of the
  // app begins at the login.
  dispatch(setAutoLogin(false))
  return isEnrollingInApp ? 'firstSteps' : 'website'
}
