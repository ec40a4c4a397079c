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

const NAMES = {
  street: 'address.street1',
  unit: 'address.street2',
  city: 'address.city',
  state: 'address.state',
  zip: 'address.zip',
  isMain: 'makeDefault',
}

const styles = StyleSheet.create({
  summary: { gap: 6 },
  lastLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 19 },
  // The button is higher than the text beside it. Without this, that line would stand further apart than the others.
  change: { minWidth: 80, marginVertical: -7 },
  fields: { gap: 16 },
  hidden: { display: 'none' },
})

interface Props extends Pick<RequestSuppliesForm, 'firstName' | 'lastName'> {
  stored: SuppliesValues['address']
}

const joined = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' ')

/** Where the supplies go to: a summary of the stored address, which "Change" turns into fields. */
export const ShippingAddressSection = ({ stored, firstName, lastName }: Props) => {
  const { street1, street2, city, state, zip } = stored
  const form = useFormContext()
  // The form may begin with another address, which was typed earlier and isn't ordered yet.
  const [isSummary, setSummary] = useState(() => isDeepEqual(form.getValues('address'), stored))
  const isComplete = !!(street1 && city && state && zip)

  // Each submit marks all fields as touched, also hidden ones. If one is wrong, the fields take the place of the summary.
  const isWrong = useFormFact(form, ({ getFieldState }) =>
    Object.values(NAMES).some(name => {
      const { isTouched, error } = getFieldState(name)
      return isTouched && !!error
    }),
  )
  if (isSummary && (isWrong || !isComplete)) setSummary(false)
  // The submit gives the focus to the wrong field. A hidden one can't have it, so it gets it here once it is on show.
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
