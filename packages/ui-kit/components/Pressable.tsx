import { type ViewStyle } from 'react-native'
import { PressTarget, type PressTargetProps } from '../behaviour/PressTarget'

export interface PressableProps extends Omit<PressTargetProps, 'style' | 'pressedOpacity'> {
  /** Grows to fill its parent. */
  expand?: boolean
  zIndex?: ViewStyle['zIndex']
}

/** The kit's press target. Its look comes from what it holds. */
export const Pressable = ({ expand = false, zIndex, ...rest }: PressableProps) => (
  <PressTarget {...rest} style={{ flexGrow: expand ? 1 : undefined, zIndex }} />
)
