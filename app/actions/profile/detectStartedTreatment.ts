import { type AsyncAction } from '../../store/actions'
import { selectAccountType } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'
import { reloadUserProfile } from './getUserProfile'
import { hasTreatmentStarted } from './hasTreatmentStarted'

/** Makes the applicant a patient in the app if the back end has already done so, for example after a press on another device. */
export const detectStartedTreatment = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const hasStarted = await dispatch(hasTreatmentStarted())
  if (hasStarted && isSameSession() && selectAccountType(getState()) === 'applicant')
    await dispatch(reloadUserProfile({ showAlert: false }))
}
