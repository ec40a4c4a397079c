import { ChoiceQuestion } from './ChoiceQuestion'
import { type FhirValue, type QuestionnaireItem, type ResponseItem, type ValueSet } from './fhir'
import { TextQuestion } from './TextQuestion'

interface Props {
  itemData: QuestionnaireItem
  questionnaireResponseItem?: ResponseItem
  setQuestionnaireResponseItem: (item: ResponseItem) => void
  /** The value sets of the questionnaire, which have the options of its choices. */
  contained?: ValueSet[]
}

/** The input for a single question, without those nested in it. Items that only inform have none. */
export const FhirQuestionItemInput = ({
  itemData: item,
  questionnaireResponseItem,
  setQuestionnaireResponseItem,
  contained,
}: Props) => {
  const question = {
    item,
    answer: questionnaireResponseItem?.answer?.[0],
    setAnswer: (answer: FhirValue) =>
      setQuestionnaireResponseItem({
        // Keeps the answers to nested questions.
        ...questionnaireResponseItem,
        linkId: item.linkId,
        answer: [answer],
      }),
  }
  if (item.type === 'display' || !item.code) return null
  if (item.type === 'choice') return <ChoiceQuestion {...question} contained={contained} />
  // A text field needs a code, which says what the typed value measures.
  return item.code[0]?.code ? <TextQuestion {...question} /> : null
}
