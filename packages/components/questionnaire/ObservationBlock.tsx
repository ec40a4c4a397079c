import { View } from 'react-native'
import { Heading1, Heading4 } from '../text/textFamily'
import { type Observation } from './fhir'

/** The name of an observation and what was measured. */
export const ObservationBlock = ({ observation: { code, valueQuantity } }: { observation: Observation }) => (
  <View>
    <Heading4>{code?.coding?.[0]?.display}</Heading4>
    <Heading1>{[valueQuantity?.value, valueQuantity?.unit, ''].join(' ')}</Heading1>
  </View>
)
