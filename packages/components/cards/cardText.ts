import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type TextStyle } from 'react-native'

/** The names of theme tokens without their endings, as in `listCardHeaderFontSize`. */
type TextRole =
  | `carouselCard${'Header' | 'Label' | 'TimeLabel'}`
  | `listCard${'Header' | 'Description' | 'TypeInfo'}`

/** The font, size and line height of one of a card's texts. The colour is left to the text component. */
export const cardText = (theme: ThemeTokens, role: TextRole): TextStyle => ({
  ...getFontFamilyAndWeight('Standard', theme[`${role}FontWeight`]),
  fontSize: theme[`${role}FontSize`],
  lineHeight: theme[`${role}LineHeight`],
})
