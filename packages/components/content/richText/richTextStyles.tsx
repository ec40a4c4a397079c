import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { Text, type TextProps, type TextStyle } from 'react-native'
import { useTheme } from '../../styled'
import { fontFamily } from '../../text/typography'

const standardBody = (theme: ThemeTokens) =>
  ({
    color: theme.textBodyColor,
    fontFamily: fontFamily(theme, 'textBody'),
    fontSize: theme.standardStyledBodyFontSize,
    fontWeight: theme.standardStyledBodyFontWeight,
    lineHeight: theme.standardStyledBodyLineHeight,
  }) as TextStyle

/** The text of paragraphs, quotes and lists. */
export const StandardBody = ({ style, ...rest }: TextProps) => (
  <Text {...rest} style={[standardBody(useTheme()), style]} />
)

/** The text below a picture. */
export const StandardBodyLight = ({ style, ...rest }: TextProps) => {
  const theme = useTheme()
  const look = {
    color: theme.textBodyLightColor,
    fontSize: theme.standardStyledBodyLightFontSize,
    fontWeight: theme.standardStyledBodyLightFontWeight,
    lineHeight: theme.standardStyledBodyLightLineHeight,
  } as TextStyle
  return <StandardBody {...rest} style={[look, style]} />
}

const COLORS: Record<string, 'Blue' | 'Purple' | 'Green'> = { purple: 'Purple', green: 'Green' }

/** The part of a theme token's name that stands for a colour of callouts. Unknown ones count as blue. */
export const calloutColor = (name = 'blue') => COLORS[name] ?? 'Blue'

/** The colour of a callout's text. */
export const textColors = (theme: ThemeTokens, name?: string) =>
  theme[`callout${calloutColor(name)}TextColor`]

/** The text of paragraphs and lists in a callout. */
export const CalloutStyledBody = ({ color, style, ...rest }: TextProps & { color?: string }) => {
  const theme = useTheme()
  const look: TextStyle = {
    color: textColors(theme, color),
    fontSize: theme.calloutStyledBodyFontSize,
    lineHeight: theme.calloutStyledBodyLineHeight,
  }
  return <StandardBody {...rest} style={[look, style]} />
}
