import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type TextStyle } from 'react-native'

type Text =
  | `carouselCard${'Header' | 'Label' | 'TimeLabel'}`
  | `listCard${'Header' | 'Description' | 'TypeInfo'}`

/** The type of a card's text. Its colour is that of the text component, unless the caller sets one. */
export const cardText = (theme: ThemeTokens, text: Text): TextStyle => ({
  ...getFontFamilyAndWeight('Standard', theme[`${text}FontWeight`]),
  fontSize: theme[`${text}FontSize`],
  lineHeight: theme[`${text}LineHeight`],
})
