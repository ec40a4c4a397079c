import { messages } from '@zelto/translations/enrollment'
import { type PhoneConfirmation } from '@zelto/wire/enrollment'
import { type AsyncAction } from '../store/actions'
import { selectEnrollmentUser } from '../store/slices/enrollment'
import { epPost } from './enrollmentClient'
import { loadEnrollmentStatuses } from './loadEnrollmentStatuses'
import { orApiError } from './orApiError'
import { sessionCheck } from './sessionCheck'

/** Confirms the applicant's phone number with the code that they have received there. Rejects with the message to show. */
export const confirmPhone =
  (code: { verificationCode: string }): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const answer = await orApiError<PhoneConfirmation | null>(epPost('/auth/phone/verify/confirm', code))
    // The screen of whoever has logged in since must not go on to the next step.
    if (!isSameSession()) throw messages.apiError
    if (answer?.verified) return
    // Each code works only once. If the response to an earlier attempt got lost, the code is refused now, but the number is
    // confirmed.
    await dispatch(loadEnrollmentStatuses())
    if (isSameSession() && selectEnrollmentUser(getState())?.phoneVerified) return
    throw answer?.verified === false ? messages.couldNotConfirmPhone : messages.apiError
  }
