import { Button } from '@zelto/components/buttons/Button'
import { CheckboxField, CheckboxListField, RadioInputListField } from '@zelto/components/choices/choiceFields'
import {
  BasicDropdownField,
  CreatableDropdownField,
  DropdownSelectField,
  LabeledBasicDropdownField,
  LabeledCreatableDropdownField,
  LabeledDropdownSelectField,
} from '@zelto/components/dropdowns/dropdownFields'
import { InputField } from '@zelto/components/forms/InputField'
import { DateInputField, PhoneInputField } from '@zelto/components/forms/maskedInputFields'
import { Callout } from '@zelto/components/notices/Callout'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { followLink } from '@zelto/platform/links/followLink'
import { platformName } from '@zelto/platform/name'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type DynamicFormQuestionSchema } from '@zelto/wire/dynamicForm'
import { type ComponentProps, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { AddressValidationQuestionField } from './AddressValidationQuestionField'
import { DateTimeConfirmation } from './DateTimeConfirmation'
import { FileUpload } from './FileUpload'
import { findMessage } from './formRules'
import { IconItem } from './IconItem'
import { InformationalContent } from './InformationalContent'
import { InsuranceValidationQuestionField } from './InsuranceValidationQuestionField'
import { PatientTestimony } from './PatientTestimony'
import { PhysicianSearchField } from './PhysicianSearchField'
import { type QuestionControlProps } from './QuestionControlProps'

const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 12 },
})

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

const optionsOf = ({ options = [], skipOptionTranslation }: DynamicFormQuestionSchema) => {
  const textOf = (text: string | undefined): ZeltoIntlMessage | undefined =>
    skipOptionTranslation && text !== undefined
      ? { message: messages.x, values: { x: text } }
      : findMessage(text)
  return options.map(({ value, label, description, icon }) => ({
    value: String(value),
    label: textOf(label) ?? '',
    description: textOf(description),
    icon,
  }))
}

const inputControl = (
  own?: Partial<ComponentProps<typeof InputField>>,
  Field: ComponentType<ComponentProps<typeof InputField>> = InputField,
) => {
  const InputControl = (props: QuestionControlProps) => {
    const { style, ...field } = fieldProps(props)
    // The error belongs to the field, so the space comes after both.
    return <Field {...field} {...own} wrapperStyle={style} />
  }
  return InputControl
}

/** A dropdown with a label, and the same without one. */
type DropdownPair = readonly [
  labelled: typeof LabeledBasicDropdownField | typeof LabeledDropdownSelectField,
  bare: typeof BasicDropdownField | typeof DropdownSelectField,
]

const list: DropdownPair = [LabeledBasicDropdownField, BasicDropdownField]
const creatableList: DropdownPair = [LabeledCreatableDropdownField, CreatableDropdownField]
const systemMenu: DropdownPair = [LabeledDropdownSelectField, DropdownSelectField]

const dropdownControl = (pairFor: (question: DynamicFormQuestionSchema) => DropdownPair) => {
  const DropdownControl = (props: QuestionControlProps) => {
    const { name, style, labelMessage, helperText, isLarge, ...field } = fieldProps(props)
    const [Labelled, Bare] = pairFor(props.question)
    const dropdown = { ...field, fieldName: name, searchable: true, options: optionsOf(props.question) }
    return (
      <View style={style}>
        {labelMessage ? (
          <Labelled {...dropdown} {...{ labelMessage, helperText, isLarge }} />
        ) : (
          <Bare {...dropdown} />
        )}
      </View>
    )
  }
  return DropdownControl
}

const ListControl = dropdownControl(({ isCreatable }) => (isCreatable ? creatableList : list))
const SelectControl = dropdownControl(() => (platformName === 'web' ? systemMenu : list))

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

const CheckboxControl = ({ question, name, testID, labelMessage, style }: QuestionControlProps) => (
  <CheckboxField
    {...{ name, testID, labelMessage, style }}
    descriptionMessage={findMessage(question.description)}
  />
)

const CalloutControl = ({ question, labelMessage, values, style }: QuestionControlProps) => {
  const message = findMessage(question.description)
  return (
    <Callout
      intent={question.intent as ComponentProps<typeof Callout>['intent']}
      title={labelMessage}
      description={message && { message, values }}
      style={style}
    />
  )
}

const DescriptionControl = ({ question, labelMessage, style }: QuestionControlProps) => {
  const text = useMessageText(labelMessage)
  return text ? (
    <TessorBody size={16} lineHeightMultiplier={1.4} style={[{ textAlign: question.textAlign }, style]}>
      {text}
    </TessorBody>
  ) : null
}

const LinksControl = ({ question: { linkOptions = [] }, style }: QuestionControlProps) => (
  <View style={[styles.links, style]}>
    {linkOptions.map(({ url, labelMessageKey }) => (
      <Button
        key={url}
        appearance="link"
        intent="secondary"
        labelMessage={findMessage(labelMessageKey)}
        onPress={() => followLink(url)}
      />
    ))}
  </View>
)

const FileControl = ({ name, testID, labelMessage, style }: QuestionControlProps) =>
  platformName === 'web' ? <FileUpload {...{ name, testID, style }} label={labelMessage} /> : null

const IconControl = ({ question: { description, icon }, labelMessage, style }: QuestionControlProps) => (
  <IconItem {...{ icon, style }} title={labelMessage} description={findMessage(description)} />
)

const TestimonyControl = ({ question, labelMessage, style }: QuestionControlProps) => (
  <PatientTestimony
    testimony={findMessage(question.testimony)}
    avatarUrl={question.avatarUrl}
    icon={question.icon}
    header={labelMessage}
    description={findMessage(question.description)}
    patientInfo={findMessage(question.patientInfo)}
    style={style}
  />
)

const AppointmentControl = ({ question: { date, time }, style }: QuestionControlProps) => (
  <DateTimeConfirmation {...{ date, time, style }} />
)

const InformationControl = ({ question, labelMessage, style }: QuestionControlProps) => {
  const { title, description, quoterInfo, imageUrl, icon, interpolation } = question
  return (
    <InformationalContent
      {...{ title, description, quoterInfo, imageUrl, icon, interpolation, style }}
      header={labelMessage}
    />
  )
}

/** By the type of the question. Lists aren't among them: they draw questions themselves. */
export const questionControls: Partial<Record<string, ComponentType<QuestionControlProps>>> = {
  text: inputControl(),
  number: inputControl({ keyboardType: 'number-pad' }),
  password: inputControl({ secureTextEntry: true }),
  textArea: inputControl({ multiline: true, numberOfLines: 4 }),
  date: inputControl({}, DateInputField),
  phone: inputControl({}, PhoneInputField),
  typeahead: ListControl,
  dropdown: ListControl,
  select: SelectControl,
  dropdownSelect: SelectControl,
  radio: RadioControl,
  checklist: ChecklistControl,
  checkbox: CheckboxControl,
  fileUpload: FileControl,
  callout: CalloutControl,
  description: DescriptionControl,
  linkOptions: LinksControl,
  iconItem: IconControl,
  patientTestimony: TestimonyControl,
  dateTimeConfirmation: AppointmentControl,
  informationalContent: InformationControl,
  addressValidation: AddressValidationQuestionField,
  insuranceValidation: InsuranceValidationQuestionField,
  pcpSearch: PhysicianSearchField,
}
