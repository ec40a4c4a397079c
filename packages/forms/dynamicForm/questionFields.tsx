import { messages } from '@zelto/translations/messages'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { type FormsPackageQuestionSchema } from '@zelto/wire/formsPackageForm'
import { type ComponentProps, type ComponentType } from 'react'
import { FormSelect } from '../FormSelect'
import { FormTextInput } from '../FormTextInput'
import { findMessage } from './formsRules'

export interface QuestionFieldProps {
  question: FormsPackageQuestionSchema
  /** What all fields have in common. */
  field: {
    name: string
    testID: string
    label?: KitMessage
    placeholder?: string
    helperText?: KitMessage
    variant: 'large'
    required: boolean
    disabled?: boolean
  }
}

/** The options of a question, with their labels. */
const optionsOf = ({ data: { options = [], skipOptionTranslation } = {} }: FormsPackageQuestionSchema) => {
  const textAt = (text: string): KitMessage =>
    skipOptionTranslation ? [messages.x, { x: text }] : (findMessage(text) ?? '')
  return options.map(({ value, label, description }) => ({
    value: String(value),
    label: textAt(label),
    description: description === undefined ? undefined : textAt(description),
  }))
}

const textField = (own?: Partial<ComponentProps<typeof FormTextInput>>) => {
  const TextField = ({ field }: QuestionFieldProps) => <FormTextInput {...field} {...own} />
  return TextField
}

const SelectField = ({ question, field }: QuestionFieldProps) => (
  <FormSelect {...field} items={optionsOf(question)} />
)

/** By the type of the question. Lists aren't among them: they draw questions themselves. */
export const questionFields: Partial<Record<string, ComponentType<QuestionFieldProps>>> = {
  text: textField(),
  number: textField({ keyboardType: 'numeric' }),
  select: SelectField,
}

export const UnknownQuestion = () => (
  <Notification variant="error" title={findMessage('common.forms.questionError')} />
)
