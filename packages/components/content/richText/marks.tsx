import { type PortableTextMarkComponentProps, type PortableTextReactComponents } from '@portabletext/react'
import { followLink } from '@zelto/platform/links/followLink'
import { platformName } from '@zelto/platform/name'
import { textPress } from '@zelto/platform/textPress'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type ReactNode } from 'react'
import { Text, type TextStyle } from 'react-native'
import { useTheme } from '../../styled'
import { italic } from '../../text/textFamily'

interface MarkedTextProps {
  getStyle: (theme: ThemeTokens) => TextStyle
  children?: ReactNode
}

/** A marked part of a text. It inherits the size and the colour of the text around it. */
const MarkedText = ({ getStyle, children }: MarkedTextProps) => (
  <Text style={getStyle(useTheme())}>{children}</Text>
)

/** Returns the component for a mark, such as "strong", that only changes the style. */
const styleMark =
  (getStyle: MarkedTextProps['getStyle']) =>
  ({ children }: PortableTextMarkComponentProps) => <MarkedText getStyle={getStyle}>{children}</MarkedText>

const strong = (theme: ThemeTokens) => ({ fontWeight: theme.strongBaseFontWeight }) as TextStyle

const linkStyle = (theme: ThemeTokens): TextStyle => ({
  ...strong(theme),
  color: theme.buttonSecondaryBackgroundColor,
  textDecorationLine: 'underline',
  textDecorationColor: theme.buttonSecondaryBackgroundColor,
})

/** Returns the component for links. A press calls the handler with the link's address. */
export const linkMark =
  (onPress: (url: string) => void) =>
  ({ value, children }: PortableTextMarkComponentProps) => (
    <LinkedText url={value?.href} onPress={onPress}>
      {children}
    </LinkedText>
  )

const LinkedText = ({
  url,
  onPress,
  children,
}: {
  url?: string
  onPress: (url: string) => void
  children?: ReactNode
}) => {
  const theme = useTheme()
  if (!url) return children
  return (
    <Text {...textPress(() => onPress(url))} style={linkStyle(theme)}>
      {children}
    </Text>
  )
}

/** The components for all marks of the editors. Links open in the browser, unless `linkMark` replaces the component. */
export const marks: PortableTextReactComponents['marks'] = {
  strong: styleMark(strong),
  em: styleMark(italic),
  code: styleMark(() => ({ fontFamily: platformName === 'ios' ? 'Menlo' : 'monospace' })),
  underline: styleMark(() => ({ textDecorationLine: 'underline' })),
  'strike-through': styleMark(() => ({ textDecorationLine: 'line-through' })),
  link: linkMark(followLink),
}
