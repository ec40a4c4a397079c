import { type LabObservation } from '@zelto/wire/labResults'
import {
  antiGadQuestionnaire,
  hbA1cQuestionnaire,
  hsCrpQuestionnaire,
} from '../questionnaires/panelQuestionnaires'
import { QUESTIONNAIRES } from '../questionnaires/QUESTIONNAIRES'

/** Panels by the slash and the code in their records, or by their names where the records have no code. */
const LOOKUP = new Map([
  ...Object.values(QUESTIONNAIRES).flatMap(({ linkId, questionnaire }) =>
    [linkId, questionnaire.item[0].text].map(key => [key, questionnaire] as const),
  ),
  ['HbA1c', hbA1cQuestionnaire],
  ['GAD65 Ab Ser', antiGadQuestionnaire],
  ['hsCRP', hsCrpQuestionnaire],
])

/** The questionnaire for a stored panel, if the form has one. */
export const findQuestionnaire = ({ code }: LabObservation) => {
  const [first] = code?.coding ?? []
  return LOOKUP.get((first ? `/${first.code}` : code?.text) ?? '')
}
