// How an applicant becomes a patient in the app:
//
// | function                       | is called                                                    | may start the treatment |
// | ------------------------------ | ------------------------------------------------------------ | ----------------------- |
// | `transitionApplicantToPatient` | when the applicant presses the button for it                 | yes                     |
// | `loadProfileIfPatient`         | while the back end hasn't confirmed such a press             | no                      |
// | `detectStartedTreatment`       | at each return to the app, in case it began on another phone | no                      |

import { messages } from '@zelto/translations/messages'
import { type TransitionRequest } from '@zelto/wire/account'
import { TRANSITION_ENDPOINT } from '../../api/endpoints'
import { type AsyncAction } from '../../store/actions'
import {
  transitionApplicantFailed,
  transitionApplicantRequest,
  transitionApplicantSuccess,
} from '../../store/creators/user'
import { selectLoggedOutAt } from '../../store/slices/auth'
import { selectAccountType, selectZeltoId } from '../../store/slices/user'
import { load } from '../load'
import { sessionCheck } from '../sessionCheck'
import { ignoreStatus } from '../statusHandlers'
import { becomePatient } from './becomePatient'
import { loadProfileIfPatient } from './loadProfileIfPatient'

/**
 * The first step of `transitionApplicantToPatient`: asks the back end to give the applicant the permissions of a patient. Returns
 * whether it has confirmed that.
 */
export const updateApplicantPermissions = (): AsyncAction<Promise<boolean>> => (dispatch, getState) => {
  const body: TransitionRequest = { zelto_id: selectZeltoId(getState())! }
  return dispatch(
    load({
      request: transitionApplicantRequest,
      run: api => api.post(TRANSITION_ENDPOINT, body),
      success: transitionApplicantSuccess,
      failure: transitionApplicantFailed,
      defaultText: messages.applicantNotTransitioned,
      // No dialog for a failure: `startTreatment` goes on, because the applicant may be a patient all the same.
      handleStatus: ignoreStatus,
    }),
  )
}

/** Makes the applicant a patient, first in the back end and then in the app. Returns whether they are one now. */
const startTreatment = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const isPatient = () => selectAccountType(getState()) === 'patient'

  const isConfirmed = await dispatch(updateApplicantPermissions())
  if (!isSameSession()) return false
  await dispatch(loadProfileIfPatient())
  if (!isSameSession()) return false

  // The profile couldn't be loaded. The loading screen of patients offers to try that again.
  if (isConfirmed && !isPatient()) await dispatch(becomePatient())
  return isPatient()
}

/** The running calls of `startTreatment`, by session. The time of the last logout tells the sessions on this phone apart. */
const runningStarts = new Map<number | null, Promise<boolean>>()

/**
 * Starts the treatment of an applicant who has pressed the button for it. Returns whether they are a patient now. A second
 * press in the meantime gets the result of the first. Never rejects.
 */
export const transitionApplicantToPatient = (): AsyncAction<Promise<boolean>> => (dispatch, getState) => {
  const session = selectLoggedOutAt(getState())
  const running = runningStarts.get(session)
  if (running) return running
  const started = dispatch(startTreatment()).finally(() => runningStarts.delete(session))
  runningStarts.set(session, started)
  return started
}
