import { Link } from '@zelto/components/links/Link'
import { messages } from '@zelto/translations/enrollment'
import { View } from 'react-native'

interface Props {
  /** Called when the link is pressed: the person can't scan their card. */
  onIssue: () => void
}

/** The link "I do not have my insurance card". */
export const NoInsuranceCardLink = ({ onIssue }: Props) => (
  <View style={{ alignItems: 'center' }}>
    <Link message={messages.noInsuranceCard} onPress={onIssue} style={{ textAlign: 'center' }} />
  </View>
)
