import { View } from 'react-native'
import { Heading1, Heading4 } from '../text/textFamily'
import { type Observation } from './fhir'

/** Shows the name of an observation, and its value with the unit. */
export const ObservationBlock = ({ observation: { code, valueQuantity } }: { observation: Observation }) => (
  <View>
    <Heading4>{code?.coding?.[0]?.display}</Heading4>
    <Heading1>{[valueQuantity?.value, valueQuantity?.unit, ''].join(' ')}</Heading1>
  </View>
)
