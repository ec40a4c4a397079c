/*
 * Renders the fields for name, birth date and gender, and asks for the sex at birth only if the
 * gender is "other". The values live in the surrounding form, under the field names given here.
 * Without a form context from `react-hook-form` around it, the component can't watch the gender.
 */
import { LabeledBasicDropdownField } from '@zelto/components/dropdowns/dropdownFields'
import { InputField } from '@zelto/components/forms/InputField'
import { DateInputField } from '@zelto/components/forms/maskedInputFields'
import { messages } from '@zelto/translations/messages'
import { useWatch } from 'react-hook-form'
import { FieldPair, FieldRow } from '../parts/FieldRow'
import { useIsV1 } from '../useIsV1'

/**
 * The `value` is what the form stores, the `label` what people read.
 */
const FEMALE = { value: 'f', label: messages.female }
const MALE = { value: 'm', label: messages.male }
/**
 * Offered for the gender but not for the sex at birth. Its value also decides whether the second
 * dropdown appears.
 */
const OTHER = { value: 'o', label: messages.other }

/** The fields for the insured person. */
export const UserInput = () => {
  // V2 has larger labels.
  const isLarge = !useIsV1()
  // Subscribes to the field, so a new choice renders this component again. Choosing "o" brings up
  // the second dropdown, while "f", "m" or no choice yet gives `FieldPair` the value `false` as
  // its second part.
  const gender: unknown = useWatch({ name: 'gender' })
  return (
    <>
      <FieldPair
        first={
          <InputField
            name="firstName"
            labelMessage={messages.firstName}
            helperText={messages.legalFName}
            isLarge={isLarge}
            testID="firstName"
          />
        }
        second={
          <InputField
            name="lastName"
            labelMessage={messages.lastName}
            helperText={messages.legalLName}
            isLarge={isLarge}
            testID="lastName"
          />
        }
      />
      <FieldRow>
        <DateInputField
          name="dateOfBirth"
          labelMessage={messages.dob}
          helperText={messages.insuranceIssueDateInputPlaceholder}
          customValueFormat="yyyy-MM-dd"
          isLarge={isLarge}
        />
      </FieldRow>
      <FieldPair
        first={
          <LabeledBasicDropdownField
            fieldName="gender"
            labelMessage={messages.gender}
            placeholderMessage={messages.select}
            options={[FEMALE, MALE, OTHER]}
            isLarge={isLarge}
          />
        }
        second={
          gender === OTHER.value && (
            <LabeledBasicDropdownField
              fieldName="sexAtBirth"
              labelMessage={messages.sexAtBirth}
              placeholderMessage={messages.select}
              options={[FEMALE, MALE]}
              isLarge={isLarge}
            />
          )
        }
      />
    </>
  )
}
