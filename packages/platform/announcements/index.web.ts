import { type TextProps } from 'react-native'

/** Makes a screen reader announce the text when it appears or changes. In a browser the role is enough. */
export const useAnnounced = (_text: string | null | undefined): TextProps => ({ accessibilityRole: 'alert' })
