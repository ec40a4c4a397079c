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
import { getUserProfile } from './getUserProfile'
import { hasPatientProfile, isTreated } from './hasPatientProfile'

/** Tells the back end that the applicant becomes a patient. Gives whether it agrees. */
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

/**
 * Loads the profile of somebody who may be a patient by now: their line was bad, or it happened elsewhere. Whoever has one
 * becomes a patient in the app. Gives whether they are.
 */
export const readPatientProfile = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  // Undefined leaves it open: the profile tells then, also if the session has ended.
  if ((await dispatch(isTreated())) === false || !isSameSession()) return false
  await dispatch(getUserProfile(false, true))
  return isSameSession() && selectAccountType(getState()) === 'patient'
}

const transition = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const hasAgreed = await dispatch(updateApplicantPermissions())
  if (!isSameSession()) return false
  await dispatch(readPatientProfile())
  if (!isSameSession()) return false
  if (hasAgreed && selectAccountType(getState()) !== 'patient') await dispatch(becomePatient())
  return selectAccountType(getState()) === 'patient'
}

/** The running transitions, by the session that they belong to. */
const transitions = new Map<number | null, Promise<boolean>>()

/**
 * Starts the treatment. Only for a press: a return to the app starts none, and only notices one that has begun. Gives whether
 * the applicant is a patient now. Whoever asks for it again meanwhile gets the same answer. Never rejects.
 */
export const transitionApplicantToPatient = (): AsyncAction<Promise<boolean>> => (dispatch, getState) => {
  const session = selectLoggedOutAt(getState())
  const underWay = transitions.get(session)
  if (underWay) return underWay
  const started = dispatch(transition()).finally(() => transitions.delete(session))
  transitions.set(session, started)
  return started
}

/** Shows a treatment that has begun without this phone hearing of it. */
export const noticeTreatment = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  const hasBegun = await dispatch(hasPatientProfile())
  if (hasBegun && isSameSession() && selectAccountType(getState()) === 'applicant')
    await dispatch(getUserProfile(false, true))
}
