import { type TextBlock as Block } from '@zelto/wire/content'
import { type ComponentType, type ReactNode } from 'react'
import { StyleSheet, type TextProps, View } from 'react-native'
import { useTheme } from '../../styled'
import { Heading1, Heading2, Heading3, Heading4 } from '../../text/textFamily'
import { CalloutStyledBody, StandardBody } from './richTextStyles'

const styles = StyleSheet.create({
  heading: { marginVertical: 16 },
  quote: { flexDirection: 'row', marginVertical: 16, paddingLeft: 20, borderLeftWidth: 4 },
  quoted: { flex: 1, minWidth: 0 },
  paragraph: { marginBottom: 16 },
  calloutParagraph: { marginBottom: 8 },
})

const HEADINGS: Record<string, ComponentType<TextProps>> = {
  h1: Heading1,
  h2: Heading2,
  h3: Heading3,
  h4: Heading4,
}

interface Props {
  value: Pick<Block, 'style'>
  /** The text, in which links and the like are elements. */
  children?: ReactNode
  isInCalloutBlock?: boolean
}

/** A heading, a quote or a paragraph, by the `style` that the editors have chosen. */
export const TextBlock = ({ value: { style = 'normal' }, children, isInCalloutBlock = false }: Props) => {
  const theme = useTheme()
  // "h5" and "h6" are shown as paragraphs.
  const Heading = HEADINGS[style.slice(0, 2)]
  if (Heading) return <Heading style={styles.heading}>{children}</Heading>
  if (style === 'blockquote')
    return (
      <View style={[styles.quote, { borderLeftColor: theme.quoteBorderColor }]}>
        <StandardBody style={styles.quoted}>{children}</StandardBody>
      </View>
    )
  return isInCalloutBlock ? (
    // In a callout, the style of a paragraph may be the name of its colour.
    <CalloutStyledBody color={style} style={styles.calloutParagraph}>
      {children}
    </CalloutStyledBody>
  ) : (
    <StandardBody style={styles.paragraph}>{children}</StandardBody>
  )
}
