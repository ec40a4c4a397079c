export {
  Circle,
  ClipPath,
  Defs,
  Ellipse,
  G as Group,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
  Svg,
} from 'react-native-svg'
export type * from './types'
