import { AnimatedHeight } from '@zelto/components/progress/AnimatedHeight'
import {
  type QuestionnaireItem,
  type ResponseItem,
  type ValueSet,
} from '@zelto/components/questionnaire/fhir'
import { FhirQuestionItem } from '@zelto/components/questionnaire/FhirQuestionItem'
import { BodySmall } from '@zelto/components/text/textFamily'
import { useAnnounced } from '@zelto/platform/announcements'
import { LatePressShield } from '@zelto/platform/navigation/LatePressShield'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

const MIN_HEIGHT = 275
/** The height that the question animates to as long as its own isn't measured. */
const ESTIMATED_HEIGHT = 330

const styles = StyleSheet.create({ section: { marginTop: 20 }, question: { marginVertical: 20 } })

interface Props {
  question: QuestionnaireItem
  /** The title above the question, for the first one of a section. */
  sectionTitle?: string
  answer?: ResponseItem
  onAnswer: (answer: ResponseItem) => void
  /** The choices of all questions of the questionnaire. */
  contained: ValueSet[]
  width: number
  /** Called only once, with the question's view, when it has finished its opening animation. */
  onOpened: (question: View) => void
}

/** A question with its choices. It opens with an animation, and a screen reader says it. */
export const Question = ({ question, sectionTitle, answer, onAnswer, contained, width, onOpened }: Props) => {
  const view = useRef<View>(null)
  const [measuredHeight, setMeasuredHeight] = useState(0)
  return (
    <View ref={view} {...useAnnounced(question.text)} style={{ width }}>
      {sectionTitle !== undefined && <BodySmall style={styles.section}>{sectionTitle}</BodySmall>}
      <View style={styles.question}>
        <AnimatedHeight
          minHeight={MIN_HEIGHT}
          maxHeight={measuredHeight || ESTIMATED_HEIGHT}
          completionCallback={() => view.current && onOpened(view.current)}
        >
          <View>
            <FhirQuestionItem
              questionItem={question}
              questionnaireResponseItem={answer}
              setQuestionnaireResponseItem={onAnswer}
              contained={contained}
              onLayout={({ nativeEvent }) => setMeasuredHeight(nativeEvent.layout.height)}
            />
            {/* A new question appears where the previous one was answered, so a slow second press would answer it. The shield
                ignores presses during the first second. */}
            <LatePressShield />
          </View>
        </AnimatedHeight>
      </View>
    </View>
  )
}
