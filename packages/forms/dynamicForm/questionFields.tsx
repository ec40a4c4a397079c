import { messages } from '@zelto/translations/messages'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { type KitIconName } from '@zelto/ui-kit/icons/iconComponents'
import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { useZeltoIntl } from '@zelto/ui-kit/intl/useZeltoIntl'
import { type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'
import { type ComponentProps, type ComponentType, useMemo } from 'react'
import { isFreeText } from '../engine/isFreeText'
import { FormCheckbox, FormCheckboxButtonList, FormRadioInputButtonList } from '../formChoices'
import { FormSelect } from '../FormSelect'
import { FormTextArea } from '../FormTextArea'
import { FormTextInput } from '../FormTextInput'
import { FormTypeahead } from '../FormTypeahead'
import { DisplayQuestion } from './DisplayQuestion'
import { findMessage } from './formRules'
import { type QuestionFieldProps } from './QuestionFieldProps'

/** The options of a question for the kit's controls. */
const optionsOf = ({ data: { options = [], skipOptionTranslation } = {} }: FormsPackageQuestionSchema) => {
  // A schema has the paths of messages or, with `skipOptionTranslation`, the texts themselves.
  const textOf = (pathOrText: string): KitMessage =>
    (skipOptionTranslation ? pathOrText : findMessage(pathOrText)) ?? ''
  return options.map(({ value, label, description }) => ({
    value: String(value),
    label: textOf(label),
    description: description === undefined ? undefined : textOf(description),
  }))
}

/** Makes the control for a text input with these properties. */
const textField = (inputProps?: Partial<ComponentProps<typeof FormTextInput>>) => {
  const InputField = ({ field }: QuestionFieldProps) => <FormTextInput {...field} {...inputProps} />
  return InputField
}

const ShortTextField = textField()
const FreeTextField = textField({ isGrowing: true })
const TextField = (props: QuestionFieldProps) =>
  isFreeText(props.question) ? <FreeTextField {...props} /> : <ShortTextField {...props} />

const TextAreaField = ({ field }: QuestionFieldProps) => <FormTextArea {...field} numberOfLines={4} />

const CheckboxField = ({ field: { name, testID, label, disabled } }: QuestionFieldProps) => (
  <FormCheckbox {...{ name, testID, label, disabled }} />
)

const SelectField = ({ question, field }: QuestionFieldProps) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  return (
    <FormSelect
      {...field}
      // The default placeholder of the kit isn't translated.
      placeholder={field.placeholder ?? formatMessageAccessibility(messages.select)}
      items={optionsOf(question)}
    />
  )
}

const RadioField = ({ question, field }: QuestionFieldProps) => (
  <FormRadioInputButtonList {...field} options={optionsOf(question)} />
)

const ChecklistField = ({ question, field }: QuestionFieldProps) => (
  <FormCheckboxButtonList
    {...field}
    options={optionsOf(question)}
    exclusiveWith={question.data?.exclusiveWith}
  />
)

const TypeaheadField = ({ question, field }: QuestionFieldProps) => (
  <FormTypeahead {...field} items={useMemo(() => optionsOf(question), [question])} />
)

const Callout = ({ question: { data = {} }, field }: QuestionFieldProps) => (
  <Notification
    variant={data.intent as 'default'}
    iconName={data.icon as KitIconName}
    title={field.label}
    description={field.helperText}
  />
)

const NUMERIC = { keyboardType: 'numeric' } as const

/**
 * The controls by the type of the question. Only the type "objectList" is missing: its rows have questions, so `QuestionField`
 * shows it.
 */
export const questionFields: Partial<Record<string, ComponentType<QuestionFieldProps>>> = {
  text: TextField,
  number: textField(NUMERIC),
  password: textField({ secureTextEntry: true }),
  phone: textField({ ...NUMERIC, mask: '999-999-9999' }),
  date: textField({ ...NUMERIC, mask: '99/99/9999' }),
  textArea: TextAreaField,
  checkbox: CheckboxField,
  select: SelectField,
  radio: RadioField,
  checklist: ChecklistField,
  typeahead: TypeaheadField,
  callout: Callout,
  display: DisplayQuestion,
  // Nothing is shown, but the default value of the question is one of the answers.
  hidden: () => null,
}

/** Takes the place of a question whose type has no control. */
export const UnknownQuestion = () => (
  <Notification variant="error" title={findMessage('common.forms.questionError')} />
)
