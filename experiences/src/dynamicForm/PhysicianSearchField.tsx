import { Button } from '@zelto/components/buttons/Button'
import { FieldError } from '@zelto/components/forms/FieldError'
import { SubmitContext } from '@zelto/components/forms/Form'
import { Input } from '@zelto/components/forms/Input'
import { useField } from '@zelto/components/forms/useField'
import { useFormFact } from '@zelto/components/forms/useFormFact'
import { useInputField } from '@zelto/components/forms/useInputField'
import { useTheme } from '@zelto/components/styled'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CloseSymbol } from '@zelto/icons/handDrawnIcons'
import { messages } from '@zelto/translations/enrollment'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useContext, useImperativeHandle, useRef } from 'react'
import { useFormContext, useWatch } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { findMessage } from './formRules'
import { IsSubmitting } from './IsSubmitting'
import { PhysicianSearchResults } from './PhysicianSearchResults'
import { type QuestionControlProps } from './QuestionControlProps'
import { usePhysicianSearch } from './usePhysicianSearch'

const styles = StyleSheet.create({
  clearButton: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  clearSymbol: { fontSize: 20, lineHeight: 24, paddingLeft: 0, paddingRight: 0 },
})

const ClearButton = ({ onPress }: { onPress: () => void }) => (
  <PressTarget
    accessibilityLabel={useMessageText(messages.clearSearch)}
    onPress={onPress}
    style={styles.clearButton}
  >
    <CloseSymbol style={[styles.clearSymbol, { color: useTheme().tessorTextColorBase }]} />
  </PressTarget>
)

/**
 * Lets the person search for their doctor by name. The answer is the doctor whom they choose, or an empty record if they want to enter the
 * details by hand. Either of them submits the page at once.
 */
export const PhysicianSearchField = ({ question, name, testID, style }: QuestionControlProps) => {
  const form = useFormContext()
  const submitPage = useContext(SubmitContext)
  const isSubmitting = useContext(IsSubmitting)
  const { value: chosenPhysician, onChange, ref } = useField(name)
  const isTouched = useFormFact(form, () => form.getFieldState(name).isTouched)

  // Both texts are answers of their own. The postal code was entered on an earlier page.
  const nameInput = useInputField('providerName')
  const postalCode: string | undefined = useWatch({ name: 'postalZip', exact: true })
  const search = usePhysicianSearch(postalCode, nameInput.value)

  // If the page is submitted without a doctor, the focus moves to the first one that was found, or else to the name.
  const firstResult = useRef<View>(null)
  useImperativeHandle(
    ref,
    () => ({ focus: () => (firstResult.current ?? nameInput.inputRef.current)?.focus() }),
    [nameInput.inputRef],
  )

  const chooseAndSubmit = (physician: object) => {
    // Another choice would be shown, but not sent any more.
    if (isSubmitting) return
    onChange(physician)
    submitPage?.()
  }
  const clearName = () => {
    nameInput.onChangeText('')
    nameInput.inputRef.current?.focus()
  }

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
        errorText={isTouched && !nameInput.value ? messages.required : undefined}
        inlineDescription={<ClearButton onPress={clearName} />}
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
