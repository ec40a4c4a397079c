import { NumberedList } from '@zelto/components/content/NumberedList'
import { boldText } from '@zelto/components/text/boldText'
import { BodySpaced } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'
import { BiomarkerHeader, type BiomarkerReading } from '../biomarkers/BiomarkerHeader'

/** The element that asks the patient for a yes or a no. */
export const QUESTION = 'BooleanQuestion'

interface Paragraph {
  message: MessageDescriptor
  /** Makes the paragraph the heading of what follows. */
  bold: boolean
}

/** An element of a page: a list of readings, a numbered list of suggestions, a paragraph, or the question. */
export type SafetyFeedbackElement = BiomarkerReading[] | MessageDescriptor[] | Paragraph | typeof QUESTION

/** Readings have a `type`. Messages never do: `MessageDescriptor` has no such field. */
const areReadings = (list: BiomarkerReading[] | MessageDescriptor[]): list is BiomarkerReading[] =>
  list.some(item => 'type' in item)

const Readings = ({ readings }: { readings: BiomarkerReading[] }) => (
  <View style={styles.readings}>
    {readings.map((reading, index) => (
      // All readings of a page are of the same biomarker, so only the first one needs its name.
      <BiomarkerHeader key={index} {...reading} omitTitle={index > 0} />
    ))}
  </View>
)

const Suggestions = ({ suggestions }: { suggestions: MessageDescriptor[] }) => {
  const rows = suggestions.map((message, index) => ({
    number: index + 1,
    content: <BodySpaced message={{ ...message, values: boldText }} />,
  }))
  return <NumberedList rows={rows} />
}

/** Shows an element of a page with guidance, except for the question. An empty list shows nothing. */
export const GuidanceElement = ({
  element,
}: {
  element: Exclude<SafetyFeedbackElement, typeof QUESTION>
}) => {
  if (Array.isArray(element)) {
    if (!element.length) return null
    return areReadings(element) ? <Readings readings={element} /> : <Suggestions suggestions={element} />
  }
  const { message, bold } = element
  return bold ? (
    <BodySpaced accessibilityRole="header" message={message} style={styles.bold} />
  ) : (
    <BodySpaced message={message} />
  )
}

const styles = StyleSheet.create({ readings: { gap: 12 }, bold: { fontWeight: '700' } })
