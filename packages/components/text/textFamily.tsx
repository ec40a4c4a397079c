import { HeadingText } from '@zelto/platform/headings/HeadingText'
import { platformName } from '@zelto/platform/name'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ComponentProps, type ComponentType, type Ref } from 'react'
import { FormattedMessage } from 'react-intl'
import { type Text, type TextStyle } from 'react-native'
import { styled, useTheme } from '../styled'
import { fontFamily, quoted, spacedLines, textStyle } from './typography'

/** In a browser, a text with a `tabIndex` can take the focus. */
type TextProps = ComponentProps<typeof Text> & { ref?: Ref<Text>; tabIndex?: -1 | 0 }

interface MessageProps {
  /** Stands before the children. A plain text is shown as it is. */
  message?: (MessageDescriptor & { values?: Record<string, unknown> }) | string
}

/** A text style that can also show a message of the catalog. */
const withMessage = (Styled: ComponentType<TextProps & { as?: ComponentType }>, fixed?: TextProps) => {
  const WithMessage = ({ message, children, ...given }: TextProps & MessageProps) => {
    const props = { ...fixed, ...given }
    return (
      <Styled {...props} as={props.accessibilityRole === 'header' ? HeadingText : undefined}>
        {message && typeof message !== 'string' ? (
          <FormattedMessage {...message} values={message.values as never} />
        ) : (
          message
        )}
        {children}
      </Styled>
    )
  }
  return WithMessage
}

const StyledBase = styled.Text(({ theme }) => ({
  ...textStyle(theme, 'Base', 'Base'),
  textDecoration: theme.textDecoration,
}))
export const Base = withMessage(StyledBase)

const header: TextProps = { accessibilityRole: 'header' }

// The largest headings grow less than others: on a narrow phone long words wouldn't fit into a line.
// All headings use the letter spacing of the Base text.
export const Heading1 = withMessage(
  styled.Text(({ theme }) => textStyle(theme, 'Heading1', 'Base')),
  { ...header, maxFontSizeMultiplier: 1.1 },
)
export const Heading2 = withMessage(
  styled.Text(({ theme }) => textStyle(theme, 'Heading2', 'Base')),
  header,
)
export const StyledHeading3 = styled.Text(({ theme }) => textStyle(theme, 'Heading3', 'Base'))
export const Heading3 = withMessage(StyledHeading3, header)
export const StyledHeading4 = styled.Text(({ theme }) => textStyle(theme, 'Heading4', 'Base'))
export const Heading4 = withMessage(StyledHeading4, header)

export const StyledBody = styled.Text(({ theme }) => textStyle(theme, 'Body', 'Body'))
export const Body = withMessage(StyledBody)
export const StyledBodySmall = styled.Text(({ theme }) => textStyle(theme, 'BodySmall', 'BodySmall'))
export const BodySmall = withMessage(StyledBodySmall)
export const StyledBodyLight = styled(StyledBody)(({ theme }) => ({ color: theme.textBodyLightColor }))
export const BodyLight = withMessage(StyledBodyLight)

/** Each platform finds the italic font in its own way. */
export const italic = (theme: ThemeTokens): TextStyle => {
  if (platformName === 'android') return { fontFamily: theme.textItalicFontFamilyAndroid }
  if (platformName === 'web') return { fontStyle: 'italic' }
  return { fontStyle: 'italic', fontWeight: theme.textItalicFontWeight as TextStyle['fontWeight'] }
}
export const BodyEmphasized = withMessage(({ style, ...rest }: TextProps) => (
  <StyledBody {...rest} style={[italic(useTheme()), style]} />
))

export const Caption = withMessage(styled.Text(({ theme }) => textStyle(theme, 'Caption', 'Caption')))
export const Label = withMessage(styled.Text(({ theme }) => textStyle(theme, 'Label', 'Label')))
const StyledHelperText = styled.Text(({ theme }) => textStyle(theme, 'HelperText', 'Label'))
export const HelperText = withMessage(StyledHelperText)
export const ErrorText = withMessage(
  styled(StyledHelperText)(({ theme }) => ({ color: theme.textErrorColor })),
)

export const StyledMonospace = styled.Text(({ theme }) => textStyle(theme, 'Monospace', 'Monospace'))
export const Monospace = withMessage(StyledMonospace)
export const Blockquote = withMessage(
  styled.Text(({ theme }) => textStyle(theme, 'Blockquote', 'Blockquote')),
)
export const Smallcaps = withMessage(styled.Text(({ theme }) => textStyle(theme, 'Smallcaps', 'Smallcaps')))

export const StyledBodySpaced = styled.Text(({ theme }) => ({
  color: theme.textBodySpacedColor,
  fontFamily: quoted(fontFamily(theme, 'textBodySpaced')),
  fontSize: theme.textBodySpacedFontSize,
  fontWeight: theme.textBodySpacedFontWeight,
  letterSpacing: theme.textBodySpacedLetterSpacing,
  lineHeight: `${theme.textBodySpacedLineHeight}px`,
}))
export const BodySpaced = withMessage(StyledBodySpaced)
export const StyledBodySpacedSmall = styled(StyledBodySpaced)(({ theme }) => ({
  fontSize: theme.textBodySpacedSmallFontSize,
}))
export const BodySpacedSmall = withMessage(StyledBodySpacedSmall)

export const LabelLarge = styled(Label)(({ theme }) => {
  const fontSize = theme.textLabelLargeFontSize
  const { lineHeight, marginVertical } = spacedLines(fontSize, theme.textLabelLargeLineHeight)
  return { fontSize, lineHeight: `${lineHeight}px`, marginVertical }
})
