import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type TransitionRequest } from '@zelto/wire/account'
import { errorText, reportProgramError } from '../../api/apiError'
import { TRANSITION_ENDPOINT } from '../../api/endpoints'
import { handleTokenExpiration } from '../../api/tokenRefresh'
import { writeStoredCredentials } from '../../storage/credentialEntries'
import { type AsyncAction } from '../../store/actions'
import {
  setAccountType,
  transitionApplicantFailed,
  transitionApplicantRequest,
  transitionApplicantSuccess,
} from '../../store/creators/user'
import { selectZeltoId } from '../../store/slices/user'
import { load } from '../load'
import { sessionCheck } from '../sessionCheck'
import { ignoreStatus } from '../statusHandlers'
import { getUserProfile } from './getUserProfile'

/** Tells the back end that the applicant becomes a patient. */
export const updateApplicantPermissions = (): AsyncAction<Promise<boolean>> => (dispatch, getState) => {
  const body: TransitionRequest = { zelto_id: selectZeltoId(getState())! }
  return dispatch(
    load({
      request: transitionApplicantRequest,
      run: api => api.post(TRANSITION_ENDPOINT, body),
      success: transitionApplicantSuccess,
      failure: transitionApplicantFailed,
      defaultText: messages.applicantNotTransitioned,
      // The transition goes on in any case.
      handleStatus: ignoreStatus,
    }),
  )
}

export const transitionApplicantToPatient = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  try {
    await dispatch(updateApplicantPermissions())
    // The old token has the rights of an applicant.
    await handleTokenExpiration(true)
    if (!isSameSession()) return
    dispatch(setAccountType('patient'))
    if (getState().appPreferences.credentialsSaved) await writeStoredCredentials({ accountType: 'patient' })
    await dispatch(getUserProfile(true, true))
  } catch (thrown) {
    reportProgramError(thrown)
    dispatch(
      transitionApplicantFailed(errorText(thrown, intlFormatMessage(messages.applicantNotTransitioned))),
    )
  }
}
