import { View } from 'react-native'
import type { RegionProps } from './sharedTypes'

export const Region = ({ isCovered, isHidden, style, children }: RegionProps) => (
  <View
    collapsable={false}
    style={[style, isHidden && { display: 'none' }]}
    pointerEvents={isCovered ? 'none' : 'auto'}
    accessibilityElementsHidden={isCovered}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
  >
    {children}
  </View>
)
