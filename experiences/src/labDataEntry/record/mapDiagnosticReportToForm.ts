import { type DiagnosticReport } from '@zelto/wire/labResults'
import { collectionDateOf, parseTranscribedDay } from '../../labResults/model/collectionDay'
import { findQuestionnaire } from '../questionnaires/QUESTIONNAIRES'
import { byLinkId } from './byLinkId'
import { laboratoryIdOf, physicianIdOf } from './contentOf'
import { type LabDataEntryState } from './LabDataEntryState'
import { openPanel } from './openPanel'

/**
 * Returns the content of the form for a stored report that staff want to correct. The form doesn't have all kinds of panels.
 * `transformFormToDiagnosticReport` takes the others from `base`, so that a save keeps them.
 */
export const mapDiagnosticReportToForm = (report: DiagnosticReport): LabDataEntryState => {
  const collectionDate = parseTranscribedDay(collectionDateOf(report) ?? '')
  const hasValidDate = !Number.isNaN(+collectionDate)
  const laboratory = report.performer?.[0]?.actor
  const physicianId = physicianIdOf(report)
  return {
    // Without a valid date the field is empty, and staff have to enter one before they can save.
    collectionDate: hasValidDate ? collectionDate : undefined,
    vendor: laboratory && { id: laboratoryIdOf(report) ?? '', name: laboratory.display },
    orderingPhysician: physicianId ? { id: physicianId } : undefined,
    panels: [...byLinkId(report.result)].flatMap(([linkId, storedPanel]) => {
      const questionnaire = findQuestionnaire(linkId)
      return questionnaire ? openPanel(questionnaire, storedPanel) : []
    }),
    files: report.presentedForm ?? undefined,
    base: report,
    sent: [],
  }
}
