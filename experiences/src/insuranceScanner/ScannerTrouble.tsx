import { Button } from '@zelto/components/buttons/Button'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet, View } from 'react-native'
import { InsuranceHeading2 } from './deviceStyles'
import { Paragraph } from './Paragraph'

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
})

interface Props {
  /** Returns to the camera. */
  onBack: () => void
  /** Opens the form. */
  onContinue: () => void
}

/** Shown after three failed scans. Offers to enter the card by hand. The texts are English in every language. */
export const ScannerTrouble = ({ onBack, onContinue }: Props) => (
  <>
    <InsuranceHeading2 message="Having Trouble?" />
    <Paragraph message="Our insurance card scanner had a little trouble parsing your information." />
    <Paragraph message="As a fallback, we offer the ability to manually submit your information. Click Continue to add your insurance information manually" />
    <View style={styles.buttons}>
      <Button intent="tertiary" labelMessage={messages.scannerTroubleBackButton} onPress={onBack} />
      <Button intent="secondary" labelMessage={messages.scannerTroubleContinueButton} onPress={onContinue} />
    </View>
  </>
)
