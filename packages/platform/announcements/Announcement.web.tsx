import { Text } from 'react-native'
import { unseen } from './unseen'

/** Has screen readers announce each new text, after what they are just saying. Nothing is visible. */
export const Announcement = ({ text }: { text: string }) => (
  <Text role="status" style={unseen}>
    {text}
  </Text>
)
