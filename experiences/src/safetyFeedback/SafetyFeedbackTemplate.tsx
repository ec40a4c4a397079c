import { Button } from '@zelto/components/buttons/Button'
import { RadioInputList } from '@zelto/components/choices/RadioInputList'
import { namesEmergencyNumber } from '@zelto/components/content/emergency'
import { useIsUsable } from '@zelto/platform/navigation'
import { LatePressShield } from '@zelto/platform/navigation/LatePressShield'
import { useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ReadingsPage } from '../biomarkers/ReadingsPage'
import { areReadings, GuidanceElement, QUESTION, type SafetyFeedbackElement } from './GuidanceElement'

const ANSWERS = [
  { value: 'true', label: messages.yes },
  { value: 'false', label: messages.no },
]

/** Whether a list of suggestions or a paragraph tells the patient to call 911. */
const isEmergency = (element: SafetyFeedbackElement) => {
  if (element === QUESTION || areReadings(element)) return false
  const messages = Array.isArray(element) ? element : [element.message]
  return messages.some(({ defaultMessage }) => namesEmergencyNumber(defaultMessage))
}

interface Props {
  /** The elements of the page, from top to bottom. Readings always stand at the top. */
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
    <ReadingsPage readings={elements.filter(areReadings).flat()} isEmergency={elements.some(isEmergency)}>
      <View style={[styles.column, useIsLowWindow() && styles.lowColumn]}>
        {elements.map((element, index) => {
          if (element === QUESTION)
            return (
              <RadioInputList
                key={index}
                isButton
                options={ANSWERS}
                value={answer?.toString()}
                onChange={value => setAnswer(value === 'true')}
              />
            )
          return !areReadings(element) && <GuidanceElement key={index} element={element} />
        })}
        <Button
          intent="secondary"
          labelMessage={messages.next}
          disabled={isAnswerMissing}
          onPress={() => nextScreen(answer)}
          style={styles.next}
        />
        {/* A late press on what was there before must not answer the question or skip the page. Lies in what scrolls, or nobody could. */}
        {useIsUsable() && <LatePressShield staysWhilePressed />}
      </View>
    </ReadingsPage>
  )
}

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    gap: 24,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingTop: 24,
    paddingBottom: 20,
  },
  lowColumn: { gap: 8, paddingTop: 8, paddingBottom: 8 },
  // At the page's end, also if the guidance is short.
  next: { marginTop: 'auto' },
})
