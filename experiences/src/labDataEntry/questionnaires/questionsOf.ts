import { type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'
import { type PanelQuestionnaire } from './buildQuestionnaire'

/** The questions of a panel, with those of its subgroups, in the order of the form. */
export const questionsOf = ({ item: [group] }: PanelQuestionnaire): QuestionnaireItem[] =>
  group.item
    .flatMap(item => (item.type === 'group' ? (item.item ?? []) : item))
    .filter(({ type }) => type !== 'display')
