/*
 * Gives the phone and browser versions of the drawing elements the same prop types. They come from
 * react-native-svg, except for `DefsProps`, which is declared here.
 */
import type { ReactNode } from 'react'

// Imported from the single files, since the library's entry point has other types in browsers.
export type { CircleProps } from 'react-native-svg/lib/typescript/elements/Circle'
export type { ClipPathProps } from 'react-native-svg/lib/typescript/elements/ClipPath'
export type { EllipseProps } from 'react-native-svg/lib/typescript/elements/Ellipse'
export type { GProps as GroupProps } from 'react-native-svg/lib/typescript/elements/G'
export type { LinearGradientProps } from 'react-native-svg/lib/typescript/elements/LinearGradient'
export type { PathProps } from 'react-native-svg/lib/typescript/elements/Path'
export type { RadialGradientProps } from 'react-native-svg/lib/typescript/elements/RadialGradient'
export type { RectProps } from 'react-native-svg/lib/typescript/elements/Rect'
export type { StopProps } from 'react-native-svg/lib/typescript/elements/Stop'
export type { SvgProps } from 'react-native-svg/lib/typescript/elements/Svg'

/**
 * Takes nothing but children: what stands in `<defs>`, such as a gradient, isn't drawn until
 * another element refers to it.
 */
export interface DefsProps {
  children?: ReactNode
}
