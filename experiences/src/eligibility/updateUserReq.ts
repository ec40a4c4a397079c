import { SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { convertDate } from '@zelto/utils/dates'
import { type Answers } from './coverageRequests'

/** The person's name and birth date, to be stored. Only what is given: an empty field takes nobody's name away. */
export const updateUserReq = (answers: Answers) => {
  const firstName: string | undefined = answers.userFirstName || answers.firstName
  const lastName: string | undefined = answers.userLastName || answers.lastName
  const { dateOfBirth } = answers
  return {
    ...(firstName && { firstName }),
    ...(lastName && { lastName }),
    // The portal keeps days as "1966-08-30".
    ...(dateOfBirth && { dateOfBirth: convertDate(SHOWN_DATE, 'yyyy-MM-dd', dateOfBirth) }),
  }
}
