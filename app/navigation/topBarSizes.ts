// Sizes for the top bars of several screens, in density-independent pixels.

export const MORE_MENU_BUTTON_WIDTH = 27
export const TOP_BAR_PADDING = 20
/** The space that the native top bar leaves between the title and the buttons beside it, estimated. */
export const ESTIMATED_NATIVE_NAV_PADDING_BETWEEN_COLUMNS = 16
