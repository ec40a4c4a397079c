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

const LEAST_HEIGHT = 275
/** Until it is measured. */
const USUAL_HEIGHT = 330

const styles = StyleSheet.create({ section: { marginTop: 20 }, question: { marginVertical: 20 } })

interface Props {
  question: QuestionnaireItem
  /** Stands above the first question of a section. */
  sectionTitle?: string
  answer?: ResponseItem
  onAnswer: (answer: ResponseItem) => void
  contained: ValueSet[]
  width: number
  /** Called once there is room for the whole question. */
  onShown: (question: View) => void
}

/** A question that moves in when it is its turn. */
export const Question = ({ question, sectionTitle, answer, onAnswer, contained, width, onShown }: Props) => {
  const view = useRef<View>(null)
  const [height, setHeight] = useState(0)
  return (
    <View ref={view} {...useAnnounced(question.text)} style={{ width }}>
      {sectionTitle !== undefined && <BodySmall style={styles.section}>{sectionTitle}</BodySmall>}
      <View style={styles.question}>
        <AnimatedHeight
          minHeight={LEAST_HEIGHT}
          maxHeight={height || USUAL_HEIGHT}
          completionCallback={() => view.current && onShown(view.current)}
        >
          <View>
            <FhirQuestionItem
              questionItem={question}
              questionnaireResponseItem={answer}
              setQuestionnaireResponseItem={onAnswer}
              contained={contained}
              onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            />
            {/* It comes where the one before was answered. */}
            <LatePressShield />
          </View>
        </AnimatedHeight>
      </View>
    </View>
  )
}
