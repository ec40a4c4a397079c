/*
 * Shows a fixed error text in an alert, without a button to try again.
 */
import { Heading4 } from '@zelto/components/text/textFamily'
import { View } from 'react-native'

const TEXT = 'Patient Details Could Not Be Retrieved. Please Try Again'

export const PatientNotLoaded = () => (
  <View role="alert">
    <Heading4 message={TEXT} />
  </View>
)
