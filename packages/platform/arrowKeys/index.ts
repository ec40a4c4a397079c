import type { ViewProps } from 'react-native'

/** For a view around elements of one role, such as radios or tabs: arrow keys go from one to the next and press it. */
export const arrowKeys = (_role: string): ViewProps => ({})
