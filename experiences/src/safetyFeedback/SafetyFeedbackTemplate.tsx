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

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20, gap: 24 },
  readings: { gap: 12 },
  bold: { fontWeight: '700' },
})

const QUESTION = 'BooleanQuestion'

/** Readings, numbered suggestions, a paragraph, or the choice between yes and no. */
export type SafetyFeedbackElement =
  | BiomarkerReading[]
  | MessageDescriptor[]
  | { message: MessageDescriptor; bold: boolean }
  | typeof QUESTION

const isReadings = (list: BiomarkerReading[] | MessageDescriptor[]): list is BiomarkerReading[] =>
  'type' in list[0]!

const Content = ({ element }: { element: Exclude<SafetyFeedbackElement, typeof QUESTION> }) => {
  if (!Array.isArray(element))
    return element.bold ? (
      // It says what the suggestions below are for.
      <BodySpaced accessibilityRole="header" message={element.message} style={styles.bold} />
    ) : (
      <BodySpaced message={element.message} />
    )
  if (!element.length) return null
  if (!isReadings(element)) {
    const rows = element.map((message, index) => ({
      number: index + 1,
      content: <BodySpaced message={{ ...message, values: boldText }} />,
    }))
    return <NumberedList rows={rows} />
  }
  return (
    <View style={styles.readings}>
      {element.map((reading, index) => (
        <BiomarkerHeader key={index} {...reading} omitTitle={index > 0} />
      ))}
    </View>
  )
}

const ANSWERS = [
  { value: 'true', label: messages.yes },
  { value: 'false', label: messages.no },
]

interface Props {
  /** From top to bottom. */
  elements: SafetyFeedbackElement[]
  /** The answer is that to the page's question, if it has one: true for yes. */
  nextScreen: (answer?: boolean) => void
}

/** A page of guidance about readings that are too low or too high. */
export const SafetyFeedbackTemplate = ({ elements, nextScreen }: Props) => {
  const [answer, setAnswer] = useState<boolean>()
  const isAnswered = answer !== undefined || !elements.includes(QUESTION)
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
        disabled={!isAnswered}
        onPress={() => nextScreen(answer)}
      />
    </ScrollView>
  )
}
