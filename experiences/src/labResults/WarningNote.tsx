import { useMessageText } from '@zelto/components/text/useMessageText'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { StyleSheet, Text } from 'react-native'
import { labResultsMessages } from './labResultsMessages'

const styles = StyleSheet.create({
  note: { maxWidth: 600, fontSize: 16, ...getFontFamilyAndWeight('Standard', '300') },
  lead: getFontFamilyAndWeight('Standard', '500'),
})

const LEAD = 'Note:\u00a0'

/** Warns staff that results of tests which the programme hasn't ordered may contain errors. */
export const WarningNote = () => (
  <Text style={styles.note}>
    <Text style={styles.lead}>{LEAD}</Text>
    {useMessageText(labResultsMessages.warningMessageLabErrors)}
  </Text>
)
