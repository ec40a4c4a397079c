import type { ComponentProps } from 'react'
import type { Circle, Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg'

// The library exports these types only in its version for phones.
export type CircleProps = ComponentProps<typeof Circle>
export type DefsProps = ComponentProps<typeof Defs>
export type LinearGradientProps = ComponentProps<typeof LinearGradient>
export type PathProps = ComponentProps<typeof Path>
export type RectProps = ComponentProps<typeof Rect>
export type StopProps = ComponentProps<typeof Stop>
export type SvgProps = ComponentProps<typeof Svg>
