import { View } from 'react-native'
import { InsuranceForm, type InsuranceFormProps } from './InsuranceForm'

interface Props extends Pick<
  InsuranceFormProps,
  'card' | 'insurerOptions' | 'onContinue' | 'error' | 'hideInsuranceGroupId' | 'isDtp' | 'isSubmitting'
> {
  onSkipManualInput?: () => void
}

export const ManualInputInsurance = ({ onSkipManualInput, ...form }: Props) => (
  <View style={{ alignItems: 'center' }}>
    <InsuranceForm {...form} editable onSkip={onSkipManualInput} />
  </View>
)
