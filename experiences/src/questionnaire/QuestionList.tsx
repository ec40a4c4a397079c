import { type QuestionnaireResponse, type ResponseItem } from '@zelto/components/questionnaire/fhir'
import { findResponse } from '@zelto/components/questionnaire/responses'
import { hasMotion } from '@zelto/platform/animationDuration/hasMotion'
import { noop } from '@zelto/utils/noop'
import { useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Question } from './Question'
import {
  getFlattenedQuestionnaireItemLinkIds,
  getLinkIdsForAvailableQuestionItems,
  groupQuestionnaireItemsBySection,
  type ScreenerQuestionnaire,
} from './questionnaire'
import { SCREENER_ITEM_MAX_WIDTH } from './sizes'

const PADDING_BOTTOM = 72

const styles = StyleSheet.create({
  // Its height is that of the window without the bars: more where there are no bars, less below a high header.
  list: { flexGrow: 1, flexShrink: 1, width: '90%' },
  // The questions stand at the bottom.
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    padding: 10,
    paddingBottom: PADDING_BOTTOM,
  },
})

interface Props {
  questionnaire: ScreenerQuestionnaire
  response: QuestionnaireResponse
  onAnswer: (question: string, answer: ResponseItem) => void
  height: number
  /** That of the window. */
  width: number
}

/** The questions so far, by sections. */
export const QuestionList = ({ questionnaire, response, onAnswer, height, width }: Props) => {
  const list = useRef<ScrollView>(null)
  const listHeight = useRef(height)
  const questions = useRef<View>(null)
  const linkIds = getFlattenedQuestionnaireItemLinkIds(questionnaire)
  const shownLinkIds = getLinkIdsForAvailableQuestionItems(linkIds, response)

  const sections = groupQuestionnaireItemsBySection(questionnaire.item, shownLinkIds)
  const lastQuestion = sections.at(-1)?.data.at(-1)

  /** Shows the end of the list. A question that is too long for that, or stands further up, is shown from its beginning. */
  const scrollTo = (question: View, isLast: boolean) =>
    question.measureLayout(
      questions.current!,
      (_left, y, _width, questionHeight) => {
        const animated = hasMotion()
        if (isLast && questionHeight + PADDING_BOTTOM <= listHeight.current)
          list.current?.scrollToEnd({ animated })
        else list.current?.scrollTo({ y, animated })
      },
      noop,
    )
  return (
    <ScrollView
      ref={list}
      onLayout={({ nativeEvent }) => {
        listHeight.current = nativeEvent.layout.height
      }}
      style={[styles.list, { flexBasis: height }]}
      contentContainerStyle={styles.content}
    >
      <View ref={questions}>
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
              onShown={view => scrollTo(view, question === lastQuestion)}
            />
          )),
        )}
      </View>
    </ScrollView>
  )
}
