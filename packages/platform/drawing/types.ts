import type { ComponentProps } from 'react'
import type { Circle, Path, Rect, Svg } from 'react-native-svg'

// The library exports these types only in its version for phones.
export type CircleProps = ComponentProps<typeof Circle>
export type PathProps = ComponentProps<typeof Path>
export type RectProps = ComponentProps<typeof Rect>
export type SvgProps = ComponentProps<typeof Svg>
