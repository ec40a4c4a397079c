import { type DiagnosticReport } from '@zelto/wire/labResults'
import { collectionDateOf, parseTranscribedDay } from '../../labResults/model/collectionDay'
import { findQuestionnaire } from '../questionnaires/QUESTIONNAIRES'
import { byLinkId } from './byLinkId'
import { laboratoryIdOf, physicianIdOf } from './contentOf'
import { type LabDataEntryState } from './LabDataEntryState'
import { openPanel } from './openPanel'

/** What the form holds for a stored report. Panels that staff can't fill in have no place there. */
export const mapDiagnosticReportToForm = (report: DiagnosticReport): LabDataEntryState => {
  const day = parseTranscribedDay(collectionDateOf(report) ?? '')
  const laboratory = report.performer?.[0]?.actor
  const physicianId = physicianIdOf(report)
  return {
    collectionDate: Number.isNaN(+day) ? undefined : day,
    vendor: laboratory && {
      id: laboratoryIdOf(report) ?? '',
      name: laboratory.display,
    },
    orderingPhysician: physicianId ? { id: physicianId } : undefined,
    panels: [...byLinkId(report.result)].flatMap(([linkId, panel]) => {
      const questionnaire = findQuestionnaire(linkId)
      return questionnaire ? openPanel(questionnaire, panel) : []
    }),
    files: report.presentedForm ?? undefined,
    base: report,
    sent: [],
  }
}
