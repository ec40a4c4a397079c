import { Button } from '@zelto/components/buttons/Button'
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { ComboBoxField } from '@zelto/components/comboBox/ComboBoxField'
import { Option } from '@zelto/components/comboBox/Option'
import { Form } from '@zelto/components/forms/Form'
import { InputField } from '@zelto/components/forms/InputField'
import { Link } from '@zelto/components/links/Link'
import { color } from '@zelto/tokens/color'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type InsuranceCard } from '@zelto/wire/insurance'
import { StyleSheet, View } from 'react-native'
import { requiredError } from '../insurance/requiredError'
import { InsuranceHeading2 } from './deviceStyles'
import { Paragraph } from './Paragraph'
import { RequestError } from './RequestError'

const styles = StyleSheet.create({
  form: { gap: 16, width: '100%', maxWidth: 425 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  retry: { minWidth: 150 },
  disclaimer: { padding: 12, borderWidth: 1, borderRadius: 8, borderColor: color.carbonGray400 },
  skip: { alignItems: 'center' },
})

const findErrors = ({ insuranceCarrier, insuranceMemberId }: InsuranceCard) => ({
  insuranceCarrier: requiredError(insuranceCarrier),
  insuranceMemberId: requiredError(insuranceMemberId),
})

const isChanged = (values: InsuranceCard, card: InsuranceCard) =>
  Object.entries(card).some(([field, text]) => values[field as keyof InsuranceCard] !== text)

export interface InsuranceFormProps {
  card: InsuranceCard
  editable?: boolean
  subheader?: MessageDescriptor
  /** Gives false if the values were refused. Without it there is nothing to submit. */
  onContinue?: (values: InsuranceCard) => unknown
  onRetry?: () => void
  error?: MessageDescriptor
  insurerOptions?: string[]
  /** The person confirms what a scan has read. */
  displayValidateButton?: boolean
  onSkip?: () => void
  /** Called before `onContinue` if something was changed. */
  onEditForm?: (values: InsuranceCard, card: InsuranceCard) => void
  hideInsuranceGroupId?: boolean
  isDtp?: boolean
  isSubmitting?: boolean
}

export const InsuranceForm = ({
  card,
  editable: isUnlocked = false,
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
  // What is typed while the data is on its way would be lost.
  const editable = isUnlocked && !isSubmitting
  const submit = (values: InsuranceCard) => {
    if (isChanged(values, card)) onEditForm?.(values, card)
    return onContinue?.(values)
  }
  return (
    <Form enableReinitialize initialValues={card} validate={findErrors} onSubmit={submit} style={styles.form}>
      <InsuranceHeading2 message={messages.insuranceFormHeader} />
      <Paragraph
        message={subheader ?? (isDtp ? messages.newInsuranceCoverage : messages.manualInsuranceText)}
      />
      <ComboBoxField
        limitDropdownHeight
        name="insuranceCarrier"
        labelMessage={messages.insuranceProviderInput}
        placeholderMessage={messages.insuranceProviderInputPlaceholder}
        editable={editable}
        testID="insuranceCarrierInputField"
      >
        {insurerOptions.map(name => (
          <Option key={name} value={name}>
            {name}
          </Option>
        ))}
      </ComboBoxField>
      <InputField
        name="insuranceMemberId"
        labelMessage={messages.insuranceMemberInput}
        placeholderMessage={messages.insuranceMemberInputPlaceholder}
        editable={editable}
        testID="insuranceMemberIdInputField"
      />
      {!hideInsuranceGroupId && (
        <InputField
          name="insuranceGroupId"
          labelMessage={messages.insuranceGroupInput}
          helperText={messages.insuranceGroupInputHelperText}
          placeholderMessage={messages.insuranceGroupInputPlaceholder}
          editable={editable}
          testID="insuranceGroupIdInputField"
        />
      )}
      {error && <RequestError error={error} />}
      <View style={styles.buttons}>
        {onRetry && (
          <Button
            intent="tertiary"
            labelMessage={messages.insuranceRetakeButton}
            onPress={onRetry}
            style={styles.retry}
            testID="insuranceFormRetryButton"
          />
        )}
        {onContinue && (
          <SubmitButton
            intent="secondary"
            labelMessage={
              displayValidateButton ? messages.insuranceNextConfirmButton : messages.insuranceNextButton
            }
            loading={isSubmitting}
            testID="insuranceFormSubmitButton"
          />
        )}
      </View>
      {isDtp && (
        <View style={styles.disclaimer}>
          <Paragraph message={messages.insuranceDisclaimer} />
        </View>
      )}
      {onSkip && (
        <View style={styles.skip}>
          <Link message={messages.skipInput} onPress={onSkip} />
        </View>
      )}
    </Form>
  )
}
