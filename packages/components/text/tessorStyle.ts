// The names that a Tessor text accepts for its colour, weight and size, each with the theme token that it stands for.

import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type TextStyle } from 'react-native'

export type TokensByName = Record<string, keyof ThemeTokens>

const COLORS = {
  base: 'tessorTextColorBase',
  subdued: 'tessorTextColorSubdued',
  primary: 'tessorTextColorPrimary',
  secondary: 'tessorTextColorSecondary',
  success: 'tessorTextColorSuccess',
  danger: 'tessorTextColorDanger',
  warning: 'tessorTextColorWarning',
} satisfies TokensByName

const WEIGHTS = {
  light: 'lightFontWeight',
  regular: 'regularFontWeight',
  semibold: 'semiboldFontWeight',
  bold: 'boldFontWeight',
} satisfies TokensByName

export const HEADING_SIZES = {
  1: 'heading1FontSize',
  2: 'heading2FontSize',
  3: 'heading3FontSize',
  4: 'heading4FontSize',
} satisfies TokensByName

export const LABEL_SIZES = {
  small: 'labelSmallFontSize',
  regular: 'labelRegularFontSize',
  large: 'labelLargeFontSize',
} satisfies TokensByName

export const BODY_SIZES = {
  xsmall: 'bodyXsmallFontSize',
  small: 'bodySmallFontSize',
  regular: 'bodyRegularFontSize',
  large: 'bodyLargeFontSize',
  xlarge: 'bodyXlargeFontSize',
} satisfies TokensByName

/**
 * Returns the theme's value for a name in the table, which web pages may also write as "Danger". Other values stay as they
 * are.
 */
const resolve = (theme: ThemeTokens, tokens: TokensByName, nameOrValue: unknown) => {
  const token = tokens[String(nameOrValue).toLowerCase()]
  return token ? theme[token] : nameOrValue
}

/** A name in one of the tables of sizes, or the font size itself. */
export type Size<Sizes> = keyof Sizes | number

export const getFontSize = (theme: ThemeTokens, sizes: TokensByName, size: string | number) =>
  Number(resolve(theme, sizes, size))

export interface TessorLook {
  /** A name of the theme, or any colour. */
  color?: keyof typeof COLORS | TextStyle['color']
  /** A name of the theme, or a weight such as "700". */
  weight?: keyof typeof WEIGHTS | TextStyle['fontWeight']
  /**
   * A number is multiplied by the font size. A text such as "24px" is the line height itself, which only browsers accept.
   */
  lineHeightMultiplier?: number | string
  textDecorationLine?: TextStyle['textDecorationLine']
}

/** Whatever the look leaves out stays undefined, so that a text inside another one inherits it. */
export const getTessorStyle = (
  theme: ThemeTokens,
  { color, weight, lineHeightMultiplier, textDecorationLine }: TessorLook,
  fontSize: number | undefined,
) => {
  const textColor = resolve(theme, COLORS, color)
  const isMultiple = typeof lineHeightMultiplier === 'number' && fontSize
  return {
    color: textColor,
    fontSize,
    fontWeight: resolve(theme, WEIGHTS, weight),
    lineHeight: isMultiple ? lineHeightMultiplier * fontSize : lineHeightMultiplier,
    textDecorationLine,
    textDecorationColor: textColor,
  } as TextStyle
}
