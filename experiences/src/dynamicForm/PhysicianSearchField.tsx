import { Button } from '@zelto/components/buttons/Button'
import { FieldError } from '@zelto/components/forms/FieldError'
import { SubmitContext } from '@zelto/components/forms/Form'
import { Input } from '@zelto/components/forms/Input'
import { useField } from '@zelto/components/forms/useField'
import { useFormFact } from '@zelto/components/forms/useFormFact'
import { useInputField } from '@zelto/components/forms/useInputField'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useTheme } from '@zelto/components/styled'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CloseSymbol } from '@zelto/icons/handDrawnIcons'
import { useAnnounced } from '@zelto/platform/announcements'
import { platformName } from '@zelto/platform/name'
import { messages } from '@zelto/translations/enrollment'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { isDeepEqual } from '@zelto/utils/values'
import { useContext, useImperativeHandle, useRef } from 'react'
import { useFormContext, useWatch } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { findMessage } from './formRules'
import { IsSubmitting } from './IsSubmitting'
import { PhysicianSearchResult } from './PhysicianSearchResult'
import { type QuestionControlProps } from './QuestionControlProps'
import { usePhysicianSearch } from './usePhysicianSearch'

const styles = StyleSheet.create({
  clear: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  results: { minHeight: 120, justifyContent: 'center', marginVertical: 12 },
})

const ClearButton = ({ onPress }: { onPress: () => void }) => (
  <PressTarget
    accessibilityLabel={useMessageText(messages.clearSearch)}
    onPress={onPress}
    style={styles.clear}
  >
    <CloseSymbol
      style={{
        color: useTheme().tessorTextColorBase,
        fontSize: 20,
        lineHeight: 24,
        paddingLeft: 0,
        paddingRight: 0,
      }}
    />
  </PressTarget>
)

const NothingFound = () => {
  const text = useMessageText(messages.noProvidersFound)
  return (
    <TessorBody {...useAnnounced(text)} size="small" style={{ textAlign: 'center' }}>
      {text}
    </TessorBody>
  )
}

/** Finds the person's doctor by name. Whoever picks one, or none, goes on to the next page at once. */
export const PhysicianSearchField = ({ question, name, testID, style }: QuestionControlProps) => {
  const form = useFormContext()
  const submit = useContext(SubmitContext)
  const isSubmitting = useContext(IsSubmitting)
  const { value, onChange, ref } = useField(name)
  const isTouched = useFormFact(form, () => form.getFieldState(name).isTouched)
  const input = useInputField('providerName')
  const postalCode: string | undefined = useWatch({ name: 'postalZip', exact: true })
  const search = usePhysicianSearch(postalCode, input.value)
  const firstResult = useRef<View>(null)
  // What is missing is a press on a doctor, if there are any.
  useImperativeHandle(
    ref,
    () => ({ focus: () => (firstResult.current ?? input.inputRef.current)?.focus() }),
    [input.inputRef],
  )
  // Browsers tell who was found by themselves.
  const found = Array.isArray(search) ? search : []
  useAnnounced(found.map(({ firstName, lastName }) => `${firstName} ${lastName}`).join(', '))
  const answer = (physician: object) => {
    // What is being sent stays on show.
    if (isSubmitting) return
    onChange(physician)
    submit?.()
  }
  const label = findMessage(question.label)

  const renderResults = () => {
    if (!search) return null
    if (search === 'running') return <Spinner size="large" />
    if (search === 'failed' || !search.length) return <NothingFound />
    return search.map((physician, index) => (
      <PhysicianSearchResult
        // The answer to a search never changes.
        key={index}
        ref={index ? undefined : firstResult}
        searchResult={physician}
        isFirst={!index}
        isPicked={isDeepEqual(physician, value)}
        isLoadingOnProviderSelect={isSubmitting}
        onSelectProvider={answer}
      />
    ))
  }

  return (
    <View style={style}>
      <Input
        {...input}
        isLarge
        testID={testID}
        labelMessage={label && { message: label, values: { postalCode } }}
        placeholderMessage={findMessage(question.placeholder)}
        helperText={findMessage(question.description)}
        errorText={isTouched && !input.value ? messages.required : undefined}
        inlineDescription={
          <ClearButton
            onPress={() => {
              input.onChangeText('')
              input.inputRef.current?.focus()
            }}
          />
        }
      />
      <FieldError message={search === 'failed' ? messages.pcpSearchError : undefined} />
      <View aria-live={platformName === 'web' ? 'polite' : undefined} style={styles.results}>
        {renderResults()}
      </View>
      <Button
        appearance="link"
        intent="secondary"
        labelMessage={messages.manuallyAddDetails}
        onPress={() => answer({})}
      />
    </View>
  )
}
