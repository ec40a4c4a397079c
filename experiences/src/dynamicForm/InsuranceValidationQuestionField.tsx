import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { camelCase, snakeCase } from '@zelto/utils/keyCase'
import { intlFormatMessage } from '@zelto/utils/messages'
import { isEmpty, isDeepEqual } from '@zelto/utils/values'
import { type EligibilityInformation, type NormalizedEligibilityResponse } from '@zelto/wire/eligibility'
import { useEffect, useState } from 'react'
import { useFormContext } from 'react-hook-form'
import { type QuestionControlProps } from './QuestionControlProps'
import { highlight, useValidationAnswer, type ValidationOption, ValidationOptions } from './ValidationOptions'

const FIELDS = [
  'firstName',
  'lastName',
  'dateOfBirth',
  'gender',
  'insuranceCarrier',
  'groupId',
  'memberId',
] as const satisfies (keyof EligibilityInformation)[]

const GENDERS: Partial<Record<string, MessageDescriptor>> = {
  female: messages.female,
  male: messages.male,
  other: messages.other,
}

/** The answers hold English words, which are written small: "female". */
const textOf = (information: EligibilityInformation, field: (typeof FIELDS)[number]) => {
  const value = information[field] ?? ''
  const gender = field === 'gender' && GENDERS[value]
  return gender ? intlFormatMessage(gender).toLowerCase() : value
}

const describe = (information: EligibilityInformation, differing: readonly string[] = []) => ({
  message: messages.formattedInsuranceInfo,
  values: highlight(
    Object.fromEntries(FIELDS.map(field => [field, textOf(information, field)])),
    FIELDS.filter(field => differing.includes(snakeCase(field))),
  ),
})

const makeOptions = (values: Record<string, unknown>) => {
  const eligibilityResponse = values.eligibilityResponse as NormalizedEligibilityResponse | null | undefined
  const { originalInformation, suggestedInformation, discrepancies } = eligibilityResponse ?? {}
  // What the insurance leaves out stays as it was entered.
  const told = Object.fromEntries(
    Object.entries(suggestedInformation ?? {}).filter(([, value]) => !isEmpty(value)),
  )
  const suggested = { ...originalInformation, ...told }
  // The data takes the place of all that was entered on the person, under whichever names. What the question is made of
  // stays, or it couldn't be shown again.
  const nothing = Object.fromEntries(Object.keys(values).map(field => [field, undefined]))
  const options: ValidationOption[] = []
  if (originalInformation)
    options.push({
      value: 'original',
      label: messages.originalInfo,
      description: describe(originalInformation),
      data: { ...nothing, ...originalInformation, eligibilityResponse },
    })
  if (discrepancies?.length && !isDeepEqual(suggested, originalInformation ?? {}))
    options.push({
      value: 'suggested',
      label: messages.suggestedInfo,
      description: describe(
        suggested,
        discrepancies.filter(name => camelCase(name) in told),
      ),
      data: { ...nothing, ...suggested, eligibilityResponse },
    })
  return options
}

/** Asks which description of the insured person is right: that of the applicant, or that of the insurance. */
export const InsuranceValidationQuestionField = ({ name, testID, style }: QuestionControlProps) => {
  const { getValues } = useFormContext()
  const validation = useValidationAnswer(name)
  const [options] = useState(() => makeOptions(getValues()))
  useEffect(() => {
    // Also without a suggestion: whoever has nothing to choose can go on.
    validation.answer('suggested', options.find(({ value }) => value === 'suggested')?.data)
    // Once each time that the question is shown.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [])
  return (
    <ValidationOptions
      {...{ ...validation, options, testID, style }}
      nameMessage={messages.insuranceInfoVerification}
    />
  )
}
