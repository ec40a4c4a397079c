import { type View } from 'react-native'

/** Phones move the focus on by themselves. */
export const focusFirstField = (_view: View | null) => {}
