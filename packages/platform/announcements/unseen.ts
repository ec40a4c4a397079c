import { type ViewStyle } from 'react-native'

/** The style of what only screen readers tell. iOS passes over what has no opacity, and browsers over what has no size. */
export const unseen: ViewStyle = { position: 'absolute', width: 1, height: 1, overflow: 'hidden' }
