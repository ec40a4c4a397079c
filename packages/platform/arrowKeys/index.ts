import type { ViewProps } from 'react-native'

/** For a view around elements of one role, such as radios or tabs: arrow keys go from one to the next and press it. */
export const arrowKeys = (_role: string): ViewProps => ({})

/** For an open menu: arrow keys go from one row to the next, and the Tab key leaves the menu, which closes it. */
export const menuKeys = (_onClose: () => void): ViewProps => ({})

/**
 * For a view that can be focused: the arrow keys to the sides call `onStep` with 1 or -1, and Escape calls `onEscape`. The
 * other two still scroll the page.
 */
export const arrowSteps = (_onStep: (by: number) => void, _onEscape: () => void): ViewProps => ({})
