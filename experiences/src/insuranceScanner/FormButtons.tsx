import { Button } from '@zelto/components/buttons/Button'
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  retry: { minWidth: 150 },
})

interface Props {
  /** Called by the button "Retry". Without it, there is no such button. */
  onRetry?: () => void
  hasSubmitButton: boolean
  /** Whether the submit button says "This is correct" instead of "Next". */
  confirmsScan: boolean
  isSubmitting: boolean
}

/** The buttons below the fields of an insurance card. */
export const FormButtons = ({ onRetry, hasSubmitButton, confirmsScan, isSubmitting }: Props) => (
  <View style={styles.row}>
    {onRetry && (
      <Button
        intent="tertiary"
        labelMessage={messages.insuranceRetakeButton}
        onPress={onRetry}
        style={styles.retry}
        testID="insuranceFormRetryButton"
      />
    )}
    {hasSubmitButton && (
      <SubmitButton
        intent="secondary"
        labelMessage={confirmsScan ? messages.insuranceNextConfirmButton : messages.insuranceNextButton}
        loading={isSubmitting}
        testID="insuranceFormSubmitButton"
      />
    )}
  </View>
)
