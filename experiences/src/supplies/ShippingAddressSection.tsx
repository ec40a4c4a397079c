import { InputField } from '@zelto/components/forms/InputField'
import { useFormFact } from '@zelto/components/forms/useFormFact'
import { messages } from '@zelto/translations/messages'
import { isDeepEqual } from '@zelto/utils/values'
import { useEffect, useEffectEvent, useState } from 'react'
import { useFormContext } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { AddressFields } from '../addresses/AddressFields'
import { FormPart } from './FormPart'
import { ShippingAddressSummary, type ShippingAddressSummaryProps } from './ShippingAddressSummary'

/** The form's fields for the address, by the inputs of `AddressFields`. */
const FIELD_NAMES = {
  street: 'address.street1',
  unit: 'address.street2',
  city: 'address.city',
  state: 'address.state',
  zip: 'address.zip',
  isMain: 'makeDefault',
}

type Props = Omit<ShippingAddressSummaryProps, 'onChangePress'>

/**
 * The part of the form that asks where to send the supplies. It starts with a summary of the stored address. The fields
 * replace it when the patient presses "Change", or when the address turns out to be incomplete or wrong.
 */
export const ShippingAddressSection = ({ storedAddress, firstName, lastName }: Props) => {
  const form = useFormContext()
  // A draft may contain another address than the stored one, which the summary wouldn't show.
  const [areFieldsShown, setFieldsShown] = useState(
    () => !isDeepEqual(form.getValues('address'), storedAddress),
  )

  const { street1, city, state, zip } = storedAddress
  const isIncomplete = !street1 || !city || !state || !zip
  // A submit marks all fields as touched, even hidden ones. So this is true once a submit has found an error in the address.
  const hasError = useFormFact(form, ({ getFieldState }) =>
    Object.values(FIELD_NAMES).some(name => {
      const { isTouched, error } = getFieldState(name)
      return isTouched && !!error
    }),
  )
  // A state, so that the fields stay visible once the patient has corrected the error.
  if (!areFieldsShown && (hasError || isIncomplete)) setFieldsShown(true)

  // The submit has tried to focus the first field with an error, which was still hidden. `trigger` tries again: it validates
  // the form once more, and then moves the focus.
  const focusFirstError = useEffectEvent(() => {
    if (hasError) void form.trigger(undefined, { shouldFocus: true })
  })
  useEffect(() => {
    if (areFieldsShown) focusFirstError()
  }, [areFieldsShown])

  return (
    <FormPart
      title={messages['requestSuppliesForm.text.shippingTitle']}
      hint={messages['requestSuppliesForm.text.shippingInfo']}
    >
      {!areFieldsShown && (
        <ShippingAddressSummary
          {...{ storedAddress, firstName, lastName }}
          onChangePress={() => setFieldsShown(true)}
        />
      )}
      {/* The fields are always mounted, so that the form validates them as well. */}
      <View style={areFieldsShown ? styles.fields : styles.hidden}>
        <InputField
          isLarge
          name="name"
          editable={false}
          labelMessage={messages['requestSupplies.label.name']}
        />
        <AddressFields
          names={FIELD_NAMES}
          unitLabels={{ labelMessage: messages['requestSupplies.label.address2'] }}
        />
      </View>
    </FormPart>
  )
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  hidden: { display: 'none' },
})
