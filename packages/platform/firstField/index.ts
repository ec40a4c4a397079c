import { type View } from 'react-native'

/** Does nothing on phones, which move the focus by themselves. */
export const focusFirstField = (_view: View | null) => {}
