export { Circle, Path, Rect, Svg } from 'react-native-svg'
export type { CircleProps, PathProps, RectProps, SvgProps } from './types'
