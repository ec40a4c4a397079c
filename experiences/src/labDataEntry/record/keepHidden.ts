import { type DiagnosticReport, type LabObservation } from '@zelto/wire/labResults'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'
import { findQuestionnaire } from './panelLookup'
import { linkIdOf, readStoredPanels } from './storedPanels'

/** A stored record as it is sent. The day of the set may have been corrected. */
const sendBack = ({ related, ...observation }: LabObservation, issued?: string): LabObservation => ({
  ...observation,
  ...(observation.issued && { issued }),
  ...(observation.effectiveDateTime && { effectiveDateTime: issued }),
  ...(related && { hasMember: related.map(member => sendBack(member, issued)) }),
})

const isAmong = (members: LabObservation[], member: LabObservation) =>
  members.some(each => linkIdOf(each) === linkIdOf(member))

/**
 * Adds what the form can't show of a stored set to the panels that are to replace it. Staff take it off together with its
 * panel, or by a value in its place.
 */
export const keepHidden = (
  written: LabObservation[],
  stored: DiagnosticReport,
  chosen: PanelQuestionnaire[],
  issued: string | undefined,
): LabObservation[] => {
  const result = [...written]
  for (const { panel, questionnaire, shown, hidden } of readStoredPanels(stored)) {
    const known = findQuestionnaire(panel)
    if (known && !chosen.includes(known)) continue
    if (!questionnaire) {
      result.push(sendBack(panel, issued))
      continue
    }
    const index = result.findIndex(each => findQuestionnaire(each) === questionnaire)
    const members = result[index]?.hasMember ?? []
    const kept = hidden
      .filter(member => isAmong(shown, member) || !isAmong(members, member))
      .map(member => sendBack(member, issued))
    if (!kept.length) continue
    if (index < 0) result.push({ ...sendBack(panel, issued), hasMember: kept })
    else result[index] = { ...result[index], hasMember: [...members, ...kept] }
  }
  return result
}
