import { openLink } from '@zelto/platform/links'
import { textPress } from '@zelto/platform/textPress'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { startCase } from '@zelto/utils/texts'
import { type ComponentProps } from 'react'
import { Text, type TextStyle } from 'react-native'
import { useTheme } from '../styled'
import { fontFamily } from './typography'

type Named<Name extends string, Other> = Name | (Other & {})

interface TessorProps extends ComponentProps<typeof Text> {
  /** A name of the theme, or any colour. */
  color?: Named<
    'base' | 'subdued' | 'primary' | 'secondary' | 'success' | 'danger' | 'warning',
    NonNullable<TextStyle['color']>
  >
  /** A name of the theme, or a weight such as "700". */
  weight?: Named<'light' | 'regular' | 'semibold' | 'bold', NonNullable<TextStyle['fontWeight']>>
  /** A number is a multiple of the font size, anything else the line height itself. */
  lineHeightMultiplier?: unknown
  textDecorationLine?: TextStyle['textDecorationLine']
}

type HeadingSize = 1 | 2 | 3 | 4 | (number & {})
type LabelSize = 'small' | 'regular' | 'large' | number
type BodySize = 'xsmall' | 'small' | 'regular' | 'large' | 'xlarge' | number

/** The theme's value under this key; where the theme has none, the value itself. */
const themed = (theme: ThemeTokens, key: string, value: unknown) =>
  Object.hasOwn(theme, key) ? theme[key as keyof ThemeTokens] : value

export const getBodyFontSize = (size: BodySize, theme: ThemeTokens) =>
  Number(themed(theme, `body${startCase(String(size))}FontSize`, size))

const TessorText = ({
  color = 'base',
  weight = 'regular',
  lineHeightMultiplier = 1,
  textDecorationLine,
  fontSize,
  style,
  ...rest
}: TessorProps & { fontSize: number }) => {
  const theme = useTheme()
  const textColor = themed(theme, `tessorTextColor${startCase(String(color))}`, color) as TextStyle['color']
  const look = {
    color: textColor,
    fontFamily: fontFamily(theme, 'tessorText'),
    fontSize,
    fontWeight: themed(theme, `${weight}FontWeight`, weight),
    lineHeight:
      typeof lineHeightMultiplier === 'number' ? lineHeightMultiplier * fontSize : lineHeightMultiplier,
    textDecorationLine,
    textDecorationColor: textColor,
  } as TextStyle
  return <Text {...rest} style={[look, style]} />
}

export const Heading = ({ size = 2, ...rest }: TessorProps & { size?: HeadingSize }) => (
  <TessorText
    accessibilityRole="header"
    weight="bold"
    lineHeightMultiplier={1.4}
    {...rest}
    fontSize={Number(themed(useTheme(), `heading${size}FontSize`, size))}
  />
)

export const TessorLabel = ({ size = 'regular', ...rest }: TessorProps & { size?: LabelSize }) => (
  <TessorText
    {...rest}
    fontSize={Number(themed(useTheme(), `label${startCase(String(size))}FontSize`, size))}
  />
)

export const TessorBody = ({ size = 'regular', ...rest }: TessorProps & { size?: BodySize }) => (
  <TessorText {...rest} fontSize={getBodyFontSize(size, useTheme())} />
)

interface TextLinkProps extends Omit<ComponentProps<typeof TessorBody>, 'onPress'> {
  link?: string
  onLinkPress?: (link: string) => void
}

// If the device has no app for the address, nothing happens.
const openInSystem = (link: string) => void openLink(link).catch(() => {})

export const TessorTextLink = ({ link = '', onLinkPress = openInSystem, ...rest }: TextLinkProps) => (
  <TessorBody color="secondary" size="small" {...rest} {...textPress(() => onLinkPress(link))} />
)
