import { messages } from '@zelto/translations/enrollment'
import { type PhoneConfirmation } from '@zelto/wire/enrollment'
import { type AsyncAction } from '../store/actions'
import { selectEnrollmentUser } from '../store/slices/enrollment'
import { epPost } from './enrollmentClient'
import { loadEnrollmentStatuses } from './loadEnrollmentStatuses'
import { orApiError } from './orApiError'

/** Proves the applicant's phone number by the code that was sent there. Rejects with the message to show. */
export const confirmPhone =
  (code: { verificationCode: string }): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const answer = await orApiError<PhoneConfirmation | null>(epPost('/auth/phone/verify/confirm', code))
    if (answer?.verified) return
    // A code works once. If only the answer to it got lost, the number is proved already.
    await dispatch(loadEnrollmentStatuses())
    if (selectEnrollmentUser(getState())?.phoneVerified) return
    throw answer?.verified === false ? messages.couldNotConfirmPhone : messages.apiError
  }
