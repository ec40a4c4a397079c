import { platformName } from '@zelto/platform/name'
import { View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'

// On a web page, the dot can stand within a line of text.
const inlineStyle = platformName === 'web' && ({ display: 'inline-block' } as unknown as ViewStyle)

/** A dot that shows how urgent something is. Red is the most urgent. */
export const PriorityIndicator = ({ color = 'red' }: { color?: 'green' | 'orange' | 'red' }) => {
  const theme = useTheme()
  const size = theme.priorityIndicatorSize
  const backgroundColor = {
    green: theme.priorityIndicatorGreenBackgroundColor,
    orange: theme.priorityIndicatorOrangeBackgroundColor,
    red: theme.priorityIndicatorRedBackgroundColor,
  }[color]
  return (
    <View
      style={[
        {
          width: size,
          height: size,
          borderRadius: size,
          marginRight: theme.priorityIndicatorMarginRight,
          backgroundColor,
        },
        inlineStyle,
      ]}
    />
  )
}
