import { calculateSteps } from '@zelto/experiences/contexts/enrollmentSteps'
import { type AllEnrollmentStatuses } from '@zelto/wire/enrollment'
import { type AsyncAction } from '../store/actions'
import {
  loadEnrollmentStatusesSuccess,
  setEnrollmentIsRetrieving,
  setEnrollmentSteps,
} from '../store/creators/enrollment'
import { setZeltoId } from '../store/creators/user'
import { selectZeltoId } from '../store/slices/user'
import { epGet } from './enrollmentClient'
import { orApiError } from './orApiError'
import { sessionCheck } from './sessionCheck'

const load =
  (isSameSession: () => boolean): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const answer = await epGet<AllEnrollmentStatuses>('/all-enrollment-statuses')
    if (!isSameSession()) return
    if (!answer.user) throw new Error('The answer is incomplete')
    dispatch(loadEnrollmentStatusesSuccess(answer))
    dispatch(setEnrollmentSteps(calculateSteps(answer)))
    // Whoever has just made their account isn't known by it yet.
    const { zeltoId } = answer.user
    if (zeltoId && !selectZeltoId(getState())) dispatch(setZeltoId(zeltoId))
  }

/** Loads all that the enrollment portal knows of the applicant. Rejects with the message to show. */
export const loadEnrollmentStatuses = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  dispatch(setEnrollmentIsRetrieving(true))
  try {
    await orApiError(dispatch(load(isSameSession)))
  } finally {
    if (isSameSession()) dispatch(setEnrollmentIsRetrieving(false))
  }
}
