import { type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'
import { type PanelQuestionnaire } from './buildQuestionnaire'

/** Returns all questions of a panel in the order of the form, including those of its subgroups, but without the help texts. */
export const questionsOf = ({ item: [group] }: PanelQuestionnaire): QuestionnaireItem[] =>
  group.item
    .flatMap(item => (item.type === 'group' ? (item.item ?? []) : item))
    .filter(({ type }) => type !== 'display')
