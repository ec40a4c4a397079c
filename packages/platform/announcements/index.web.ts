import { type TextProps } from 'react-native'

/** Has screen readers announce a text when it appears or changes. In browsers the role "alert" is enough for that. */
export const useAnnounced = (_text: string | null | undefined): TextProps => ({ accessibilityRole: 'alert' })
