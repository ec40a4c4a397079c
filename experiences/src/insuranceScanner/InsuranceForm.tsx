import { Card } from '@zelto/components/cards/Card'
import { Form } from '@zelto/components/forms/Form'
import { Link } from '@zelto/components/links/Link'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { isDeepEqual } from '@zelto/utils/values'
import { type InsuranceCard } from '@zelto/wire/insurance'
import { StyleSheet, View } from 'react-native'
import { requiredError } from '../insurance/requiredError'
import { CardFields } from './CardFields'
import { InsuranceHeading2 } from './deviceStyles'
import { FormButtons } from './FormButtons'
import { Paragraph } from './Paragraph'
import { RequestError } from './RequestError'

const styles = StyleSheet.create({
  form: { gap: 16, width: '100%', maxWidth: 425 },
  disclaimer: { padding: 12 },
  skip: { alignItems: 'center' },
})

const findErrors = ({ insuranceCarrier, insuranceMemberId }: InsuranceCard) => ({
  insuranceCarrier: requiredError(insuranceCarrier),
  insuranceMemberId: requiredError(insuranceMemberId),
})

export interface InsuranceFormProps {
  /** The values with which the form starts. Another card resets the form. */
  card: InsuranceCard
  /** Whether the fields can be changed. */
  editable?: boolean
  /** Replaces the text below the title. */
  subheader?: MessageDescriptor
  /**
   * Called with the values when the form is submitted. Resolves with false if that has failed: the form can then be
   * submitted again at once. Without `onContinue`, there is no submit button.
   */
  onContinue?: (values: InsuranceCard) => unknown
  /** Called by the button "Retry". Without it, there is no such button. */
  onRetry?: () => void
  /** Why the last request has failed. */
  error?: MessageDescriptor
  /** The insurers to choose from. Other names can be typed. */
  insurerOptions?: string[]
  /** Whether the submit button says "This is correct" instead of "Next". */
  displayValidateButton?: boolean
  /** Called by the link "Skip this step for now." Without it, there is no such link. */
  onSkip?: () => void
  /** Called before `onContinue` if the values differ from the card. */
  onEditForm?: (values: InsuranceCard, card: InsuranceCard) => void
  hideInsuranceGroupId?: boolean
  /**
   * Whether the person comes directly ("direct to patient"), not through an employer or a health plan. They read why they
   * should enter their insurance, and what they consent to.
   */
  isDtp?: boolean
  isSubmitting?: boolean
}

/**
 * The form for the data of an insurance card. Shown in three cases:
 *
 * - Before a scan, it only tells which data are needed: the fields are locked, and there is no submit button.
 * - After a scan, the person corrects and confirms what was read (`editable`, `displayValidateButton`), or retries.
 * - Without a scan, the person types the data (`editable`), or skips the form.
 */
export const InsuranceForm = ({
  card,
  editable = false,
  subheader,
  onContinue,
  onRetry,
  error,
  insurerOptions = [],
  displayValidateButton = false,
  onSkip,
  onEditForm,
  hideInsuranceGroupId = false,
  isDtp = false,
  isSubmitting = false,
}: InsuranceFormProps) => {
  const defaultSubheader = isDtp ? messages.newInsuranceCoverage : messages.manualInsuranceText

  const submit = (values: InsuranceCard) => {
    if (!isDeepEqual(values, card)) onEditForm?.(values, card)
    return onContinue?.(values)
  }

  return (
    <Form enableReinitialize initialValues={card} validate={findErrors} onSubmit={submit} style={styles.form}>
      <InsuranceHeading2 message={messages.insuranceFormHeader} />
      <Paragraph message={subheader ?? defaultSubheader} />
      <CardFields
        insurerOptions={insurerOptions}
        hasGroupId={!hideInsuranceGroupId}
        // What somebody typed during a submit would be lost.
        editable={editable && !isSubmitting}
      />
      {error && <RequestError error={error} />}
      <FormButtons
        onRetry={onRetry}
        hasSubmitButton={!!onContinue}
        confirmsScan={displayValidateButton}
        isSubmitting={isSubmitting}
      />
      {isDtp && (
        <Card style={styles.disclaimer}>
          <Paragraph message={messages.insuranceDisclaimer} />
        </Card>
      )}
      {onSkip && (
        <View style={styles.skip}>
          <Link message={messages.skipInput} onPress={onSkip} />
        </View>
      )}
    </Form>
  )
}
