import { ComboBoxField } from '@zelto/components/comboBox/ComboBoxField'
import { Option } from '@zelto/components/comboBox/Option'
import { LabeledBasicDropdownField } from '@zelto/components/dropdowns/dropdownFields'
import { InputField } from '@zelto/components/forms/InputField'
import { messages } from '@zelto/translations/enrollment'
import { FieldRow } from '../parts/FieldRow'
import { useIsOldVersion } from '../useIsOldVersion'

interface Props {
  /** The insurers to choose from. If there are none, the field for the insurer is a text field. */
  insurerOptions: string[]
}

/** The field for the insurer. In the old version, people can also type a name that isn't among the options. */
const InsurerField = ({ insurerOptions }: Props) => {
  const isOldVersion = useIsOldVersion()
  const field = {
    labelMessage: messages.insuranceProviderInput,
    placeholderMessage: messages.insuranceProviderInputPlaceholder,
    isLarge: !isOldVersion,
    testID: 'planInputField',
  }
  if (!insurerOptions.length) return <InputField name="plan" {...field} />
  if (isOldVersion)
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
  return <LabeledBasicDropdownField fieldName="plan" searchable options={options} {...field} />
}

/** The fields for the insurance: the insurer, the member id and the group id. */
export const CoverageInput = ({ insurerOptions }: Props) => {
  const isOldVersion = useIsOldVersion()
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
          isLarge={!isOldVersion}
          testID="subscriberId"
        />
      </FieldRow>
      <FieldRow>
        <InputField
          name="groupId"
          labelMessage={messages.insuranceGroupInput}
          helperText={isOldVersion ? messages.optional : messages.insuranceGroupInputHelperText}
          placeholderMessage={messages.insuranceGroupInputPlaceholder}
          isLarge={!isOldVersion}
          testID="groupId"
        />
      </FieldRow>
    </>
  )
}
