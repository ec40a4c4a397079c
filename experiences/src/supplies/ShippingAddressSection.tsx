import { Button } from '@zelto/components/buttons/Button'
import { InputField } from '@zelto/components/forms/InputField'
import { useFormFact } from '@zelto/components/forms/useFormFact'
import { BodySmall } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { isDeepEqual } from '@zelto/utils/values'
import { type RequestSuppliesForm } from '@zelto/wire/supplies'
import { useEffect, useEffectEvent, useState } from 'react'
import { useFormContext } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { AddressFields } from '../addresses/AddressFields'
import { FormPart } from './FormPart'
import { type SuppliesValues } from './suppliesValues'

/** The form's fields for the address, by the inputs of `AddressFields`. */
const FIELD_NAMES = {
  street: 'address.street1',
  unit: 'address.street2',
  city: 'address.city',
  state: 'address.state',
  zip: 'address.zip',
  isMain: 'makeDefault',
}

interface Props extends Pick<RequestSuppliesForm, 'firstName' | 'lastName'> {
  /** The address that the back end has stored. */
  storedAddress: SuppliesValues['address']
}

const joinWords = (...words: (string | null | undefined)[]) => words.filter(Boolean).join(' ')

/** The stored address in three lines, with a button that shows the fields instead. */
const AddressSummary = ({
  storedAddress: { street1, street2, city, state, zip },
  firstName,
  lastName,
  onChangePress,
}: Props & { onChangePress: () => void }) => (
  <View style={styles.summary}>
    <BodySmall message={joinWords(firstName, lastName)} />
    <BodySmall message={joinWords(street1, street2)} />
    <View style={styles.lastLine}>
      <BodySmall message={`${city}, ${state} ${zip}`} />
      <Button
        size="small"
        appearance="outline"
        intent="secondary"
        labelMessage={messages['requestSuppliesForm.changeAddressButton']}
        style={styles.changeButton}
        onPress={onChangePress}
      />
    </View>
  </View>
)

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
  // A hidden field can only have been touched by a submit, which marks all fields as touched. So the fields appear when a
  // submit has found an error in them.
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
        <AddressSummary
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
  summary: { gap: 6 },
  lastLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 19 },
  // The button is higher than the text beside it. The negative margin keeps the distance between the lines equal.
  changeButton: { minWidth: 80, marginVertical: -7 },
  fields: { gap: 16 },
  hidden: { display: 'none' },
})
