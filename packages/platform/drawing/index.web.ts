import type { ComponentType } from 'react'
// @ts-expect-error Only react-native-web has it.
import { unstable_createElement as createElement } from 'react-native'
import type { CircleProps, PathProps, RectProps, SvgProps } from './types'

export type { CircleProps, PathProps, RectProps, SvgProps } from './types'

const element =
  <Props>(tag: string): ComponentType<Props> =>
  props =>
    createElement(tag, props)

// Browsers draw these themselves. react-native-svg would add 40 KB to the code that Login waits for.
export const Svg = element<SvgProps>('svg')
export const Path = element<PathProps>('path')
export const Circle = element<CircleProps>('circle')
export const Rect = element<RectProps>('rect')
