import { type QuestionnaireResponse, type ResponseItem } from '@zelto/components/questionnaire/fhir'
import { findResponse } from '@zelto/components/questionnaire/responses'
import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { noop } from '@zelto/utils/noop'
import { useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type ScreenerQuestionnaire } from './deserializeQuestionnaire'
import { Question } from './Question'
import {
  getFlattenedQuestionnaireItemLinkIds as getQuestionIds,
  getLinkIdsForAvailableQuestionItems as getVisibleQuestionIds,
  groupQuestionnaireItemsBySection,
} from './questionnaire'
import { SCREENER_ITEM_MAX_WIDTH } from './sizes'
import { Urgency } from './Urgency'

const PADDING = 10
/** What is below the last question, with the emergency number. */
const PADDING_BOTTOM = 72

const styles = StyleSheet.create({
  // `flexBasis` below is only an estimate of the free height: the list stretches or shrinks to what there is.
  list: { flexGrow: 1, flexShrink: 1, width: '90%' },
  // Fewer questions than fill the list stand at its bottom.
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    padding: PADDING,
  },
  footer: { minHeight: PADDING_BOTTOM - PADDING },
})

interface Props {
  questionnaire: ScreenerQuestionnaire
  response: QuestionnaireResponse
  /** The answer has the `linkId` of its question. The text is for analytics. */
  onAnswer: (questionText: string, answer: ResponseItem) => void
  /** The estimated height of the list. */
  height: number
  /** The width of the window. */
  width: number
}

/** The answered questions and the next one, by sections. Each new question scrolls into view. */
export const QuestionList = ({ questionnaire, response, onAnswer, height, width }: Props) => {
  const scrollView = useRef<ScrollView>(null)
  const listHeight = useRef(height)
  const content = useRef<View>(null)

  const visibleQuestionIds = getVisibleQuestionIds(getQuestionIds(questionnaire), response)
  const sections = groupQuestionnaireItemsBySection(questionnaire.item, visibleQuestionIds)
  const lastQuestion = sections.at(-1)?.data.at(-1)

  /**
   * Scrolls to the end of the list if the whole question is visible there. Otherwise it scrolls to the question's beginning.
   * The new question isn't always the last one: if its section has the same title as an earlier one, it appears up there.
   */
  const scrollTo = (question: View, isLast: boolean) =>
    question.measureLayout(
      content.current!,
      (_left, y, _width, questionHeight) => {
        const animated = shouldAnimate()
        if (isLast && questionHeight + PADDING_BOTTOM <= listHeight.current)
          scrollView.current?.scrollToEnd({ animated })
        else scrollView.current?.scrollTo({ y, animated })
      },
      // The question has gone meanwhile, so there is nothing to scroll to.
      noop,
    )
  return (
    <ScrollView
      ref={scrollView}
      onLayout={({ nativeEvent }) => {
        listHeight.current = nativeEvent.layout.height
      }}
      style={[styles.list, { flexBasis: height }]}
      contentContainerStyle={styles.content}
    >
      <View ref={content}>
        {sections.map(({ title, data }) =>
          data.map((question, index) => (
            <Question
              key={question.linkId}
              question={question}
              sectionTitle={index ? undefined : title}
              answer={findResponse(question.linkId, response.item)}
              onAnswer={answer => onAnswer(question.text ?? '', answer)}
              contained={questionnaire.contained}
              width={Math.min(0.8 * width, SCREENER_ITEM_MAX_WIDTH)}
              onOpened={view => scrollTo(view, question === lastQuestion)}
            />
          )),
        )}
      </View>
      <View style={styles.footer}>
        <Urgency />
      </View>
    </ScrollView>
  )
}
