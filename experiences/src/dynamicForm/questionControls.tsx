import { CheckboxField, CheckboxListField, RadioInputListField } from '@zelto/components/choices/choiceFields'
import { InputField } from '@zelto/components/forms/InputField'
import { DateInputField, PhoneInputField } from '@zelto/components/forms/maskedInputFields'
import { isFreeText } from '@zelto/forms/engine/isFreeText'
import { autofill } from '@zelto/platform/autofill'
import { platformName } from '@zelto/platform/name'
import { type ComponentProps, type ComponentType } from 'react'
import { AddressValidationQuestionField } from './AddressValidationQuestionField'
import { contentControls } from './contentControls'
import { DropdownControl, SelectControl } from './dropdownControls'
import { fieldProps } from './fieldProps'
import { FileUpload } from './FileUpload'
import { findMessage } from './formRules'
import { InsuranceValidationQuestionField } from './InsuranceValidationQuestionField'
import { PhysicianSearchField } from './PhysicianSearchField'
import { type QuestionControlProps } from './QuestionControlProps'
import { questionOptions } from './questionOptions'

/** What the questions about the own address ask for, by the ends of their names: "homeCity", "shippingCity". */
const ADDRESS_FACTS = { Address1: 'street', Address2: 'unit', City: 'city', Zip: 'zip' } as const

const addressAutofill = (name: string) => {
  const [, ending] = /^(?:home|shipping)(Address1|Address2|City|Zip)$/.exec(name) ?? []
  return ending && autofill(ADDRESS_FACTS[ending as keyof typeof ADDRESS_FACTS])
}

type InputProps = ComponentProps<typeof InputField>

/** Makes the control for a text input with these properties. */
const inputControl = (inputProps: Partial<InputProps>, Field: ComponentType<InputProps> = InputField) => {
  const InputControl = (props: QuestionControlProps) => {
    const { style, ...otherProps } = fieldProps(props)
    // `style` has the space below the question. On the wrapper, it comes after the error text, not before.
    return <Field {...otherProps} {...addressAutofill(props.name)} {...inputProps} wrapperStyle={style} />
  }
  return InputControl
}

const ShortTextControl = inputControl({})
const FreeTextControl = inputControl({ isGrowing: true })
const TextControl = (props: QuestionControlProps) =>
  isFreeText(props.question) ? <FreeTextControl {...props} /> : <ShortTextControl {...props} />

const RadioControl = (props: QuestionControlProps) => (
  <RadioInputListField isButton {...fieldProps(props)} options={questionOptions(props.question)} />
)

const ChecklistControl = (props: QuestionControlProps) => (
  <CheckboxListField
    isButton
    {...fieldProps(props)}
    options={questionOptions(props.question)}
    exclusiveWith={props.question.exclusiveWith}
  />
)

const CheckboxControl = ({ question, name, testID, labelMessage, style }: QuestionControlProps) => (
  <CheckboxField
    {...{ name, testID, labelMessage, style }}
    descriptionMessage={findMessage(question.description)}
  />
)

/** Only web pages can upload files. On phones nothing is shown. */
const FileControl = ({ name, testID, labelMessage, style }: QuestionControlProps) =>
  platformName === 'web' ? <FileUpload {...{ name, testID, style }} label={labelMessage} /> : null

/**
 * The controls by the type of the question. Only the type "objectList" is missing: its rows have questions, so
 * `DynamicFormQuestion` shows it.
 */
export const questionControls: Partial<Record<string, ComponentType<QuestionControlProps>>> = {
  ...contentControls,
  text: TextControl,
  number: inputControl({ keyboardType: 'number-pad' }),
  password: inputControl({ secureTextEntry: true }),
  textArea: inputControl({ multiline: true, numberOfLines: 4 }),
  date: inputControl({}, DateInputField),
  phone: inputControl({}, PhoneInputField),
  typeahead: DropdownControl,
  dropdown: DropdownControl,
  select: SelectControl,
  dropdownSelect: SelectControl,
  radio: RadioControl,
  checklist: ChecklistControl,
  checkbox: CheckboxControl,
  fileUpload: FileControl,
  addressValidation: AddressValidationQuestionField,
  insuranceValidation: InsuranceValidationQuestionField,
  pcpSearch: PhysicianSearchField,
}
