import { type ReactNode, useLayoutEffect, useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { type Questionnaire, type QuestionnaireResponse } from './fhir'
import { FhirQuestionItem } from './FhirQuestionItem'
import { findResponse, setSubItemResponse } from './responses'

interface Props {
  questionnaire: Questionnaire
  /** The caller keeps it. */
  questionnaireResponse?: QuestionnaireResponse
  setQuestionnaireResponse: (response: QuestionnaireResponse) => void
  style?: StyleProp<ViewStyle>
  /** Shown for a questionnaire without items. */
  children?: ReactNode
}

/** The questions of a FHIR questionnaire. */
export const FhirQuestionnaire = ({
  questionnaire,
  questionnaireResponse = { status: 'in-progress', item: [] },
  setQuestionnaireResponse,
  style,
  children,
}: Props) => {
  // Several items may report before the caller renders again.
  const latest = useRef(questionnaireResponse)
  useLayoutEffect(() => {
    latest.current = questionnaireResponse
  })
  const { item: items, contained } = questionnaire
  return (
    <View style={style}>
      {items?.map(item => (
        <FhirQuestionItem
          key={item.linkId}
          questionItem={item}
          questionnaireResponseItem={findResponse(item.linkId, questionnaireResponse.item)}
          setQuestionnaireResponseItem={changed =>
            setSubItemResponse(changed, latest.current, response => {
              latest.current = response
              setQuestionnaireResponse(response)
            })
          }
          contained={contained}
        />
      )) ?? children}
    </View>
  )
}
