import { useTheme } from '@zelto/components/styled'
import { BodySmall, Heading2 } from '@zelto/components/text/textFamily'
import { type ComponentProps } from 'react'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({
  title: { lineHeight: 34, textAlign: 'center' },
  text: { textAlign: 'center' },
})

export const MeterTitle = ({ style, ...title }: ComponentProps<typeof Heading2>) => (
  // Limits how much the system's text size enlarges titles. Long words wouldn't fit into a line of a narrow phone otherwise.
  <Heading2 maxFontSizeMultiplier={1.4} {...title} style={[styles.title, style]} />
)

export const MeterText = ({ style, ...text }: ComponentProps<typeof BodySmall>) => {
  const { textColorSubtitle, meterTextLineHeight } = useTheme()
  return (
    <BodySmall
      {...text}
      style={[styles.text, { color: textColorSubtitle, lineHeight: meterTextLineHeight }, style]}
    />
  )
}
