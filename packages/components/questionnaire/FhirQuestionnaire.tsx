import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { type Questionnaire, type QuestionnaireResponse, type ResponseItem } from './fhir'
import { FhirQuestionItem } from './FhirQuestionItem'
import { findResponse, setSubItemResponse } from './responses'

interface Props {
  questionnaire: Questionnaire
  /** The answers so far, which the caller keeps. */
  questionnaireResponse?: QuestionnaireResponse
  setQuestionnaireResponse: (response: QuestionnaireResponse) => void
  style?: StyleProp<ViewStyle>
  /** Shown for a questionnaire without items. */
  children?: ReactNode
}

/** A form for a questionnaire in the format of FHIR, a standard for medical records. */
export const FhirQuestionnaire = ({
  questionnaire,
  questionnaireResponse = { status: 'in-progress', item: [] },
  setQuestionnaireResponse,
  style,
  children,
}: Props) => {
  // When the form opens, each group adds its item to the response, and all of them do so before the caller renders again. The
  // changes of the groups before are only here then, not in `questionnaireResponse`.
  const latestResponse = useRef(questionnaireResponse)
  useLayoutEffect(() => {
    latestResponse.current = questionnaireResponse
  })
  const setItem = (item: ResponseItem) =>
    setSubItemResponse(item, latestResponse.current, response => {
      latestResponse.current = response
      setQuestionnaireResponse(response)
    })

  const { item: items, contained } = questionnaire
  return (
    <View style={style}>
      {items?.map(item => (
        <FhirQuestionItem
          key={item.linkId}
          questionItem={item}
          questionnaireResponseItem={findResponse(item.linkId, questionnaireResponse.item)}
          setQuestionnaireResponseItem={setItem}
          contained={contained}
        />
      )) ?? children}
    </View>
  )
}
