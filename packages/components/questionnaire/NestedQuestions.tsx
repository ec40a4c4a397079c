import { type QuestionnaireItem, type ResponseItem, type ValueSet } from './fhir'
import { FhirQuestionItemInput } from './FhirQuestionItemInput'
import { findResponse, setSubItemResponse } from './responses'

interface Props {
  questions?: QuestionnaireItem[]
  /** The response item of the group or question around them. Their answers are stored in it. */
  parentResponse: ResponseItem
  setParentResponse: (item: ResponseItem) => void
  contained?: ValueSet[]
}

/** The inputs for the questions of a group, or for those nested in a question. */
export const NestedQuestions = ({ questions = [], parentResponse, setParentResponse, contained }: Props) =>
  questions.map(question => (
    <FhirQuestionItemInput
      key={question.linkId}
      itemData={question}
      questionnaireResponseItem={findResponse(question.linkId, parentResponse.item)}
      setQuestionnaireResponseItem={item => setSubItemResponse(item, parentResponse, setParentResponse)}
      contained={contained}
    />
  ))
