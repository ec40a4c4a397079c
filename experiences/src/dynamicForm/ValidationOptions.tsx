import { type FieldOption } from '@zelto/components/choices/ChoiceList'
import { RadioInputList } from '@zelto/components/choices/RadioInputList'
import { FieldError } from '@zelto/components/forms/FieldError'
import { useField } from '@zelto/components/forms/useField'
import { Spinner } from '@zelto/components/progress/Spinner'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { platformName } from '@zelto/platform/name'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { useFormContext } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { type QuestionControlProps } from './QuestionControlProps'

const styles = StyleSheet.create({ box: { minHeight: 120, justifyContent: 'center' } })

/** What the person entered, or what is suggested in its place. */
export interface ValidationOption extends FieldOption {
  value: 'original' | 'suggested'
  /** What choosing it writes into the form. */
  data: Record<string, unknown>
}

/** The arguments of a message, those under the given names in red. */
export const highlight = (values: Record<string, string>, names: readonly string[]) => ({
  ...values,
  ...Object.fromEntries(
    names.map(name => [
      name,
      <TessorBody key={name} size="small" weight="bold" color="danger" lineHeightMultiplier={1.5}>
        {values[name]}
      </TessorBody>,
    ]),
  ),
})

/** The answer to a question that asks which data is right. */
export const useValidationAnswer = (name: string) => {
  const { setValues } = useFormContext()
  const { value, error, ref, onChange } = useField(name)
  return {
    field: { value, error, ref },
    /** Writes the data together with the answer. */
    answer: (chosen: ValidationOption['value'] | '', data: ValidationOption['data'] = {}) => {
      setValues(data)
      onChange(chosen)
    },
  }
}

interface Props
  extends ReturnType<typeof useValidationAnswer>, Pick<QuestionControlProps, 'testID' | 'style'> {
  nameMessage: ZeltoIntlMessage
  /** None while they are being looked for. */
  options?: ValidationOption[]
  /** Why there may be no suggestion. */
  notice?: ZeltoIntlMessage
}

export const ValidationOptions = ({ field, answer, nameMessage, options, notice, testID, style }: Props) => {
  // Browsers tell by themselves what has come.
  useAnnounced(useMessageText(options && nameMessage))
  return (
    <View aria-live={platformName === 'web' ? 'polite' : undefined} style={[styles.box, style]}>
      {options ? (
        <RadioInputList
          isButton
          {...{ ...field, nameMessage, options, testID }}
          onChange={chosen => {
            const option = options.find(({ value }) => value === chosen)!
            answer(option.value, option.data)
          }}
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
