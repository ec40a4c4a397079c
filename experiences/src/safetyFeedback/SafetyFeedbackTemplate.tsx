import { Button } from '@zelto/components/buttons/Button'
import { RadioInputList } from '@zelto/components/choices/RadioInputList'
import { NumberedList } from '@zelto/components/content/NumberedList'
import { boldText } from '@zelto/components/text/boldText'
import { BodySpaced } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { BiomarkerHeader, type BiomarkerReading } from '../biomarkers/BiomarkerHeader'

/** The element that asks the patient for a yes or a no. */
const QUESTION = 'BooleanQuestion'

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

const Content = ({ element }: { element: Exclude<SafetyFeedbackElement, typeof QUESTION> }) => {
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

const ANSWERS = [
  { value: 'true', label: messages.yes },
  { value: 'false', label: messages.no },
]

interface Props {
  /** The elements of the page, from top to bottom. */
  elements: SafetyFeedbackElement[]
  /** Opens the next page. `answer` is true for yes, and undefined if the page has no question. */
  nextScreen: (answer?: boolean) => void
}

/**
 * A page with guidance for a patient whose readings are too low or too high. A question has to be answered before "Next".
 *
 * Wrap each page in a component of its own, as `pages.tsx` does. React then mounts the next page anew, without the answer to
 * the question before.
 */
export const SafetyFeedbackTemplate = ({ elements, nextScreen }: Props) => {
  const [answer, setAnswer] = useState<boolean>()
  const isAnswerMissing = elements.includes(QUESTION) && answer === undefined
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {elements.map((element, index) =>
        element === QUESTION ? (
          <RadioInputList
            key={index}
            isButton
            options={ANSWERS}
            value={answer?.toString()}
            onChange={value => setAnswer(value === 'true')}
          />
        ) : (
          <Content key={index} element={element} />
        ),
      )}
      <Button
        intent="secondary"
        labelMessage={messages.next}
        disabled={isAnswerMissing}
        onPress={() => nextScreen(answer)}
      />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20, gap: 24 },
  readings: { gap: 12 },
  bold: { fontWeight: '700' },
})
