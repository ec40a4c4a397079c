import { Button } from '@zelto/components/buttons/Button'
import { BodySmall } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/messages'
import { type RequestSuppliesForm } from '@zelto/wire/supplies'
import { StyleSheet, View } from 'react-native'
import { type SuppliesValues } from './suppliesValues'

export interface ShippingAddressSummaryProps extends Pick<RequestSuppliesForm, 'firstName' | 'lastName'> {
  /** The address that the back end has stored. */
  storedAddress: SuppliesValues['address']
  /** Called when the patient wants to change the address. */
  onChangePress: () => void
}

const joinWords = (...words: (string | null | undefined)[]) => words.filter(Boolean).join(' ')

/** The stored address in three lines, with a button that shows the fields instead. */
export const ShippingAddressSummary = ({
  storedAddress: { street1, street2, city, state, zip },
  firstName,
  lastName,
  onChangePress,
}: ShippingAddressSummaryProps) => (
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

const styles = StyleSheet.create({
  summary: { gap: 6 },
  lastLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 19 },
  // The button is higher than the text beside it. The negative margin keeps the distance between the lines equal.
  changeButton: { minWidth: 80, marginVertical: -7 },
})
