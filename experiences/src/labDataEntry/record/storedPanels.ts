import { type QuestionnaireItem } from '@zelto/components/questionnaire/fhir'
import { isEmpty } from '@zelto/utils/values'
import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import { findQuestionnaire } from './panelLookup'

/** The questions of a panel, with those of its subgroups. */
export const questionsOf = ({ item: [group] }: PanelQuestionnaire): QuestionnaireItem[] =>
  group.item
    .flatMap(item => (item.type === 'group' ? (item.item ?? []) : item))
    .filter(({ type }) => type !== 'display')

export const linkIdOf = ({ code }: LabObservation) => code?.coding?.[0]?.code && `/${code.coding[0].code}`

/** A quantity may also come without its number. */
export const hasNumber = ({ valueQuantity }: LabObservation) => !isEmpty(valueQuantity?.value)

export interface StoredPanel {
  panel: LabObservation
  /** Missing if the form has no place for the panel. */
  questionnaire?: PanelQuestionnaire
  /** What stands in the fields of the form. */
  shown: LabObservation[]
  /** What the form can't show, such as ranges. */
  hidden: LabObservation[]
}

/** Tells what the form can show of a stored set. Of two panels, or two values, for the same place it shows the first. */
export const readStoredPanels = ({ result }: DiagnosticReport): StoredPanel[] => {
  const taken = new Set<PanelQuestionnaire>()
  return (result ?? []).map(panel => {
    const questionnaire = findQuestionnaire(panel)
    const related = panel.related ?? []
    if (!questionnaire || taken.has(questionnaire)) return { panel, shown: [], hidden: related }
    taken.add(questionnaire)
    const free = new Set(questionsOf(questionnaire).map(({ linkId }) => linkId))
    const shown = related.filter(
      member => (hasNumber(member) || member.valueString) && free.delete(linkIdOf(member) ?? ''),
    )
    return { panel, questionnaire, shown, hidden: related.filter(member => !shown.includes(member)) }
  })
}
