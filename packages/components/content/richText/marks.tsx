import { type PortableTextMarkComponentProps, type PortableTextReactComponents } from '@portabletext/react'
import { followLink } from '@zelto/platform/links/followLink'
import { platformName } from '@zelto/platform/name'
import { textPress } from '@zelto/platform/textPress'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type ReactNode } from 'react'
import { Text, type TextStyle } from 'react-native'
import { useTheme } from '../../styled'
import { italic } from '../../text/textFamily'

interface MarkedProps {
  look: (theme: ThemeTokens) => TextStyle
  children?: ReactNode
}

/** A part of a text. Size and colour are those of the text around it. */
const Marked = ({ look, children }: MarkedProps) => <Text style={look(useTheme())}>{children}</Text>

const mark =
  (look: MarkedProps['look']) =>
  ({ children }: PortableTextMarkComponentProps) => <Marked look={look}>{children}</Marked>

const strong = (theme: ThemeTokens) => ({ fontWeight: theme.strongBaseFontWeight }) as TextStyle

const linkLook = (theme: ThemeTokens): TextStyle => ({
  ...strong(theme),
  color: theme.buttonSecondaryBackgroundColor,
  textDecorationLine: 'underline',
  textDecorationColor: theme.buttonSecondaryBackgroundColor,
})

/** Returns the component for links, which hands their addresses to the handler. */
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
    <Text {...textPress(() => onPress(url))} style={linkLook(theme)}>
      {children}
    </Text>
  )
}

/** Links open in the browser. */
export const marks: PortableTextReactComponents['marks'] = {
  strong: mark(strong),
  em: mark(italic),
  code: mark(() => ({ fontFamily: platformName === 'ios' ? 'Menlo' : 'monospace' })),
  underline: mark(() => ({ textDecorationLine: 'underline' })),
  'strike-through': mark(() => ({ textDecorationLine: 'line-through' })),
  link: linkMark(followLink),
}
