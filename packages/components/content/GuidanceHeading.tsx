import { color } from '@zelto/tokens/color'
import { type ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { BodySpaced } from '../text/textFamily'

const styles = StyleSheet.create({
  heading: { fontSize: 20, lineHeight: 28, fontWeight: '700', color: color.calciumBlue900 },
})

/** The heading of steps or paragraphs that say what to do about a reading. */
export const GuidanceHeading = (props: ComponentProps<typeof BodySpaced>) => (
  <BodySpaced {...props} accessibilityRole="header" maxFontSizeMultiplier={1.5} style={styles.heading} />
)
