import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { View } from 'react-native'

/**
 * The ground of a bar at the end of a page, to be its first child. On phones the page keeps clear of the window's edges, but this ground
 * reaches them: the colour of the page would look like a stripe below the bar.
 */
export const BarGround = ({ color }: { color: string }) => {
  const { left, right, bottom } = useSafeAreaInsets()
  return (
    <View
      style={{
        position: 'absolute',
        top: 0,
        left: -left,
        right: -right,
        bottom: -bottom,
        backgroundColor: color,
      }}
    />
  )
}
