import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { messages } from '@zelto/translations/enrollment'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { type AddressValidationReply } from '@zelto/wire/formLookups'
import { type ContextType, useContext, useEffect, useEffectEvent, useState } from 'react'
import { useFormContext } from 'react-hook-form'
import {
  type AddressPrefix,
  enteredAddress,
  isStreetCut,
  originalOption,
  suggestedOption,
} from './addressOptions'
import { type QuestionControlProps } from './QuestionControlProps'
import { useValidationAnswer, type ValidationOption } from './useValidationAnswer'
import { ValidationOptions } from './ValidationOptions'

type EnrollmentClient = NonNullable<ContextType<typeof ZeltoContextComponents>['enrollmentClient']>

interface CheckedAddress {
  /** The entered address, and after it the one that the portal suggests, if it does. */
  options: ValidationOption[]
  /** The option that is chosen in advance. */
  likelier: ValidationOption
  hasFailed: boolean
}

const checkAddress = async (
  client: EnrollmentClient,
  getValue: (field: string) => unknown,
  prefix: AddressPrefix,
): Promise<CheckedAddress> => {
  const entered = enteredAddress(getValue, prefix)
  const original = originalOption(entered, prefix)
  try {
    const reply: AddressValidationReply = await client.post('api/v1/address-validation', entered)
    const suggestion = suggestedOption(reply, entered, prefix)
    if (!suggestion) return { options: [original], likelier: original, hasFailed: false }
    const likelier = isStreetCut(suggestion, original, prefix) ? original : suggestion
    return { options: [original, suggestion], likelier, hasFailed: false }
  } catch {
    return { options: [original], likelier: original, hasFailed: true }
  }
}

/**
 * Has the enrollment portal check the address that the person has entered on an earlier page. If the portal suggests another
 * one, that is chosen in advance, unless it leaves out a part of the street lines. In either case, the person can choose between the two.
 * If the check fails, they can go on with theirs.
 */
export const AddressValidationQuestionField = ({ name, testID, style }: QuestionControlProps) => {
  const { enrollmentClient } = useContext(ZeltoContextComponents)
  const { getValues } = useFormContext()
  const { field, choose, clearAnswer } = useValidationAnswer(name)
  const isUnmounted = useIsUnmounted()
  const [checked, setChecked] = useState<CheckedAddress>()

  const startCheck = useEffectEvent(() => {
    // The answer from an earlier visit to this page was about the address of that time.
    clearAnswer()
    // Forms only ask about these two addresses. The key of the question for the shipping address may be any other.
    const prefix = name === 'homeAddress' ? 'home' : 'shipping'
    void checkAddress(enrollmentClient!, getValues, prefix).then(result => {
      if (isUnmounted()) return
      setChecked(result)
      choose(result.likelier)
    })
  })
  useEffect(() => startCheck(), [])

  return (
    <ValidationOptions
      {...{ field, testID, style }}
      options={checked?.options}
      onChoose={choose}
      nameMessage={messages.addressVerification}
      notice={checked?.hasFailed ? messages.addressValidationError : undefined}
    />
  )
}
