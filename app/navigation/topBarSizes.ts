// Measures for what stands in the top bars of several screens.

export const MORE_MENU_BUTTON_WIDTH = 27
export const TOP_BAR_PADDING = 20
/** Roughly what lies between the title and the buttons beside it. */
export const ESTIMATED_NATIVE_NAV_PADDING_BETWEEN_COLUMNS = 16
