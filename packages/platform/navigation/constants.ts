import { Platform } from 'react-native'
import { initialWindowMetrics } from '../safeArea'

export const TOP_BAR_HEIGHT = Platform.OS === 'ios' ? 44 : 56
export const TAB_BAR_HEIGHT = 56
/** The least size of anything that is pressed. */
export const PRESS_TARGET = 44

/** Heights in points; the top bar's is without the status bar above it. */
export const constants = () => ({
  statusBarHeight: initialWindowMetrics?.insets.top ?? 0,
  topBarHeight: TOP_BAR_HEIGHT,
})
