/*
 * Builds one form that holds the library's fields together, checks it and prints what was sent.
 * Field names are the link between the parts: a field writes its value under its name, RULES looks
 * it up under the same name, and validate returns the message under it again. A name changed in
 * one place only would leave a rule testing a value that is never set. After a successful submit
 * the values go into state as JSON and appear below the button.
 */
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import {
  ButtonRadioInputField,
  CheckboxField,
  CheckboxListField,
  RadioInputField,
  RadioInputListField,
} from '@zelto/components/choices/choiceFields'
import { RadioChooser } from '@zelto/components/choices/RadioChooser'
import { RadioChooserRowField } from '@zelto/components/choices/RadioChooserRowField'
import { ComboBoxField } from '@zelto/components/comboBox/ComboBoxField'
import { Option as ComboBoxOption } from '@zelto/components/comboBox/Option'
import {
  BasicDropdownField,
  CreatableDropdownField,
  DropdownSelectField,
  LabeledBasicDropdownField,
  LabeledCreatableDropdownField,
  LabeledDropdownSelectField,
} from '@zelto/components/dropdowns/dropdownFields'
import { Form } from '@zelto/components/forms/Form'
import { InputField } from '@zelto/components/forms/InputField'
import { DateInputField, PhoneInputField } from '@zelto/components/forms/maskedInputFields'
import { Body, Heading4 } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { validatePhone } from '@zelto/utils/validation'
import { useState } from 'react'
import { View } from 'react-native'
import { type Page } from '../Page'
import { messageOptions, optionsNamed, READING_TYPES, SEXES, SYMPTOMS } from '../sampleOptions'

const { jr, sr, suffixThree, female, male, other } = messages
/**
 * These texts and the languages below are the starting options of the two creatable fields, where
 * a user may add others.
 */
const CITIES = optionsNamed(['El Paso', 'Las Cruces', 'Reno', 'Sacramento', 'San José', 'Tucson'])
const LANGUAGES = optionsNamed(['English', 'Español', 'Mixteco', 'Náhuatl', 'Tagalog', 'Tiếng Việt'])
/**
 * Counts upwards from first: numbersFrom(4, 4) gives 4 to 7 for the feet, and numbersFrom(0, 12)
 * gives 0 to 11 for the inches. Values are numbers and labels are texts. As 0 is a valid number of
 * inches, a rule that uses Boolean would refuse it.
 */
const numbersFrom = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ value: first + index, label: String(first + index) }))

/** What a field has to fulfil, and what is said if it doesn't. */
const RULES: Record<string, [isRight: (value: any) => unknown, message: MessageDescriptor]> = {
  name: [Boolean, messages.required],
  born: [value => /^\d{4}-/.test(value), messages.invalidDate],
  suffix: [Boolean, messages.required],
  gender: [Boolean, messages.required],
  city: [Boolean, messages.required],
  language: [Boolean, messages.required],
  state: [Boolean, messages.required],
  phone: [value => validatePhone(value ?? ''), messages.invalidPhone],
  symptoms: [value => value?.length > 0, messages.symptomsAtLeastOnePrompt],
  readingType: [Boolean, messages.measurementTypeRequired],
  cravings: [Boolean, messages.required],
  hunger: [Boolean, messages.required],
  agreed: [Boolean, messages.required],
}

/**
 * Goes through the rules and not through the values, so a field that was never touched is checked
 * too. The result has a key for each rule, and undefined there means that the field is right. With
 * no values at all, born is tested as the text "undefined" and fails, phone is tested as an empty
 * text, and symptoms compares undefined with 0, which is false. Feet, inches, sex, mood, supplies
 * and card have no rule, so they can stay empty.
 */
const validate = (values: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(RULES).map(([name, [isRight, message]]) => [
      name,
      isRight(values[name]) ? undefined : intlFormatMessage(message),
    ]),
  )

/**
 * The form starts from an empty object, so each value is undefined until its field sets one.
 * Fields may share a name: the two mood radios are choices for one value, and the two supplies
 * checkboxes are marked as multiple to collect under one name. In the RadioChooser, options and
 * label messages belong together by position, so both lists must keep the same order and length.
 * The date field's format begins with the year because the rule for born looks for four digits and
 * a hyphen.
 */
const LibraryForm = () => {
  // An empty text means that nothing was sent yet. This cannot be mixed up with a real result,
  // since JSON of an object has at least its two braces. Keys whose value is undefined are left
  // out of the JSON, so untouched fields may be missing from it.
  const [sent, setSent] = useState('')
  return (
    <Form
      initialValues={{}}
      validate={validate}
      onSubmit={values => setSent(JSON.stringify(values, null, 1))}
      style={{ gap: 24, width: '100%' }}
    >
      <InputField name="name" labelMessage={messages.firstName} />
      <DateInputField
        name="born"
        customValueFormat="yyyy-MM-dd"
        labelMessage={messages.dateOfBirth}
        helperText={messages.dateFormatString}
      />
      <PhoneInputField name="phone" labelMessage={messages.phone} helperText={messages.phoneFormatString} />
      <BasicDropdownField
        fieldName="suffix"
        title={messages.suffix}
        placeholderMessage={messages.suffix}
        options={messageOptions([jr, sr, suffixThree])}
      />
      <LabeledBasicDropdownField
        fieldName="gender"
        labelMessage={messages.gender}
        placeholderMessage={messages.select}
        options={messageOptions([female, male, other])}
      />
      <CreatableDropdownField
        searchable
        fieldName="city"
        title={messages.city}
        placeholderMessage={messages.city}
        options={CITIES}
      />
      <LabeledCreatableDropdownField
        searchable
        fieldName="language"
        labelMessage={messages.patientProfileLanguage}
        placeholderMessage={messages.select}
        options={LANGUAGES}
      />
      <DropdownSelectField
        fieldName="feet"
        title={messages.feet}
        placeholderMessage={messages.feet}
        options={numbersFrom(4, 4)}
      />
      <LabeledDropdownSelectField
        fieldName="inches"
        labelMessage={messages.inches}
        placeholderMessage={messages.select}
        options={numbersFrom(0, 12)}
      />
      <ComboBoxField name="state" labelMessage={messages.state} placeholderMessage={messages.select}>
        {['Nevada', 'New Mexico', 'Texas'].map(state => (
          <ComboBoxOption key={state} value={state}>
            {state}
          </ComboBoxOption>
        ))}
      </ComboBoxField>
      <ButtonRadioInputField name="sex" labelMessage={messages.sexAtBirth} options={SEXES} />
      <CheckboxListField
        name="symptoms"
        labelMessage={messages.symptoms}
        options={SYMPTOMS}
        exclusiveWith="none"
      />
      <RadioInputListField
        isButton
        name="readingType"
        labelMessage={messages.readingType}
        options={READING_TYPES}
      />
      <RadioChooser
        header={messages.dailyLog}
        options={['sometimes', 'often', 'always']}
        optionLabelMessages={[messages.sometimes, messages.often, messages.always]}
      >
        <RadioChooserRowField name="cravings" labelMessage={messages.cravings} />
        <RadioChooserRowField name="hunger" labelMessage={messages.hunger} />
      </RadioChooser>
      <View style={{ gap: 12 }}>
        <Heading4 message={messages.mood} />
        <RadioInputField name="mood" value="good" labelMessage={messages.good} />
        <RadioInputField name="mood" value="bad" labelMessage={messages.bad} />
      </View>
      <View style={{ gap: 12 }}>
        <Heading4 message={messages.request} />
        <CheckboxField multiple name="supplies" value="strips" labelMessage={messages.ketones} />
        <CheckboxField multiple name="supplies" value="cuff" labelMessage={messages.bloodPressure} />
        <CheckboxField name="card" value="missing" labelMessage={messages.noInsuranceCard} />
      </View>
      <CheckboxField name="agreed" labelMessage={messages.insuranceDisclaimer} />
      <SubmitButton labelMessage={messages.submit} />
      {sent !== '' && <Body testID="sent">{sent}</Body>}
    </Form>
  )
}

/**
 * The form is wrapped as an element and not called as a function, so its state belongs to
 * LibraryForm.
 */
export const libraryForm: Page = {
  title: 'A form with every field',
  samples: { 'The form': () => <LibraryForm /> },
}
