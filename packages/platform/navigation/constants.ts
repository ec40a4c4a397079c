import { Platform } from 'react-native'

/** Without the status bar above it. */
export const TOP_BAR_HEIGHT = Platform.OS === 'ios' ? 44 : 56
export const TAB_BAR_HEIGHT = 56

/** The minimum width and height of everything that can be pressed. */
export const MIN_TOUCH_TARGET = 44

/** A swipe to the right that begins this close to the left edge opens the side menu. */
export const MENU_EDGE_WIDTH = 24
