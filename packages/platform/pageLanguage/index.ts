import { type TextProps } from 'react-native'

/** Does nothing: on phones, screen readers use the system's language. */
export const setPageLanguage = (_language: string) => {}

/** The properties that tell screen readers the language of a single text. Android ignores them. */
export const inLanguage = (language: string): TextProps => ({ accessibilityLanguage: language })
