/*
 * Shows a medicine's name and, below it, an indented block for each current dosage. A block puts
 * the dose and the frequency side by side, and adds the instructions only if they are not empty. A
 * medicine without dosages shows just its name.
 */
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type Medication } from '@zelto/wire/carePlan'
import { StyleSheet, View } from 'react-native'
import FormLabel from '../../components/text/FormLabel'

/**
 * Two facts with a basis of 45% leave room for the gap between them, and `flexGrow` then fills the
 * line. At 50% each, the gap would push the second fact to a new line.
 */
const styles = StyleSheet.create({
  medication: { gap: 10 },
  dosage: { gap: Space[3], paddingLeft: Space[4], borderLeftWidth: 4, borderLeftColor: Colors.carbonGray300 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Space[3] },
  fact: { flexGrow: 1, flexBasis: '45%' },
})

const Fact = ({ label, value }: { label: MessageDescriptor; value: string | null }) => (
  <View style={styles.fact}>
    <FormLabel message={label} marginBottom={false} />
    <AppText>{value}</AppText>
  </View>
)

/** A medicine with each of its dosages. */
export const MedicationItem = ({
  medication: { id, drugName, currentDosages },
}: {
  /**
   * Empty parts of a dose are dropped before joining: '500' and 'mg' give "500 mg", while '500'
   * and null give "500". The index in the key keeps two dosages of one medicine apart, as in "a-0"
   * and "a-1".
   */
  medication: Medication
}) => (
  <View style={styles.medication}>
    <AppText bold>{drugName}</AppText>
    {currentDosages?.map(({ dose, unit, frequency, additionalInstructions }, index) => (
      <View key={`${id}-${index}`} style={styles.dosage}>
        <View style={styles.row}>
          <Fact label={messages.medicationDose} value={[dose, unit].filter(Boolean).join(' ')} />
          <Fact label={messages.medicationFrequency} value={frequency} />
        </View>
        {!!additionalInstructions && (
          <Fact label={messages.medicationInstructions} value={additionalInstructions} />
        )}
      </View>
    ))}
  </View>
)
