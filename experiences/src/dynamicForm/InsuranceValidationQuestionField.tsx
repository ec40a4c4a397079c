import { messages } from '@zelto/translations/enrollment'
import { snakeCase } from '@zelto/utils/keyCase'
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

const makeOptions = (values: Record<string, unknown>): ValidationOption[] => {
  const { eligibilityResponse } = values
  const {
    originalInformation,
    suggestedInformation,
    discrepancies: differing,
  } = (eligibilityResponse ?? {}) as NormalizedEligibilityResponse
  const makeOption = (
    value: ValidationOption['value'],
    information: EligibilityInformation,
    highlighted: readonly string[] = [],
  ): ValidationOption => ({
    value,
    label: value === 'original' ? messages.originalInfo : messages.suggestedInfo,
    description: {
      message: messages.formattedInsuranceInfo,
      values: highlight(
        Object.fromEntries(FIELDS.map(field => [field, information[field] ?? ''])),
        FIELDS.filter(field => highlighted.includes(snakeCase(field))),
      ),
    },
    // It takes the place of all that was entered on the insured person, under whichever names. What the question itself
    // is made of stays.
    data: {
      ...Object.fromEntries(Object.keys(values).map(field => [field, undefined])),
      ...information,
      eligibilityResponse,
    },
  })
  return [
    ...(originalInformation ? [makeOption('original', originalInformation)] : []),
    ...(suggestedInformation && differing?.length
      ? [makeOption('suggested', suggestedInformation, differing)]
      : []),
  ]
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
  return <ValidationOptions {...{ ...validation, options, testID, style }} />
}
