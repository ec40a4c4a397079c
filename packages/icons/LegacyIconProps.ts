import { type ReactElement } from 'react'
import { type StyleProp, type ViewStyle } from 'react-native'

type Size = number | string

/** The properties of all icons. Each icon uses only some of them. */
export interface LegacyIconProps {
  /** The main colour: of the lines, or of a solid drawing. */
  color?: string
  /** The second colour, for drawings with two. */
  secondColor?: string
  width?: Size
  height?: Size
  viewBox?: string
  strokeWidth?: Size
  /** What a few icons call their main colour. */
  stroke?: string
  fill?: string
  style?: StyleProp<ViewStyle>
  fillColor?: string
  testID?: string
}

export type LegacyIcon = (props: LegacyIconProps) => ReactElement
