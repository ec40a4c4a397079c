/*
 * Gives browsers the safe-area exports without measuring anything: the context starts with zero
 * insets, the hook reads it, and both components come down to a plain `View`.
 */
import { createContext, createElement, type ComponentType, useContext } from 'react'
import { View } from 'react-native'
import type {
  EdgeInsets,
  Metrics,
  NativeSafeAreaViewProps,
  SafeAreaProviderProps,
} from 'react-native-safe-area-context'

export type { EdgeInsets, NativeSafeAreaViewProps as SafeAreaViewProps } from 'react-native-safe-area-context'

// Browsers keep pages inside the safe area, so all insets are 0.
const NONE: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 }

export const initialWindowMetrics: Metrics | null = null
export const SafeAreaInsetsContext = createContext<EdgeInsets | null>(NONE)
/**
 * The context's type allows null, and callers then still get four zeros.
 */
export const useSafeAreaInsets = () => useContext(SafeAreaInsetsContext) ?? NONE

/**
 * Sets no context value, so what lies inside keeps the default insets.
 */
export const SafeAreaProvider = ({ style, children }: SafeAreaProviderProps) =>
  createElement(View, { style: [{ flex: 1 }, style] }, children)

export const SafeAreaView: ComponentType<NativeSafeAreaViewProps> = View
