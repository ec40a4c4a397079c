import { ComboBoxField } from '@zelto/components/comboBox/ComboBoxField'
import { Option } from '@zelto/components/comboBox/Option'
import { LabeledBasicDropdownField } from '@zelto/components/dropdowns/dropdownFields'
import { InputField } from '@zelto/components/forms/InputField'
import { messages } from '@zelto/translations/enrollment'
import { FieldRow } from '../parts/FieldRow'
import { useIsOldVersion } from '../useIsOldVersion'

interface Props {
  /** Without any, the insurer's name is typed. */
  insurerOptions: string[]
}

/** Where there are insurers to choose from, the old version takes any other name, too. */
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
          // Two insurers may have the same name.
          <Option key={index} value={name}>
            {name}
          </Option>
        ))}
      </ComboBoxField>
    )
  const options = insurerOptions.map(name => ({ value: name, label: name }))
  return <LabeledBasicDropdownField fieldName="plan" searchable options={options} {...field} />
}

/** The fields for what stands on an insurance card. */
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
