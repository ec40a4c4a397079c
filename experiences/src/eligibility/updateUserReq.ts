import { SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { convertDate } from '@zelto/utils/dates'
import { type Answers } from './coverageRequests'

/**
 * Builds the body of the request that changes the applicant's own name and birth date. Empty answers are left out, so the
 * stored values stay.
 */
export const updateUserReq = (answers: Answers) => {
  // The portal's form may ask for the applicant's name under the keys `userFirstName` and `userLastName`. `firstName` and
  // `lastName` still contain the stored name then (`startingAnswers`), so what was typed comes first.
  const firstName: string | undefined = answers.userFirstName || answers.firstName
  const lastName: string | undefined = answers.userLastName || answers.lastName
  const { dateOfBirth } = answers
  return {
    ...(firstName && { firstName }),
    ...(lastName && { lastName }),
    // The form has "08/30/1966", the portal "1966-08-30".
    ...(dateOfBirth && { dateOfBirth: convertDate(SHOWN_DATE, 'yyyy-MM-dd', dateOfBirth) }),
  }
}
