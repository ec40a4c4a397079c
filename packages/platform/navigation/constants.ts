import { Platform } from 'react-native'

/** Without the status bar. */
export const TOP_BAR_HEIGHT = Platform.OS === 'ios' ? 44 : 56
export const TAB_BAR_HEIGHT = 56
/** The minimum width and height of everything that can be pressed. */
export const MIN_TOUCH_TARGET = 44
