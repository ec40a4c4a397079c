import { Shadows } from '@zelto/theme/shadows'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { View, type ViewProps, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'

/** The look of a `Card`, for cards that are buttons or lists themselves. */
export const cardStyle = (theme: ThemeTokens): ViewStyle => ({
  borderWidth: theme.cardBorderThickness,
  borderColor: theme.cardBorderColor,
  borderRadius: theme.roundedContainerBorderRadius,
  backgroundColor: theme.defaultBackground,
  boxShadow: Shadows.card,
})

/** The white surface on which a page shows what belongs together. Its padding is up to the caller. */
export const Card = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[cardStyle(useTheme()), style]} />
)
