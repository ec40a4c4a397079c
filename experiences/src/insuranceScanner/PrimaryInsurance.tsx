/*
 * Asks a yes/no question and offers to go back or submit. The component keeps no state: the answer
 * comes in as `isPrimaryInsurance`, a pressed option goes out through `onSelectPrimary`, and the
 * selection changes only when the parent renders with a new value. `InsuranceScannerExperience`
 * connects these props to the scanner.
 */
import { Button } from '@zelto/components/buttons/Button'
import { Card } from '@zelto/components/cards/Card'
import { ButtonRadioInput } from '@zelto/components/choices/ButtonRadioInput'
import { HelperText } from '@zelto/components/text/textFamily'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'
import { InsuranceHeading2 } from './deviceStyles'
import { Paragraph } from './Paragraph'
import { RequestError } from './RequestError'

/**
 * The column is 335 wide, or less in a narrow container. Two buttons of at least 150 and the gap
 * of 12 need 312, so they share a row and grow to fill it; below 312 they wrap.
 */
const styles = StyleSheet.create({
  column: { alignSelf: 'center', gap: 24, width: 335, maxWidth: '100%' },
  note: { width: '90%' },
  clarification: { justifyContent: 'center', minHeight: 140, padding: 16 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flexGrow: 1, minWidth: 150 },
})

/**
 * These values are what the parent gets and passes back as the answer, so both sides must use the
 * same strings.
 */
const OPTIONS = [
  { value: 'yes', labelMessage: messages.yes },
  { value: 'no', labelMessage: messages.no },
]

interface Props {
  /** The answer: "yes" or "no". */
  isPrimaryInsurance: string
  onSelectPrimary: (answer: string) => void
  onBack: () => void
  /**
   * Takes no arguments, since the parent submits the card that it holds itself.
   */
  onSubmit: () => void
  /**
   * Shown above the buttons while it is set.
   */
  error?: MessageDescriptor
  isSubmitting: boolean
}

/** Asks whether the scanned card is that of the person's primary insurance, and submits it. */
export const PrimaryInsurance = ({
  isPrimaryInsurance,
  onSelectPrimary,
  onBack,
  onSubmit,
  error,
  isSubmitting,
}: Props) => (
  <View style={styles.column}>
    <InsuranceHeading2 message={messages.primaryInsuranceHeader} />
    <Paragraph message={messages.primaryInsuranceRequirementLbl} style={styles.note} />
    <ButtonRadioInput
      id="primaryInsuranceRadioInput"
      labelMessage={messages.primaryInsuranceRadioLbl}
      options={OPTIONS}
      value={isPrimaryInsurance}
      onPress={onSelectPrimary}
    />
    <Card style={styles.clarification}>
      <HelperText message={messages.primaryInsuranceClarificationLbl} />
    </Card>
    {error && <RequestError error={error} />}
    <View style={styles.buttons}>
      <Button
        intent="tertiary"
        labelMessage={messages.backButton}
        // During a submit, the card can't be changed any more.
        disabled={isSubmitting}
        onPress={onBack}
        style={styles.button}
        testID="primaryInsuranceBackButton"
      />
      <Button
        intent="secondary"
        labelMessage={messages.submitButton}
        loading={isSubmitting}
        onPress={onSubmit}
        style={styles.button}
        testID="primaryInsuranceSubmitButton"
      />
    </View>
  </View>
)
