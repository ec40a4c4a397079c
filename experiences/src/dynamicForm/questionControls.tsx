import { CheckboxField, CheckboxListField, RadioInputListField } from '@zelto/components/choices/choiceFields'
import { type FieldOption } from '@zelto/components/choices/ChoiceList'
import { InputField } from '@zelto/components/forms/InputField'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { type ComponentProps, type ComponentType } from 'react'
import { findMessage } from './formRules'
import { type QuestionControlProps } from './QuestionControlProps'

/** What all fields have in common. */
const fieldProps = ({ question, name, testID, labelMessage, style }: QuestionControlProps) => ({
  name,
  testID,
  labelMessage,
  placeholderMessage: findMessage(question.placeholder),
  helperText: findMessage(question.description),
  isLarge: true,
  style,
})

const optionsOf = ({ options = [], skipOptionTranslation }: DynamicFormQuestionSchema): FieldOption[] => {
  const textOf = (text: string | undefined): ZeltoIntlMessage | undefined =>
    skipOptionTranslation && text !== undefined
      ? { message: messages.x, values: { x: text } }
      : findMessage(text)
  return options.map(({ value, label, description, icon }) => ({
    value: String(value),
    label: textOf(label),
    description: textOf(description),
    icon,
  }))
}

const inputControl = (own?: Partial<ComponentProps<typeof InputField>>) => {
  const InputControl = (props: QuestionControlProps) => <InputField {...fieldProps(props)} {...own} />
  return InputControl
}

const RadioControl = (props: QuestionControlProps) => (
  <RadioInputListField isButton {...fieldProps(props)} options={optionsOf(props.question)} />
)

const ChecklistControl = (props: QuestionControlProps) => (
  <CheckboxListField
    isButton
    {...fieldProps(props)}
    options={optionsOf(props.question)}
    exclusiveWith={props.question.exclusiveWith}
  />
)

const CheckboxControl = ({ name, testID, labelMessage, style }: QuestionControlProps) => (
  <CheckboxField {...{ name, testID, labelMessage, style }} />
)

/** By the type of the question. Lists aren't among them: they draw questions themselves. */
export const questionControls: Partial<Record<string, ComponentType<QuestionControlProps>>> = {
  text: inputControl(),
  number: inputControl({ keyboardType: 'number-pad' }),
  password: inputControl({ secureTextEntry: true }),
  textArea: inputControl({ multiline: true, numberOfLines: 4 }),
  radio: RadioControl,
  checklist: ChecklistControl,
  checkbox: CheckboxControl,
}
