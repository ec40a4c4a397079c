import { ComboBoxField } from '@zelto/components/comboBox/ComboBoxField'
import { Option } from '@zelto/components/comboBox/Option'
import { LabeledCreatableDropdownField } from '@zelto/components/dropdowns/dropdownFields'
import { InputField } from '@zelto/components/forms/InputField'
import { messages } from '@zelto/translations/enrollment'
import { FieldRow } from '../parts/FieldRow'
import { useIsV1 } from '../useIsV1'

interface Props {
  /** The insurers to choose from. If there are none, the field for the insurer is a text field. */
  insurerOptions: string[]
}

/** The field for the insurer. People can also type a name that isn't among the options. */
const InsurerField = ({ insurerOptions }: Props) => {
  const isV1 = useIsV1()
  const field = {
    labelMessage: messages.insuranceProviderInput,
    placeholderMessage: messages.insuranceProviderInputPlaceholder,
    isLarge: !isV1,
    testID: 'planInputField',
  }
  if (!insurerOptions.length) return <InputField name="plan" {...field} />
  if (isV1)
    return (
      <ComboBoxField name="plan" limitDropdownHeight {...field}>
        {insurerOptions.map((name, index) => (
          // Two options may have the same name, so the name can't be the key.
          <Option key={index} value={name}>
            {name}
          </Option>
        ))}
      </ComboBoxField>
    )
  const options = insurerOptions.map(name => ({ value: name, label: name }))
  return <LabeledCreatableDropdownField fieldName="plan" searchable options={options} {...field} />
}

/** The fields for the insurance: the insurer, the member id and the group id. */
export const CoverageInput = ({ insurerOptions }: Props) => {
  const isV1 = useIsV1()
  return (
    <>
      <FieldRow>
        <InsurerField insurerOptions={insurerOptions} />
      </FieldRow>
      <FieldRow>
        <InputField
          name="subscriberId"
          labelMessage={messages.insuranceMemberInput}
          placeholderMessage={messages.insuranceMemberInputPlaceholder}
          isLarge={!isV1}
          testID="subscriberId"
        />
      </FieldRow>
      <FieldRow>
        <InputField
          name="groupId"
          labelMessage={messages.insuranceGroupInput}
          helperText={isV1 ? messages.optional : messages.insuranceGroupInputHelperText}
          placeholderMessage={messages.insuranceGroupInputPlaceholder}
          isLarge={!isV1}
          testID="groupId"
        />
      </FieldRow>
    </>
  )
}
