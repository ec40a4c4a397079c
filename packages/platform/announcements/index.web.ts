import { type TextProps } from 'react-native'

/** Has a screen reader say the text when it comes or changes: in a browser the role alone does it. */
export const useAnnounced = (_text: string | null | undefined): TextProps => ({ accessibilityRole: 'alert' })
