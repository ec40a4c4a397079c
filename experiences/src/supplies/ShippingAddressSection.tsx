import { Button } from '@zelto/components/buttons/Button'
import { InputField } from '@zelto/components/forms/InputField'
import { useFormFact } from '@zelto/components/forms/useFormFact'
import { BodySmall } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { type RequestSuppliesForm } from '@zelto/wire/supplies'
import { useEffect, useEffectEvent, useState } from 'react'
import { useFormContext } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { AddressFields } from '../addresses/AddressFields'
import { FormPart } from './FormPart'

const NAMES = {
  street: 'street1',
  unit: 'street2',
  city: 'city',
  state: 'state',
  zip: 'zip',
  isMain: 'makeDefault',
}

const styles = StyleSheet.create({
  summary: { gap: 6 },
  lastLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 19 },
  // Higher than the line beside it, which it would move away from the others.
  change: { minWidth: 80, marginVertical: -7 },
  fields: { gap: 16 },
  hidden: { display: 'none' },
})

interface Props extends Pick<RequestSuppliesForm, 'firstName' | 'lastName'> {
  address: Partial<NonNullable<RequestSuppliesForm['address']>>
}

const joined = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' ')

/** Where the supplies go to: the stored address if it is complete, else the fields for one. */
export const ShippingAddressSection = ({ address, firstName, lastName }: Props) => {
  const { street1, street2, city, state, zip } = address
  const [isSummary, setSummary] = useState(!!(street1 && city && state && zip))
  const form = useFormContext()
  // Hidden fields are touched only by a refused submit. What is wrong has to be seen then.
  const isWrong = useFormFact(form, ({ getFieldState }) =>
    Object.values(NAMES).some(name => {
      const { isTouched, error } = getFieldState(name)
      return isTouched && !!error
    }),
  )
  if (isSummary && isWrong) setSummary(false)
  // The refused submit couldn't give them the focus.
  const focusWrong = useEffectEvent(() => {
    if (isWrong) void form.trigger(undefined, { shouldFocus: true })
  })
  useEffect(() => {
    if (!isSummary) focusWrong()
  }, [isSummary])
  return (
    <FormPart
      title={messages['requestSuppliesForm.text.shippingTitle']}
      hint={messages['requestSuppliesForm.text.shippingInfo']}
    >
      {isSummary && (
        <View style={styles.summary}>
          <BodySmall message={joined(firstName, lastName)} />
          <BodySmall message={joined(street1, street2)} />
          <View style={styles.lastLine}>
            <BodySmall message={`${city}, ${state} ${zip}`} />
            <Button
              size="small"
              appearance="outline"
              intent="secondary"
              labelMessage={messages['requestSuppliesForm.changeAddressButton']}
              style={styles.change}
              onPress={() => setSummary(false)}
            />
          </View>
        </View>
      )}
      <View style={isSummary ? styles.hidden : styles.fields}>
        <InputField
          isLarge
          name="name"
          editable={false}
          labelMessage={messages['requestSupplies.label.name']}
        />
        <AddressFields
          names={NAMES}
          unitLabels={{ labelMessage: messages['requestSupplies.label.address2'] }}
        />
      </View>
    </FormPart>
  )
}
