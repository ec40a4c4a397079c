import { type ViewStyle } from 'react-native'
import { PressTarget, type PressTargetProps } from '../behaviour/PressTarget'

export interface PressableProps extends Omit<PressTargetProps, 'style' | 'pressedOpacity'> {
  /** Grows to fill its parent. */
  expand?: boolean
  zIndex?: ViewStyle['zIndex']
  /** How many points around its content can be pressed, too. They take no room. */
  reach?: number
}

/** The kit's press target. Its look comes from what it holds. */
export const Pressable = ({ expand = false, zIndex, reach, ...rest }: PressableProps) => (
  <PressTarget
    {...rest}
    style={{
      flexGrow: expand ? 1 : undefined,
      zIndex,
      ...(reach ? { padding: reach, margin: -reach } : { maxWidth: '100%' }),
    }}
  />
)
