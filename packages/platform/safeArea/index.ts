export {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
export type { EdgeInsets, NativeSafeAreaViewProps as SafeAreaViewProps } from 'react-native-safe-area-context'
