import { Link } from '@zelto/components/links/Link'
import { messages } from '@zelto/translations/enrollment'
import { View } from 'react-native'

export const NoInsuranceCardLink = ({ onIssue }: { onIssue: () => void }) => (
  <View style={{ alignItems: 'center' }}>
    <Link message={messages.noInsuranceCard} onPress={onIssue} style={{ textAlign: 'center' }} />
  </View>
)
