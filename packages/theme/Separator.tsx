import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Theme } from './theme'

interface Props {
  /** The space to the left of the line. */
  inset?: number
  thickness?: number
  /** The space above and below the line. */
  margin?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

/** A horizontal line. */
export const Separator = ({ inset, thickness = 1, margin, color = Theme.borderLight, style }: Props) => (
  <View
    style={[{ height: thickness, marginVertical: margin, marginLeft: inset, backgroundColor: color }, style]}
  />
)
