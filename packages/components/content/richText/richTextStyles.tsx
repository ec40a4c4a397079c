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

/** The caption of a picture. */
export const StandardBodyLight = ({ style, ...rest }: TextProps) => {
  const theme = useTheme()
  const lightStyle = {
    color: theme.textBodyLightColor,
    fontSize: theme.standardStyledBodyLightFontSize,
    fontWeight: theme.standardStyledBodyLightFontWeight,
    lineHeight: theme.standardStyledBodyLightLineHeight,
  } as TextStyle
  return <StandardBody {...rest} style={[lightStyle, style]} />
}

const COLORS: Record<string, 'Blue' | 'Purple' | 'Green'> = { purple: 'Purple', green: 'Green' }

/** Returns the colour as it stands in the names of theme tokens, such as `calloutBlueTextColor`. Unknown colours count as blue. */
export const calloutColor = (name = 'blue') => COLORS[name] ?? 'Blue'

/** Returns the colour of a callout's texts, for "blue", "purple" or "green". */
export const textColors = (theme: ThemeTokens, name?: string) =>
  theme[`callout${calloutColor(name)}TextColor`]

/** The text of paragraphs and lists in a callout. */
export const CalloutStyledBody = ({ color, style, ...rest }: TextProps & { color?: string }) => {
  const theme = useTheme()
  const calloutStyle: TextStyle = {
    color: textColors(theme, color),
    fontSize: theme.calloutStyledBodyFontSize,
    lineHeight: theme.calloutStyledBodyLineHeight,
  }
  return <StandardBody {...rest} style={[calloutStyle, style]} />
}
