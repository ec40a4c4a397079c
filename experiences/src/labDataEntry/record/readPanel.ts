import { textFromAnswer } from '@zelto/components/questionnaire/answers'
import { type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'
import { findResponse } from '@zelto/components/questionnaire/responses'
import { compact } from '@zelto/utils/collections'
import { type LabObservation } from '@zelto/wire/labResults'
import { questionsOf } from '../questionnaires/questionsOf'
import { byLinkId } from './byLinkId'
import { type EnteredPanel } from './LabDataEntryState'
import { readAnswer } from './readAnswer'

interface ReadPanel {
  /** The panel to store. Undefined if it has no values: such a panel isn't stored, or is removed from the stored report. */
  panel?: LabObservation
  unansweredQuestions: QuestionnaireItem[]
  invalidQuestions: QuestionnaireItem[]
}

/**
 * Reads the fields of a panel in the form. `storedPanel` is the panel as it was when staff opened the report. Its values for
 * which the form has no field stay unchanged.
 */
export const readPanel = (
  { questionnaire, response }: EnteredPanel,
  storedPanel: LabObservation | undefined,
): ReadPanel => {
  const questions = questionsOf(questionnaire)
  const storedValues = byLinkId(storedPanel?.related)
  const answers = questions.map(question => {
    const answer = findResponse(question.linkId, response.item?.[0]?.item)?.answer?.[0]
    const text = textFromAnswer(question, answer).trim()
    return { question, ...readAnswer(question, text, storedValues.get(question.linkId)) }
  })
  const questionsWith = (wanted: 'unanswered' | 'invalid') =>
    answers.filter(({ problem }) => problem === wanted).map(({ question }) => question)

  const enteredValues = compact(answers.map(({ value }) => value))
  const questionIds = new Set(questions.map(({ linkId }) => linkId))
  // If two stored values have the same code, the field shows the first one. `byLinkId` gives the second one a link id that no
  // question has, so it is among these.
  const valuesWithoutField = [...storedValues].flatMap(([linkId, value]) =>
    questionIds.has(linkId) ? [] : value,
  )
  const values = [...enteredValues, ...valuesWithoutField]

  // A panel that was stored without any values stays. Otherwise the report would count as changed as soon as it is opened.
  const isStoredWithoutValues = !!storedPanel && !storedValues.size
  const hasPanel = values.length > 0 || isStoredWithoutValues

  const [{ text, code: coding }] = questionnaire.item
  const newPanel = { code: { text, coding } }
  return {
    panel: hasPanel ? { ...(storedPanel ?? newPanel), related: values } : undefined,
    unansweredQuestions: questionsWith('unanswered'),
    invalidQuestions: questionsWith('invalid'),
  }
}
