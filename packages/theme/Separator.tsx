import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Theme } from './theme'

interface Props {
  /** How far from the left the line begins. */
  inset?: number
  thickness?: number
  /** What is left free above and below. */
  margin?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

/** A line from side to side. */
export const Separator = ({ inset, thickness = 1, margin, color = Theme.borderLight, style }: Props) => (
  <View
    style={[{ height: thickness, marginVertical: margin, marginLeft: inset, backgroundColor: color }, style]}
  />
)
