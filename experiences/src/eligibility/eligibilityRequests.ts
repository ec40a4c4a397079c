import { SHOWN_DATE } from '@zelto/components/forms/maskedInputs'
import { convertDate } from '@zelto/utils/dates'

// What the answers of the form become when they are sent.

export type Answers = Record<string, any>

export const createOrUpdateCoverageReq = (answers: Answers, coverageId: string | undefined) => {
  const { memberId, insuranceCarrier, employerId, organizationId, groupId } = answers
  return {
    memberId: memberId ?? '',
    insuranceCarrier: insuranceCarrier ?? '',
    ...(coverageId && { coverageId }),
    ...(employerId && { employerId }),
    ...(organizationId && { organizationIds: [organizationId] }),
    ...(groupId && { groupId }),
  }
}

/** Only what is given: an empty field of the form takes nobody's name away. */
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

/** The form has the address of each photo for its own use, and the file itself beside it. */
export const uploadImageReq = (answers: Answers, coverageId = '') => {
  const form = new FormData()
  for (const [name, file] of [
    ['front', answers.uploadImageFront_metadata],
    ['back', answers.uploadImageBack_metadata],
  ])
    if (file) form.append(name, file)
  form.append('coverage_id', coverageId)
  return form
}
