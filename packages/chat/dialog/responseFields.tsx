import { FormImagePickerInput } from '@zelto/forms/FormImagePickerInput'
import { FormTextArea } from '@zelto/forms/FormTextArea'
import { messages } from '@zelto/translations/messages'
import { type ComponentProps } from 'react'
import { object, string } from 'yup'
import { type DialogOption, OptionType } from './AssistantDialog'

type TextAreaProps = ComponentProps<typeof FormTextArea>
type FormProps = Pick<TextAreaProps, 'control' | 'onFocus'>
type FieldProps = FormProps & { option: DialogOption }

const ImageField = ({ option: { optionName, optionText, required }, control }: FieldProps) => (
  <FormImagePickerInput control={control} name={optionName} label={optionText} required={required} />
)

const TextField = ({ option, control, onFocus }: FieldProps) => (
  <FormTextArea
    control={control}
    name={option.optionName}
    label={option.optionText}
    required={option.required}
    placeholder={option.placeholderText ?? undefined}
    onFocus={onFocus}
  />
)

/** The field for each type of option. Options of other types have none. */
const fieldsByType: Partial<Record<string, typeof TextField>> = {
  [OptionType.IMAGE]: ImageField,
  [OptionType.FREETEXT]: TextField,
}

/** The fields of the form for a prompt. */
export const ResponseFields = ({ options, ...formProps }: FormProps & { options: DialogOption[] }) =>
  options.map(option => {
    const Field = fieldsByType[option.optionType]
    return Field && <Field key={option.optionName} option={option} {...formProps} />
  })

/** The validation rules for these fields. An option without a field is never required: nobody could fill it in. */
export const generateSchema = (options: DialogOption[], requiredText = messages.required.defaultMessage) => {
  const rules = options
    .filter(({ optionType }) => fieldsByType[optionType])
    .map(({ optionName, required }) => [
      optionName,
      required ? string().trim().required(requiredText) : string(),
    ])
  return object(Object.fromEntries(rules))
}
