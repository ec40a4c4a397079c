import { answerFromText } from '@zelto/components/questionnaire/answers'
import { type LabObservation } from '@zelto/wire/labResults'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import { questionsOf } from '../questionnaires/questionsOf'
import { byLinkId } from './byLinkId'
import { type EnteredPanel } from './LabDataEntryState'
import { fieldText } from './readAnswer'

/** A panel of the form. Its fields hold the values of the stored one, or are empty. */
export const openPanel = (questionnaire: PanelQuestionnaire, stored?: LabObservation): EnteredPanel => {
  const values = byLinkId(stored?.related)
  const answers = questionsOf(questionnaire).flatMap(question => {
    const { linkId } = question
    const text = fieldText(values.get(linkId))
    return text ? { linkId, answer: [answerFromText(question, text)] } : []
  })
  const { linkId } = questionnaire.item[0]
  return { questionnaire, response: { status: 'in-progress', item: [{ linkId, item: answers }] } }
}
