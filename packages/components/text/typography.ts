import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { getPlatformFontFamilySuffix } from '@zelto/tokens/fonts'

type FontPrefix = {
  [Key in keyof ThemeTokens]: Key extends `${infer Prefix}FontFamilyWeb` ? Prefix : never
}[keyof ThemeTokens]

/** The theme's font for this platform. */
export const fontFamily = (theme: ThemeTokens, prefix: NonNullable<FontPrefix>) =>
  theme[`${prefix}FontFamily${getPlatformFontFamilySuffix()}` as `${NonNullable<FontPrefix>}FontFamily`]

/** For `styled`, which parses values as CSS: only in quotes does it keep the browser's list of fonts as it is. */
export const quoted = (family: string) => `"${family}"`

type Variant =
  | 'Base'
  | 'Heading1'
  | 'Heading2'
  | 'Heading3'
  | 'Heading4'
  | 'Body'
  | 'BodySmall'
  | 'Caption'
  | 'Monospace'
  | 'Blockquote'
  | 'Smallcaps'
  | 'Label'
  | 'HelperText'

/** The style of one of the text components. `spacing` names the variant whose letter spacing it has. */
export const textStyle = (theme: ThemeTokens, variant: Variant, spacing: Exclude<Variant, 'HelperText'>) => ({
  color: theme[`text${variant}Color`],
  fontFamily: quoted(fontFamily(theme, `text${variant}`)),
  fontSize: theme[`text${variant}FontSize`],
  fontWeight: theme[`text${variant}FontWeight`],
  letterSpacing: theme[`text${spacing}LetterSpacing`],
  lineHeight: `${theme[`text${variant}LineHeight`]}px`,
})

/** For lines that don't touch each other. A text of a single line takes as little room as its letters all the same. */
export const spacedLines = (fontSize: number, lineHeight = 1.25 * fontSize) => ({
  lineHeight,
  marginVertical: (fontSize - lineHeight) / 2,
})
