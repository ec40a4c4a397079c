import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { getPlatformFontFamilySuffix } from '@zelto/tokens/fonts'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

type FontPrefix = {
  [Key in keyof ThemeTokens]: Key extends `${infer Prefix}FontFamilyWeb` ? Prefix : never
}[keyof ThemeTokens]

/** The theme's font family on this platform, for a group of tokens such as "textBody". */
export const fontFamily = (theme: ThemeTokens, prefix: NonNullable<FontPrefix>) =>
  theme[`${prefix}FontFamily${getPlatformFontFamilySuffix()}` as `${NonNullable<FontPrefix>}FontFamily`]

/**
 * The font family for a `styled` component, which parses its styles as CSS. The quotes keep a browser's list of fonts, such
 * as "Source Sans Pro, Arial", in one piece.
 */
export const quoted = (family: string) => `"${family}"`

/** The texts that have tokens of their own. Headings and helper texts borrow the letter spacing of another text. */
const LETTER_SPACING_TOKENS = {
  Base: 'textBaseLetterSpacing',
  Heading1: 'textBaseLetterSpacing',
  Heading2: 'textBaseLetterSpacing',
  Heading3: 'textBaseLetterSpacing',
  Heading4: 'textBaseLetterSpacing',
  Body: 'textBodyLetterSpacing',
  BodySmall: 'textBodySmallLetterSpacing',
  BodySpaced: 'textBodySpacedLetterSpacing',
  Caption: 'textCaptionLetterSpacing',
  Monospace: 'textMonospaceLetterSpacing',
  Blockquote: 'textBlockquoteLetterSpacing',
  Smallcaps: 'textSmallcapsLetterSpacing',
  Label: 'textLabelLetterSpacing',
  HelperText: 'textLabelLetterSpacing',
} as const

export type TextVariant = keyof typeof LETTER_SPACING_TOKENS

/** The style of a text of `textFamily.tsx`, for a `styled` component. */
export const textStyle = (theme: ThemeTokens, variant: TextVariant) => ({
  color: theme[`text${variant}Color`],
  fontFamily: quoted(fontFamily(theme, `text${variant}`)),
  fontSize: theme[`text${variant}FontSize`],
  fontWeight: theme[`text${variant}FontWeight`],
  letterSpacing: theme[LETTER_SPACING_TOKENS[variant]],
  lineHeight: `${theme[`text${variant}LineHeight`]}px`,
})

/** The least height of a line, for a font size of 1. */
const LINE_HEIGHT = 1.25

/**
 * Sets the lines of a text apart if they would touch each other. The margins give back what this adds above the first line
 * and below the last one, so a text of a single line takes as much room as its own `lineHeight` says.
 */
export const spaceLines = (style: StyleProp<TextStyle>) => {
  const flat = StyleSheet.flatten(style)
  const { fontSize = 0, lineHeight, margin = 0, marginVertical = margin } = flat
  const { marginTop = marginVertical, marginBottom = marginVertical } = flat
  const spaced = LINE_HEIGHT * fontSize
  if (typeof lineHeight !== 'number' || lineHeight >= spaced) return style
  if (typeof marginTop !== 'number' || typeof marginBottom !== 'number') return style

  const added = (spaced - lineHeight) / 2
  return { ...flat, lineHeight: spaced, marginTop: marginTop - added, marginBottom: marginBottom - added }
}
