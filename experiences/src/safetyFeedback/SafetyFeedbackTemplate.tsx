import { Button } from '@zelto/components/buttons/Button'
import { RadioInputList } from '@zelto/components/choices/RadioInputList'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { GuidanceElement, QUESTION, type SafetyFeedbackElement } from './GuidanceElement'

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
          <GuidanceElement key={index} element={element} />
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
})
