import { Text } from 'react-native'
import { unseen } from './unseen'

/** Makes a screen reader say each new text, after what it is saying. Nothing is seen. */
export const Announcement = ({ text }: { text: string }) => (
  <Text role="status" style={unseen}>
    {text}
  </Text>
)
