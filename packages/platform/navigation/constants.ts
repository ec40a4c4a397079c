import { Platform } from 'react-native'
import { initialWindowMetrics } from '../safeArea'

export const TOP_BAR_HEIGHT = Platform.OS === 'ios' ? 44 : 56
export const TAB_BAR_HEIGHT = 56
/** The minimum width and height of everything that can be pressed. */
export const MIN_TOUCH_TARGET = 44

/** Heights in points. That of the top bar doesn't include the status bar. */
export const constants = () => ({
  statusBarHeight: initialWindowMetrics?.insets.top ?? 0,
  topBarHeight: TOP_BAR_HEIGHT,
})
