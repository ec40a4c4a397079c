import type { ComponentProps } from 'react'
import type {
  Circle,
  ClipPath,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
  Svg,
} from 'react-native-svg'

// The library exports these types only in its version for phones.
export type CircleProps = ComponentProps<typeof Circle>
export type ClipPathProps = ComponentProps<typeof ClipPath>
export type DefsProps = ComponentProps<typeof Defs>
export type EllipseProps = ComponentProps<typeof Ellipse>
export type GroupProps = ComponentProps<typeof G>
export type LinearGradientProps = ComponentProps<typeof LinearGradient>
export type PathProps = ComponentProps<typeof Path>
export type RadialGradientProps = ComponentProps<typeof RadialGradient>
export type RectProps = ComponentProps<typeof Rect>
export type StopProps = ComponentProps<typeof Stop>
export type SvgProps = ComponentProps<typeof Svg>
