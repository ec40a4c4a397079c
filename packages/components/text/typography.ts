import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { getPlatformFontFamilySuffix } from '@zelto/tokens/fonts'

type FontPrefix = {
  [Key in keyof ThemeTokens]: Key extends `${infer Prefix}FontFamilyWeb` ? Prefix : never
}[keyof ThemeTokens]

/** The theme's font for this platform. */
export const fontFamily = (theme: ThemeTokens, prefix: NonNullable<FontPrefix>) =>
  theme[`${prefix}FontFamily${getPlatformFontFamilySuffix()}` as `${NonNullable<FontPrefix>}FontFamily`]

/** The same as `styled` wants it: the browser's font is a list, and only quotes keep that whole. */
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

/** The look of a member of the text family. */
export const textStyle = (theme: ThemeTokens, variant: Variant, spacing: Exclude<Variant, 'HelperText'>) => ({
  color: theme[`text${variant}Color`],
  fontFamily: quoted(fontFamily(theme, `text${variant}`)),
  fontSize: theme[`text${variant}FontSize`],
  fontWeight: theme[`text${variant}FontWeight`],
  letterSpacing: theme[`text${spacing}LetterSpacing`],
  lineHeight: `${theme[`text${variant}LineHeight`]}px`,
})
