// Tessor is the library's second family of texts, beside those of `textFamily.tsx`. Callers choose the colour, weight and
// size of each text by a name of the theme, or give a value of their own.

import { createTextElement } from '@zelto/platform/headings/HeadingText'
import { followLink } from '@zelto/platform/links/followLink'
import { textPress } from '@zelto/platform/textPress'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type ComponentProps } from 'react'
import { Text } from 'react-native'
import { useTheme } from '../styled'
import {
  BODY_SIZES,
  getFontSize,
  getTessorStyle,
  HEADING_SIZES,
  LABEL_SIZES,
  type Size,
  type TessorLook,
  type TokensByName,
} from './tessorStyle'
import { fontFamily, spaceLines } from './typography'

type TessorProps = ComponentProps<typeof Text> & TessorLook

interface SizeProps {
  /** A name in the table `sizes`, or the font size itself. */
  size: string | number
  sizes: TokensByName
}

const TessorText = ({
  size,
  sizes,
  color = 'base',
  weight = 'regular',
  lineHeightMultiplier = 1,
  textDecorationLine,
  style,
  ...rest
}: TessorProps & SizeProps) => {
  const theme = useTheme()
  const look = { color, weight, lineHeightMultiplier, textDecorationLine }
  const lookStyle = getTessorStyle(theme, look, getFontSize(theme, sizes, size))
  // With the role "header", `createTextElement` makes a heading.
  return createTextElement({
    ...rest,
    style: spaceLines([{ fontFamily: fontFamily(theme, 'tessorText') }, lookStyle, style]),
  })
}

/** A bold heading. Size 1 is the largest, 4 the smallest. */
export const Heading = ({ size = 2, ...rest }: TessorProps & { size?: Size<typeof HEADING_SIZES> }) => (
  <TessorText
    accessibilityRole="header"
    weight="bold"
    lineHeightMultiplier={1.4}
    color={useTheme().textHeading2Color}
    {...rest}
    size={size}
    sizes={HEADING_SIZES}
  />
)

/** A short text, smaller than a `TessorBody` of the same size. */
export const TessorLabel = ({
  size = 'regular',
  ...rest
}: TessorProps & { size?: Size<typeof LABEL_SIZES> }) => (
  <TessorText {...rest} size={size} sizes={LABEL_SIZES} />
)

type BodySize = Size<typeof BODY_SIZES>

/** The text of a page. */
export const TessorBody = ({ size = 'regular', ...rest }: TessorProps & { size?: BodySize }) => (
  <TessorText {...rest} size={size} sizes={BODY_SIZES} />
)

/** Returns the font size of a `TessorBody`, in points. */
export const getBodyFontSize = (size: BodySize, theme: ThemeTokens) => getFontSize(theme, BODY_SIZES, size)

/** A part of another text. It inherits everything that isn't given here. */
export const TessorRun = ({
  size,
  color,
  weight,
  lineHeightMultiplier,
  textDecorationLine,
  style,
  ...rest
}: TessorProps & { size?: BodySize }) => {
  const theme = useTheme()
  const fontSize = size ? getBodyFontSize(size, theme) : undefined
  const look = {
    color,
    weight,
    // An inherited font size is unknown here, so there is nothing to multiply.
    lineHeightMultiplier: fontSize ? lineHeightMultiplier : undefined,
    textDecorationLine,
  }
  return <Text {...rest} style={[getTessorStyle(theme, look, fontSize), style]} />
}

interface TextLinkProps extends Omit<ComponentProps<typeof TessorBody>, 'onPress'> {
  link?: string
  /** Called with `link`. Without it the system opens the link. */
  onLinkPress?: (link: string) => void
}

/** A text that opens a link when it is pressed. */
export const TessorTextLink = ({ link = '', onLinkPress = followLink, ...rest }: TextLinkProps) => (
  <TessorBody color="secondary" size="small" {...rest} {...textPress(() => onLinkPress(link))} />
)
