import { Platform, type TextStyle } from 'react-native'

const SUFFIXES: Partial<Record<typeof Platform.OS, string>> = { android: 'Android', web: 'Web' }

export const SANS = 'Source Sans Pro'
export const WEB_SANS = 'Source Sans Pro, Helvetica Neue, Helvetica, Arial, Lucida Grande, sans-serif'

/** What follows the name of a font token on this platform: `textBodyFontFamily` + `Android`. */
export const getPlatformFontFamilySuffix = () => SUFFIXES[Platform.OS] ?? ''

// The phones' builds contain only the weights 400, 600 and 700. Whatever isn't in this table becomes 600.
const BUNDLED_WEIGHTS: Record<string, TextStyle['fontWeight']> = {
  '100': '400',
  '200': '400',
  '300': '400',
  '700': '700',
  '800': '700',
  '900': '700',
  bold: '700',
}

/** The font of a text that isn't styled by the theme's text tokens. */
export const getFontFamilyAndWeight = (
  family: 'Standard' | 'Decorative',
  weight: string,
): Pick<TextStyle, 'fontFamily' | 'fontWeight'> => {
  const fontWeight = weight as TextStyle['fontWeight']
  if (Platform.OS === 'web') return { fontFamily: WEB_SANS, fontWeight }
  return {
    fontFamily: SANS,
    fontWeight: family === 'Decorative' ? fontWeight : (BUNDLED_WEIGHTS[weight] ?? '600'),
  }
}
