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

const loadIntoStore =
  (isSameSession: () => boolean): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const answer = await epGet<AllEnrollmentStatuses>('/all-enrollment-statuses')
    if (!isSameSession()) return
    if (!answer.user) throw new Error('The answer is incomplete')
    dispatch(loadEnrollmentStatusesSuccess(answer))
    dispatch(setEnrollmentSteps(calculateSteps(answer)))
    // The store has no `zeltoId` yet if the applicant has just signed up: `epLogin` doesn't set it.
    const { zeltoId } = answer.user
    if (zeltoId && !selectZeltoId(getState())) dispatch(setZeltoId(zeltoId))
  }

/**
 * Loads how far the applicant has come with the enrollment, and all their data at the enrollment portal. If that fails, it
 * rejects with the message to show.
 */
export const loadEnrollmentStatuses = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const isSameSession = sessionCheck(getState)
  dispatch(setEnrollmentIsRetrieving(true))
  try {
    await orApiError(dispatch(loadIntoStore(isSameSession)))
  } finally {
    if (isSameSession()) dispatch(setEnrollmentIsRetrieving(false))
  }
}
