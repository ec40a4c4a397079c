import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import { type QuestionnaireItem, type ResponseItem, type ValueSet } from './fhir'
import { FhirQuestionItemInput } from './FhirQuestionItemInput'
import { NestedQuestions } from './NestedQuestions'
import { QuestionGroup } from './QuestionGroup'

export interface FhirQuestionItemProps {
  questionItem: QuestionnaireItem
  /** The answer so far, which the caller keeps. */
  questionnaireResponseItem?: ResponseItem
  /**
   * Called with each changed answer, and with an empty one when a group appears that has none. Several groups that appear together
   * call it before the caller renders again. So add the item to the latest response, not to the one of the last render.
   */
  setQuestionnaireResponseItem: (item: ResponseItem) => void
  /** The value sets of the questionnaire, which have the options of its choices. */
  contained?: ValueSet[]
  onLayout?: (event: LayoutChangeEvent) => void
  /** Only for a group: the `flexDirection`, `alignItems` and `justifyContent` of its questions. Other styles are ignored. */
  style?: StyleProp<ViewStyle>
}

/** One item of a questionnaire: a group of questions, or a question followed by those nested in it. */
export const FhirQuestionItem = (props: FhirQuestionItemProps) => {
  const { questionItem, questionnaireResponseItem, setQuestionnaireResponseItem, contained, onLayout } = props
  if (questionItem.type === 'group') return <QuestionGroup {...props} />
  return (
    <View onLayout={onLayout} style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }}>
      <FhirQuestionItemInput
        itemData={questionItem}
        questionnaireResponseItem={questionnaireResponseItem}
        setQuestionnaireResponseItem={setQuestionnaireResponseItem}
        contained={contained}
      />
      <NestedQuestions
        questions={questionItem.item}
        parentResponse={questionnaireResponseItem ?? { linkId: questionItem.linkId }}
        setParentResponse={setQuestionnaireResponseItem}
        contained={contained}
      />
    </View>
  )
}
