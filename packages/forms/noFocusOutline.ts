import { type ViewStyle } from 'react-native'

/**
 * For a view that gets the focus only so that screen readers go on from there. Browsers would draw an outline around it. React
 * Native has no outline style "none", so the outline gets a width of 0.
 */
export const noFocusOutline: ViewStyle = { outlineStyle: 'solid', outlineWidth: 0 }
