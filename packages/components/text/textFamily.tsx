// The library's texts, one component for each look. Components that need a look without the property `message` wrap one of
// the exported `Styled…` texts.

import { createTextElement } from '@zelto/platform/headings/HeadingText'
import { platformName } from '@zelto/platform/name'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type TextStyle } from 'react-native'
import { styled, useTheme } from '../styled'
import { spaceLines, textStyle, type TextVariant } from './typography'
import { type TextProps, withMessage } from './withMessage'

/**
 * Stands innermost, so `spaceLines` gets the theme's style merged with the caller's. A line height
 * that a caller sets on `Body` therefore counts in the spacing as well.
 */
const SpacedText = ({ style, ...rest }: TextProps) => createTextElement({ ...rest, style: spaceLines(style) })

/**
 * Each call makes a new component, so call it while the module loads. Made during a render, the
 * component would be another type each time, and React would mount its text anew.
 */
const styledText = (variant: TextVariant) => styled(SpacedText)(({ theme }) => textStyle(theme, variant))

export const Base = withMessage(
  styled(SpacedText)(({ theme }) => ({ ...textStyle(theme, 'Base'), textDecoration: theme.textDecoration })),
)

/**
 * Goes in as `defaultProps`, so a caller can still give another role.
 */
const header: TextProps = { accessibilityRole: 'header' }

// With the phone's largest font, a long word of such a heading would otherwise be wider than the screen.
export const Heading1 = withMessage(styledText('Heading1'), { ...header, maxFontSizeMultiplier: 1.1 })
export const Heading2 = withMessage(styledText('Heading2'), header)
/**
 * Has no role yet: `withMessage` adds it for `Heading3`. Whoever wraps this text directly has to
 * give `accessibilityRole` if it is to be a heading.
 */
export const StyledHeading3 = styledText('Heading3')
export const Heading3 = withMessage(StyledHeading3, header)
export const StyledHeading4 = styledText('Heading4')
export const Heading4 = withMessage(StyledHeading4, header)

export const StyledBody = styledText('Body')
export const Body = withMessage(StyledBody)
export const StyledBodySmall = styledText('BodySmall')
export const BodySmall = withMessage(StyledBodySmall)
export const StyledBodyLight = styled(StyledBody)(({ theme }) => ({ color: theme.textBodyLightColor }))
export const BodyLight = withMessage(StyledBodyLight)

/** Android needs another font for italics, the other platforms another style of the same font. */
export const italic = (theme: ThemeTokens): TextStyle => {
  // The family isn't `quoted`, because it goes into a plain style and not through the CSS of a
  // `styled` component.
  if (platformName === 'android') return { fontFamily: theme.textItalicFontFamilyAndroid }
  if (platformName === 'web') return { fontStyle: 'italic' }
  return { fontStyle: 'italic', fontWeight: theme.textItalicFontWeight as TextStyle['fontWeight'] }
}
/**
 * The italic style follows the theme's style of `StyledBody` and precedes the caller's, so it
 * replaces the font of the first and yields to the second.
 */
export const BodyEmphasized = withMessage(({ style, ...rest }: TextProps) => (
  <StyledBody {...rest} style={[italic(useTheme()), style]} />
))

export const Caption = withMessage(styledText('Caption'))
export const Label = withMessage(styledText('Label'))
const StyledHelperText = styledText('HelperText')
export const HelperText = withMessage(StyledHelperText)
export const ErrorText = withMessage(
  styled(StyledHelperText)(({ theme }) => ({ color: theme.textErrorColor })),
)

export const StyledMonospace = styledText('Monospace')
export const Monospace = withMessage(StyledMonospace)
export const Blockquote = withMessage(styledText('Blockquote'))
export const Smallcaps = withMessage(styledText('Smallcaps'))

export const StyledBodySpaced = styledText('BodySpaced')
export const BodySpaced = withMessage(StyledBodySpaced)
export const StyledBodySpacedSmall = styled(StyledBodySpaced)(({ theme }) => ({
  fontSize: theme.textBodySpacedSmallFontSize,
}))
export const BodySpacedSmall = withMessage(StyledBodySpacedSmall)

/**
 * Wraps `Label` itself, not a `Styled…` text, so it keeps `message`. The size and line height
 * arrive there as `style` and win over the tokens of `Label`.
 */
export const LabelLarge = styled(Label)(({ theme }) => ({
  fontSize: theme.textLabelLargeFontSize,
  lineHeight: `${theme.textLabelLargeLineHeight}px`,
}))
