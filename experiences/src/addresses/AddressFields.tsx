import { CheckboxField } from '@zelto/components/choices/choiceFields'
import { LabeledBasicDropdownField } from '@zelto/components/dropdowns/dropdownFields'
import { InputField } from '@zelto/components/forms/InputField'
import { type LabeledFieldProps } from '@zelto/components/forms/LabeledFieldProps'
import { autofill } from '@zelto/platform/autofill'
import { messages } from '@zelto/translations/messages'
import { STATE_OPTIONS } from './stateOptions'

interface Props {
  /** The name that each field has in the values of the surrounding form. */
  names: Record<'street' | 'unit' | 'city' | 'state' | 'zip' | 'isMain', string>
  unitLabels: Pick<LabeledFieldProps, 'labelMessage' | 'helperText'>
}

/** The fields of a form for a shipping address. */
export const AddressFields = ({ names, unitLabels }: Props) => (
  <>
    <InputField
      isLarge
      name={names.street}
      labelMessage={messages['requestSupplies.label.address1']}
      {...autofill('street')}
    />
    <InputField isLarge name={names.unit} {...unitLabels} {...autofill('unit')} />
    <InputField
      isLarge
      name={names.city}
      labelMessage={messages['requestSupplies.label.city']}
      {...autofill('city')}
    />
    <LabeledBasicDropdownField
      isLarge
      searchable
      // Staff may have stored a state that isn't in the list, such as "AE" for a base abroad.
      allowCustomValues
      fieldName={names.state}
      options={STATE_OPTIONS}
      labelMessage={messages['requestSupplies.label.state']}
      placeholderMessage={messages['requestSupplies.state.search']}
    />
    <InputField
      isLarge
      isMaskedMobile
      mask="99999"
      name={names.zip}
      labelMessage={messages['requestSupplies.label.zip']}
      {...autofill('zip')}
      keyboardType="number-pad"
    />
    <CheckboxField name={names.isMain} labelMessage={messages['requestSupplies.label.makeDefault']} />
  </>
)
