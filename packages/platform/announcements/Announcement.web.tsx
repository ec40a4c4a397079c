import { Text } from 'react-native'
import { visuallyHidden } from './visuallyHidden'

/** Has screen readers announce each new text, after what they are just saying. Nothing is visible. */
export const Announcement = ({ text }: { text: string }) => (
  <Text role="status" style={visuallyHidden}>
    {text}
  </Text>
)
