import { useContext } from 'react'
import {
  SafeAreaInsetsContext,
  SafeAreaProvider as OutermostProvider,
  type SafeAreaProviderProps,
} from 'react-native-safe-area-context'

export {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaView,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
export type { EdgeInsets, NativeSafeAreaViewProps as SafeAreaViewProps } from 'react-native-safe-area-context'

/**
 * On phones a provider measures what is left of the safe area at its own place. In the browser it would measure the
 * whole window again, below a top bar too, so an inner one passes on what the outer one says.
 */
export const SafeAreaProvider = (props: SafeAreaProviderProps) =>
  useContext(SafeAreaInsetsContext) ? props.children : <OutermostProvider {...props} />
