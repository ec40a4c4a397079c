export {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
export type { EdgeInsets, NativeSafeAreaViewProps as SafeAreaViewProps } from 'react-native-safe-area-context'
