import { createTextElement } from '@zelto/platform/headings/HeadingText'
import { followLink } from '@zelto/platform/links/followLink'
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

type Look = Pick<TessorProps, 'color' | 'weight' | 'lineHeightMultiplier' | 'textDecorationLine'> & {
  fontSize?: number
}

const styleOf = (
  theme: ThemeTokens,
  { color, weight, lineHeightMultiplier, textDecorationLine, fontSize }: Look,
) => {
  const textColor = themed(theme, `tessorTextColor${startCase(String(color))}`, color) as TextStyle['color']
  return {
    color: textColor,
    fontSize,
    fontWeight: themed(theme, `${weight}FontWeight`, weight),
    lineHeight:
      typeof lineHeightMultiplier === 'number' && fontSize
        ? lineHeightMultiplier * fontSize
        : lineHeightMultiplier,
    textDecorationLine,
    textDecorationColor: textColor,
  } as TextStyle
}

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
  const look = { color, weight, lineHeightMultiplier, textDecorationLine, fontSize }
  return createTextElement({
    ...rest,
    style: [{ fontFamily: fontFamily(theme, 'tessorText') }, styleOf(theme, look), style],
  })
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

/** A part of a text. It differs from the text around it only in what is given here. */
export const TessorRun = ({
  color,
  weight,
  size,
  lineHeightMultiplier,
  textDecorationLine,
  style,
  ...rest
}: TessorProps & { size?: BodySize }) => {
  const theme = useTheme()
  const fontSize = size && getBodyFontSize(size, theme)
  const lineHeight = fontSize && lineHeightMultiplier
  const look = { color, weight, fontSize, lineHeightMultiplier: lineHeight, textDecorationLine }
  return <Text {...rest} style={[styleOf(theme, look), style]} />
}

interface TextLinkProps extends Omit<ComponentProps<typeof TessorBody>, 'onPress'> {
  link?: string
  onLinkPress?: (link: string) => void
}

export const TessorTextLink = ({ link = '', onLinkPress = followLink, ...rest }: TextLinkProps) => (
  <TessorBody color="secondary" size="small" {...rest} {...textPress(() => onLinkPress(link))} />
)
