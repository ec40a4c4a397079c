import { useTheme } from '@zelto/components/styled'
import { type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'

const MAX_WIDTH = 600
/** The space above each card and callout in the list of action cards. As a part of them, it closes with them. */
export const CARD_DISTANCE = 24

/** The frame of an action card, on Today and in the treatment journey. */
export const TodayCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => {
  const theme = useTheme()
  return (
    <View
      style={[
        {
          width: '100%',
          maxWidth: MAX_WIDTH,
          marginTop: theme.standardSpacingMedium,
          borderWidth: theme.cardBorderThickness,
          borderColor: theme.cardBorderColor,
          borderRadius: theme.roundedContainerBorderRadius,
          backgroundColor: theme.defaultBackground,
          overflow: 'hidden',
        },
        style,
      ]}
    >
      {children}
    </View>
  )
}
