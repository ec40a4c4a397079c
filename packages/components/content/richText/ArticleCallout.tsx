import { PortableText, type PortableTextReactComponents } from '@portabletext/react'
import { type ContentBlock } from '@zelto/wire/content'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../../styled'
import { Heading4 } from '../../text/textFamily'
import { calloutColor, textColors } from './richTextStyles'

const styles = StyleSheet.create({
  box: { padding: 20, paddingBottom: 12, borderRadius: 10, marginBottom: 8 },
  title: { fontSize: 14, fontWeight: '600', lineHeight: 18, textTransform: 'uppercase', marginBottom: 8 },
})

interface Props {
  /** "blue", "purple" or "green". Other names count as blue. */
  color?: string
  title?: string
  blocks: ContentBlock[]
  /** The components for the blocks, normally `calloutSerializers`. */
  serializers: Partial<PortableTextReactComponents>
}

/** A coloured box in an article, with a title and any blocks but videos. */
export const ArticleCallout = ({ color = 'blue', title, blocks, serializers }: Props) => {
  const theme = useTheme()
  const titleStyle = { color: textColors(theme, color), letterSpacing: theme.calloutHeadingLetterSpacing }
  return (
    <View style={[styles.box, { backgroundColor: theme[`callout${calloutColor(color)}BackgroundColor`] }]}>
      {!!title && <Heading4 style={[styles.title, titleStyle]}>{title}</Heading4>}
      <PortableText value={blocks} components={serializers} />
    </View>
  )
}
