import { messages } from '@zelto/translations/enrollment'
import { snakeCase } from '@zelto/utils/keyCase'
import { isEmpty, isDeepEqual } from '@zelto/utils/values'
import { type EligibilityInformation, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { describePerson, PERSON_FIELDS } from './describePerson'
import { type ValidationOption } from './useValidationAnswer'

/**
 * The versions of the insured person's data between which the applicant can choose: as they have entered it, and as the insurer
 * has it. `answers` are those of the form, among them the insurer's response. There are no options without a response, and only
 * the first one if the insurer has nothing to correct.
 */
export const insuranceOptions = (answers: Record<string, unknown>): ValidationOption[] => {
  const eligibilityResponse = answers.eligibilityResponse as NormalizedEligibilityResponse | null | undefined
  const { originalInformation, suggestedInformation, discrepancies } = eligibilityResponse ?? {}

  // The chosen data replaces all answers of the form, since they may describe the person under other names, such as
  // `userFirstName`. Everything else was already saved before the insurer was asked. Only the insurer's response stays: this
  // question needs it when the applicant comes back to the page.
  const emptyAnswers = Object.fromEntries(Object.keys(answers).map(key => [key, undefined]))
  const replaceAnswers = (person: EligibilityInformation) => ({
    ...emptyAnswers,
    ...person,
    eligibilityResponse,
  })

  const options: ValidationOption[] = []
  if (originalInformation)
    options.push({
      value: 'original',
      label: messages.originalInfo,
      description: describePerson(originalInformation, []),
      data: replaceAnswers(originalInformation),
    })

  // Where the insurer has no data, what the applicant has entered stays.
  const corrections = Object.fromEntries(
    Object.entries(suggestedInformation ?? {}).filter(([, value]) => !isEmpty(value)),
  )
  const correctedPerson = { ...originalInformation, ...corrections }
  if (discrepancies?.length && !isDeepEqual(correctedPerson, originalInformation ?? {})) {
    const correctedFields = PERSON_FIELDS.filter(
      field => discrepancies.includes(snakeCase(field)) && field in corrections,
    )
    options.push({
      value: 'suggested',
      label: messages.suggestedInfo,
      description: describePerson(correctedPerson, correctedFields),
      data: replaceAnswers(correctedPerson),
    })
  }
  return options
}
