import { useTheme } from '@zelto/components/styled'
import { BodySmall, Heading2 } from '@zelto/components/text/textFamily'
import { type ComponentProps } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { ZMCircle, type ZMCircleProps } from './ZMCircle'

const LEAST_OFFSET = 44

const styles = StyleSheet.create({
  title: { lineHeight: 34, textAlign: 'center' },
  text: { textAlign: 'center' },
})

interface RingProps extends Omit<ZMCircleProps, 'circleWidth'> {
  /** Without the space above it. */
  isCentred?: boolean
}

/** The meter in its ring, as large as the window allows. */
export const MeterRing = ({ isCentred = false, ...circle }: RingProps) => {
  const circleWidth = (useWindowDimensions().height - 50) / 4
  return (
    <View style={!isCentred && { marginTop: Math.max(circleWidth - 85, LEAST_OFFSET) }}>
      <ZMCircle {...circle} circleWidth={circleWidth} />
    </View>
  )
}

export const MeterTitle = ({ style, ...title }: ComponentProps<typeof Heading2>) => (
  // Larger, long words wouldn't fit into a line of a narrow phone.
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
