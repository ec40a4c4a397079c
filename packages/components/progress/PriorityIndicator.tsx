import { platformName } from '@zelto/platform/name'
import { View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'

// Between the words of a browser's page it takes its place like a word.
const flow = platformName === 'web' && ({ display: 'inline-block' } as unknown as ViewStyle)

/** A dot: the redder, the more urgent. */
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
        flow,
      ]}
    />
  )
}
