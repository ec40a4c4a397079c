export { Circle, Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg'
export type { CircleProps, PathProps, RectProps, SvgProps } from './types'
