import type { ComponentType } from 'react'
// @ts-expect-error Only react-native-web exports this.
import { unstable_createElement as createElement } from 'react-native'
import type {
  CircleProps,
  ClipPathProps,
  DefsProps,
  EllipseProps,
  GroupProps,
  LinearGradientProps,
  PathProps,
  RadialGradientProps,
  RectProps,
  StopProps,
  SvgProps,
} from './types'

export type * from './types'

const element =
  <Props>(tag: string): ComponentType<Props> =>
  props =>
    createElement(tag, props)

// Plain SVG elements: react-native-svg would add 40 KB to the code that must be loaded before Login is shown.
export const Svg = element<SvgProps>('svg')
export const Path = element<PathProps>('path')
export const Circle = element<CircleProps>('circle')
export const Rect = element<RectProps>('rect')
export const Defs = element<DefsProps>('defs')
export const LinearGradient = element<LinearGradientProps>('linearGradient')
export const Stop = element<StopProps>('stop')
export const Ellipse = element<EllipseProps>('ellipse')
export const Group = element<GroupProps>('g')
export const ClipPath = element<ClipPathProps>('clipPath')
export const RadialGradient = element<RadialGradientProps>('radialGradient')
