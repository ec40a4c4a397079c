import { View } from 'react-native'
import { InsuranceForm, type InsuranceFormProps } from './InsuranceForm'

interface Props extends Pick<
  InsuranceFormProps,
  'card' | 'insurerOptions' | 'onContinue' | 'error' | 'hideInsuranceGroupId' | 'isDtp' | 'isSubmitting'
> {
  /** Without it, the form can't be skipped. */
  onSkipManualInput?: () => void
}

/** The screen for people who enter the data of their card by hand. */
export const ManualInputInsurance = ({ onSkipManualInput, ...form }: Props) => (
  <View style={{ alignItems: 'center' }}>
    <InsuranceForm {...form} editable onSkip={onSkipManualInput} />
  </View>
)
