import { messages } from '@zelto/translations/enrollment'
import { useEffect, useEffectEvent, useState } from 'react'
import { useFormContext } from 'react-hook-form'
import { insuranceOptions } from './insuranceOptions'
import { type QuestionControlProps } from './QuestionControlProps'
import { useValidationAnswer } from './useValidationAnswer'
import { ValidationOptions } from './ValidationOptions'

/**
 * Asks which data of the insured person is right: what the applicant has entered, or what the insurer has. The insurer's
 * response is already among the answers of the form.
 *
 * The insurer's data is chosen in advance, each time that the page is shown. An earlier choice doesn't count any more: the
 * insurer may have sent another response since.
 */
export const InsuranceValidationQuestionField = ({ name, testID, style }: QuestionControlProps) => {
  const { getValues } = useFormContext()
  const { field, choose } = useValidationAnswer(name)
  // Made only once, from the answers with which the page opens: `choose` replaces those answers.
  const [options] = useState(() => insuranceOptions(getValues()))

  const chooseSuggestion = useEffectEvent(() => {
    const suggestion = options.find(({ value }) => value === 'suggested')
    // If the insurer suggests nothing, there is nothing to decide. The question gets an answer all the same, so that the
    // applicant can go on.
    choose(suggestion ?? { value: 'suggested', data: {} })
  })
  useEffect(() => chooseSuggestion(), [])

  return (
    <ValidationOptions
      {...{ field, options, testID, style }}
      nameMessage={messages.insuranceInfoVerification}
      onChoose={choose}
    />
  )
}
