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
  /** The panel as it is to be stored. Missing if nothing was entered. */
  panel?: LabObservation
  unansweredQuestions: QuestionnaireItem[]
  invalidQuestions: QuestionnaireItem[]
}

/**
 * Reads what stands in the fields of a panel. `stored` is the panel as it was when the report was opened: its values for
 * which the form has no fields stay.
 */
export const readPanel = (
  { questionnaire, response }: EnteredPanel,
  stored: LabObservation | undefined,
): ReadPanel => {
  const questions = questionsOf(questionnaire)
  const storedValues = byLinkId(stored?.related)
  const answers = questions.map(question => {
    const answer = findResponse(question.linkId, response.item?.[0]?.item)?.answer?.[0]
    const text = textFromAnswer(question, answer).trim()
    return { question, ...readAnswer(question, text, storedValues.get(question.linkId)) }
  })
  const questionsWith = (wanted: 'unanswered' | 'invalid') =>
    answers.filter(({ problem }) => problem === wanted).map(({ question }) => question)

  const entered = compact(answers.map(({ value }) => value))
  const hasField = (valueLinkId: string) => questions.some(({ linkId }) => linkId === valueLinkId)
  const withoutField = [...storedValues].flatMap(([linkId, value]) => (hasField(linkId) ? [] : value))
  const related = [...entered, ...withoutField]

  const [{ text, code: coding }] = questionnaire.item
  // A panel without values isn't stored. If it already is, it stays, or the report would count as changed once it is opened.
  const isStoredEmpty = stored && !storedValues.size
  return {
    panel: related.length || isStoredEmpty ? { code: { text, coding }, ...stored, related } : undefined,
    unansweredQuestions: questionsWith('unanswered'),
    invalidQuestions: questionsWith('invalid'),
  }
}
