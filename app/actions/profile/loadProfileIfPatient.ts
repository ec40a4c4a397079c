import { type AsyncAction } from '../../store/actions'
import { selectAccountType } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'
import { reloadUserProfile } from './getUserProfile'
import { tryPatientAccess } from './tryPatientAccess'

/**
 * For an applicant who may already be a patient, because the response to the transition may have got lost. Loads the profile,
 * which makes them a patient in the app, too (`getUserProfile`). Returns whether they are one now.
 */
export const loadProfileIfPatient = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const access = await dispatch(tryPatientAccess())
  if (!isSameSession()) return false
  // `granted` goes on, and so does `notRenewed`: the old token may be enough for the profile, and if the session has ended, the
  // response is a 401, which logs the person out.
  if (access === 'denied' || access === 'unknown') return false
  await dispatch(reloadUserProfile({ showAlert: false }))
  return isSameSession() && selectAccountType(getState()) === 'patient'
}
