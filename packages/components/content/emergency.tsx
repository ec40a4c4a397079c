import { color } from '@zelto/tokens/color'
import { StyleSheet, Text } from 'react-native'

const styles = StyleSheet.create({
  sentence: { fontWeight: '700', color: color.ironRed900 },
  larger: { fontSize: 18 },
})

/** Whether a text of the programme, in any language, tells the patient to call 911. */
export const namesEmergencyNumber = (text: string) => /\b911\b/.test(text)

/** A sentence ends at a mark with a space behind it, so the point of "5.0" doesn't end one, or with its line. */
const SENTENCES = /[^]+?(?:[.!?]\s+|\n+|$)/g

/**
 * Makes the sentence of a text that names 911 bold and red. It is also larger than the rest, unless that `isLarge` already: more than 18
 * points.
 */
export const stressEmergency = (text: string, { isLarge = false } = {}) =>
  text.match(SENTENCES)?.map((sentence, index) =>
    namesEmergencyNumber(sentence) ? (
      <Text key={index} style={[styles.sentence, !isLarge && styles.larger]}>
        {sentence}
      </Text>
    ) : (
      sentence
    ),
  )
