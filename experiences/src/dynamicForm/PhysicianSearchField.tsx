import { Button } from '@zelto/components/buttons/Button'
import { FieldError } from '@zelto/components/forms/FieldError'
import { SubmitContext } from '@zelto/components/forms/Form'
import { Input } from '@zelto/components/forms/Input'
import { useField } from '@zelto/components/forms/useField'
import { useFormFact } from '@zelto/components/forms/useFormFact'
import { useInputField } from '@zelto/components/forms/useInputField'
import { messages } from '@zelto/translations/enrollment'
import { useContext, useImperativeHandle, useRef } from 'react'
import { useFormContext, useWatch } from 'react-hook-form'
import { View } from 'react-native'
import { ClearSearchButton } from './ClearSearchButton'
import { findMessage } from './formRules'
import { IsSubmitting } from './IsSubmitting'
import { PhysicianSearchResults } from './PhysicianSearchResults'
import { type QuestionControlProps } from './QuestionControlProps'
import { usePhysicianSearch } from './usePhysicianSearch'

/**
 * Lets the person search for their doctor by name. The answer is the doctor whom they choose, or an empty record if they want
 * to enter the details by hand. Either of them submits the page at once.
 */
export const PhysicianSearchField = ({ question, name, testID, style }: QuestionControlProps) => {
  const form = useFormContext()
  const submitPage = useContext(SubmitContext)
  const isSubmitting = useContext(IsSubmitting)
  const { value: chosenPhysician, onChange, ref } = useField(name)
  // The question itself has no text field that could be touched. So only a submit sets this, for all questions of the page.
  const hasTriedToSubmit = useFormFact(form, () => form.getFieldState(name).isTouched)

  // The typed name is an answer of its own, like the postal code, which the person has entered on an earlier page.
  const nameInput = useInputField('providerName')
  const postalCode: string | undefined = useWatch({ name: 'postalZip', exact: true })
  const search = usePhysicianSearch(postalCode, nameInput.value)

  // If the page is submitted without a doctor, the focus moves to the first one that was found, or else to the name. An error is
  // only shown for a missing name.
  const firstResult = useRef<View>(null)
  useImperativeHandle(
    ref,
    () => ({ focus: () => (firstResult.current ?? nameInput.inputRef.current)?.focus() }),
    [nameInput.inputRef],
  )

  const chooseAndSubmit = (physician: object) => {
    // The page is being sent with the earlier choice.
    if (isSubmitting) return
    onChange(physician)
    submitPage?.()
  }
  const clearName = () => {
    nameInput.onChangeText('')
    nameInput.inputRef.current?.focus()
  }

  const isNameMissing = hasTriedToSubmit && !nameInput.value
  const label = findMessage(question.label)
  return (
    <View style={style}>
      <Input
        {...nameInput}
        isLarge
        testID={testID}
        labelMessage={label && { message: label, values: { postalCode } }}
        placeholderMessage={findMessage(question.placeholder)}
        helperText={findMessage(question.description)}
        errorText={isNameMissing ? messages.required : undefined}
        inlineDescription={<ClearSearchButton onPress={clearName} />}
      />
      <FieldError message={search.status === 'failed' ? messages.pcpSearchError : undefined} />
      <PhysicianSearchResults
        {...{ search, isSubmitting }}
        chosen={chosenPhysician}
        onChoose={chooseAndSubmit}
        firstResultRef={firstResult}
      />
      <Button
        appearance="link"
        intent="secondary"
        labelMessage={messages.manuallyAddDetails}
        onPress={() => chooseAndSubmit({})}
      />
    </View>
  )
}
