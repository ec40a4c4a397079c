import { genderMap } from '@zelto/experiences/eligibility/genders'
import { convertDate } from '@zelto/utils/dates'
import { snakeCase } from '@zelto/utils/keyCase'
import type { EligibilityInformation, NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { checkCoverage, type OnFile } from '../insurance/checkCoverage'
import { insuranceOf } from '../insurance/insuranceOf'
import { insuredPersonOf } from '../insurance/insuredPerson'
import type { Person } from '../people'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { DIRECT_TO_PATIENT } from './deployments'
import { requireEnrollment } from './requireEnrollment'
import { sendSnakeCase } from './sendSnakeCase'

/** Whether an applicant needs an insurance. People who pay for the treatment themselves don't. */
export const needsInsurance = (person: Person) =>
  requireEnrollment(person).opsTasks?.deployment?.deploymentKey !== DIRECT_TO_PATIENT.deploymentKey

export const hasCoverage = (person: Person) => insuranceOf(person).coverages.length > 0

/** What the insurer says about a person. Undefined if it hasn't answered. */
const insurerCheckOf = (person: Person) =>
  checkCoverage(insuranceOf(person).coverages, insuredPersonOf(person))

export const isEligible = (person: Person) => !!insurerCheckOf(person)?.isEligible

/** Converts what an applicant has entered, or what the insurer has on file, to the form of the API. */
const toEligibilityInformation = (
  { firstName, lastName, dateOfBirth, groupId, plan, memberId }: OnFile,
  gender = '',
): EligibilityInformation => ({
  firstName,
  lastName,
  // Here the API has dates such as "08/30/1966".
  dateOfBirth: convertDate('yyyy-MM-dd', 'MM/dd/yyyy', dateOfBirth ?? ''),
  gender: genderMap[gender],
  insuranceCarrier: plan,
  groupId,
  memberId,
})

/** Tells applicants whether their insurance accepts them, and which of their data differ from what the insurer has on file. */
export const eligibility: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.get('/api/v1/normalized_eligibility_responses', async (request, reply) => {
      const person = requirePerson(request)
      const check = insurerCheckOf(person)
      if (!check) throw new HttpError(404, 'The insurance has not answered yet.')
      const { gender } = insuredPersonOf(person)
      const answer: NormalizedEligibilityResponse = {
        outcome: check.isEligible ? 'Eligible' : 'Ineligible',
        discrepancies: check.differing.map(snakeCase),
        originalInformation: toEligibilityInformation(check.entered, gender),
        suggestedInformation: toEligibilityInformation(check.onFile, gender),
      }
      return sendSnakeCase(reply, answer)
    })
  },
}
