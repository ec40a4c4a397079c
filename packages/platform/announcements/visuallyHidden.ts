import { type ViewStyle } from 'react-native'

/**
 * Hides a text from the eye, but not from screen readers. Those would skip a text without opacity on iOS, and one
 * without size in browsers.
 */
export const visuallyHidden: ViewStyle = { position: 'absolute', width: 1, height: 1, overflow: 'hidden' }
