import { View } from 'react-native'
import type { RegionProps } from './sharedTypes'

/**
 * A part of the app that can be covered or hidden as a whole, and then can't be used, not even by keyboard or screen reader.
 */
export const Region = ({ isCovered = false, isHidden = false, style, children }: RegionProps) => {
  const isUsable = !isCovered && !isHidden
  return (
    <View
      // Otherwise phones would create no native view for this one, which draws nothing itself.
      collapsable={false}
      style={[style, isHidden && { display: 'none' }]}
      pointerEvents={isUsable ? 'auto' : 'none'}
      // The first is for iPhones, the second for Android.
      accessibilityElementsHidden={!isUsable}
      importantForAccessibility={isUsable ? 'auto' : 'no-hide-descendants'}
    >
      {children}
    </View>
  )
}
