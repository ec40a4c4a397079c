/*
 * Shows a heading and under it one row for each tip, with a bullet beside its text.
 */
import { Heading4 } from '@zelto/components/text/textFamily'
import { RectangleBulletIcon } from '@zelto/icons/handDrawn/marks'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet, View } from 'react-native'
import { Paragraph } from './Paragraph'

/**
 * React Native doesn't shrink the items of a row by itself. Without `flexShrink`, a long tip would
 * run past the edge instead of wrapping.
 */
const styles = StyleSheet.create({
  tips: { gap: 12 },
  tip: { flexDirection: 'row', gap: 12 },
  bullet: { paddingTop: 6 },
  text: { flexShrink: 1 },
})

const TIPS = [messages.helpScreenTip1, messages.helpScreenTip2, messages.helpScreenTip3]

/** Tips for photos that the scanner can read. */
export const Tips = () => (
  <View style={styles.tips}>
    <Heading4 message={messages.helpScreenTipHeader} />
    {TIPS.map(tip => (
      <View key={tip.id} style={styles.tip}>
        <View style={styles.bullet}>
          <RectangleBulletIcon />
        </View>
        <Paragraph message={tip} style={styles.text} />
      </View>
    ))}
  </View>
)
