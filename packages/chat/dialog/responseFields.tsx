import { FormImagePickerInput } from '@zelto/forms/FormImagePickerInput'
import { FormTextArea } from '@zelto/forms/FormTextArea'
import { messages } from '@zelto/translations/messages'
import { type ComponentProps } from 'react'
import { object, string } from 'yup'
import { type DialogOption, OptionType } from './AssistantDialog'

// The fields of the form for a prompt. An option asks for a picture or for a text. Options of other types have no field.

type TextAreaProps = ComponentProps<typeof FormTextArea>

interface Props extends Pick<TextAreaProps, 'control' | 'onFocus'> {
  options: DialogOption[]
}

export const ResponseFields = ({ options, control, onFocus }: Props) =>
  options.map(({ optionName, optionType, optionText, placeholderText, required }) => {
    const field = { control, name: optionName, label: optionText, required }
    if (optionType === OptionType.IMAGE) return <FormImagePickerInput key={optionName} {...field} />
    if (optionType !== OptionType.FREETEXT) return null
    return (
      <FormTextArea
        key={optionName}
        {...field}
        placeholder={placeholderText ?? undefined}
        onFocus={onFocus}
      />
    )
  })

const hasField = ({ optionType }: DialogOption) =>
  optionType === OptionType.IMAGE || optionType === OptionType.FREETEXT

/** The validation rules for these fields. An option without a field is never required: nobody could fill it in. */
export const generateSchema = (options: DialogOption[], requiredText = messages.required.defaultMessage) => {
  const rules = options
    .filter(hasField)
    .map(({ optionName, required }) => [
      optionName,
      required ? string().trim().required(requiredText) : string(),
    ])
  return object(Object.fromEntries(rules))
}
