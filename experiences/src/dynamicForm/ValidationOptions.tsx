import { RadioInputList } from '@zelto/components/choices/RadioInputList'
import { FieldError } from '@zelto/components/forms/FieldError'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { platformName } from '@zelto/platform/name'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'
import { type QuestionControlProps } from './QuestionControlProps'
import { type useValidationAnswer, type ValidationOption } from './useValidationAnswer'

const styles = StyleSheet.create({ box: { minHeight: 120, justifyContent: 'center' } })

interface Props extends Pick<QuestionControlProps, 'testID' | 'style'> {
  field: ReturnType<typeof useValidationAnswer>['field']
  /** The name of the question for screen readers. */
  nameMessage: ZeltoIntlMessage
  /** Undefined while they are loading. A spinner is shown then. */
  options: ValidationOption[] | undefined
  onChoose: (option: ValidationOption) => void
  /** An error text below the options. */
  notice?: ZeltoIntlMessage
}

/** Lets the person choose between the data that they have entered and a suggestion. */
export const ValidationOptions = ({
  field,
  nameMessage,
  options,
  onChoose,
  notice,
  testID,
  style,
}: Props) => {
  // When the options take the place of the spinner, phones announce the question by this call, and browsers by `aria-live`.
  useAnnounced(useMessageText(options && nameMessage))
  return (
    <View aria-live={platformName === 'web' ? 'polite' : undefined} style={[styles.box, style]}>
      {options ? (
        <RadioInputList
          isButton
          {...{ ...field, nameMessage, options, testID }}
          onChange={value => onChoose(options.find(option => option.value === value)!)}
        />
      ) : (
        <>
          <Spinner size="large" />
          <FieldError message={field.error} />
        </>
      )}
      <FieldError message={notice} />
    </View>
  )
}
