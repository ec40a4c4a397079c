import { type ViewStyle } from 'react-native'
import { PressTarget, type PressTargetProps } from '../behaviour/PressTarget'

export interface PressableProps extends Omit<PressTargetProps, 'style' | 'pressedOpacity'> {
  /** Grows to fill its parent along the main axis. */
  expand?: boolean
  zIndex?: ViewStyle['zIndex']
  /**
   * Makes the area that can be pressed larger than the content, by this many points on each side. The layout stays the
   * same.
   */
  reach?: number
}

/** An element of the kit that can be pressed. It has no look of its own, only that of its children. */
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
