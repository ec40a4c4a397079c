/*
 * Lists the patient's medicines, or says that there are none.
 */
import { AppText } from '@zelto/theme/AppText'
import { SeparatedList } from '@zelto/theme/SeparatedList'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { type Medication } from '@zelto/wire/carePlan'
import { StyleSheet, View } from 'react-native'
import { MedicationItem } from './MedicationItem'

const styles = StyleSheet.create({ list: { paddingTop: Space[5] } })

/**
 * Needs a list, since reading the length of null would throw. The two also differ in meaning: []
 * shows "No medications.", while for null the care plan has to leave out the whole section.
 */
export const MedicationsList = ({ userMedications }: { userMedications: Medication[] }) => (
  <View style={styles.list}>
    {userMedications.length ? (
      <SeparatedList space={4}>
        {userMedications.map(medication => (
          <MedicationItem key={medication.id} medication={medication} />
        ))}
      </SeparatedList>
    ) : (
      <AppText message={messages.noMedications} />
    )}
  </View>
)
