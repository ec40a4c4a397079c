/*
 * Renders the inputs for an insurance card inside the `Form` of `InsuranceForm`. No values or
 * change handlers are passed along: a field is tied to the form by its `name` alone. These names
 * must therefore stay equal to the keys of the card that the form starts with and that
 * `findErrors` checks.
 */
import { ComboBoxField } from '@zelto/components/comboBox/ComboBoxField'
import { Option } from '@zelto/components/comboBox/Option'
import { InputField } from '@zelto/components/forms/InputField'
import { messages } from '@zelto/translations/enrollment'

interface Props {
  /** The insurers to choose from. Other names can be typed. */
  insurerOptions: string[]
  /**
   * Without the group field, the card's `insuranceGroupId` still remains among the form's initial
   * values.
   */
  hasGroupId: boolean
  /**
   * Locks or unlocks the fields together; `InsuranceForm` also passes false during a submit.
   */
  editable: boolean
}

/** The fields of a form for an insurance card. Their names are those of an `InsuranceCard`. */
export const CardFields = ({ insurerOptions, hasGroupId, editable }: Props) => (
  <>
    <ComboBoxField
      isLarge
      limitDropdownHeight
      name="insuranceCarrier"
      labelMessage={messages.insuranceProviderInput}
      placeholderMessage={messages.insuranceProviderInputPlaceholder}
      editable={editable}
      testID="insuranceCarrierInputField"
    >
      {insurerOptions.map(name => (
        <Option key={name} value={name}>
          {name}
        </Option>
      ))}
    </ComboBoxField>
    <InputField
      isLarge
      name="insuranceMemberId"
      labelMessage={messages.insuranceMemberInput}
      placeholderMessage={messages.insuranceMemberInputPlaceholder}
      editable={editable}
      testID="insuranceMemberIdInputField"
    />
    {hasGroupId && (
      <InputField
        isLarge
        name="insuranceGroupId"
        labelMessage={messages.insuranceGroupInput}
        helperText={messages.insuranceGroupInputHelperText}
        placeholderMessage={messages.insuranceGroupInputPlaceholder}
        editable={editable}
        testID="insuranceGroupIdInputField"
      />
    )}
  </>
)
