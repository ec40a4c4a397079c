import { type ViewProps } from 'react-native'

/** For what stands beside a text field, such as a button: in a browser, pressing it leaves the focus in the field. */
export const keepsFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
} as ViewProps
