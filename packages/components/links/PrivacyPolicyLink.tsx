import { messages } from '@zelto/translations/messages'
import { TouchableOpacity } from 'react-native'
import { TessorBody } from '../text/tessorText'
import { useMessageText } from '../text/useMessageText'

export const PrivacyPolicyLink = ({ onPress }: { onPress?: () => void }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onPress}>
    <TessorBody size="small" color="secondary" lineHeightMultiplier={1.4}>
      {useMessageText(messages.privacyPolicyLink)}
    </TessorBody>
  </TouchableOpacity>
)

export default PrivacyPolicyLink
