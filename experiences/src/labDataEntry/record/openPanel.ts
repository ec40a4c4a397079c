import { answerFromText } from '@zelto/components/questionnaire/answers'
import { type LabObservation } from '@zelto/wire/labResults'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import { questionsOf } from '../questionnaires/questionsOf'
import { byLinkId } from './byLinkId'
import { type EnteredPanel } from './LabDataEntryState'
import { fieldText } from './readAnswer'

/** Returns a panel for the form. Its fields contain the values of the stored panel, or are empty if there is none. */
export const openPanel = (questionnaire: PanelQuestionnaire, storedPanel?: LabObservation): EnteredPanel => {
  const storedValues = byLinkId(storedPanel?.related)
  const answers = questionsOf(questionnaire).flatMap(question => {
    const { linkId } = question
    const text = fieldText(storedValues.get(linkId))
    return text ? { linkId, answer: [answerFromText(question, text)] } : []
  })
  const { linkId } = questionnaire.item[0]
  return { questionnaire, response: { status: 'in-progress', item: [{ linkId, item: answers }] } }
}
