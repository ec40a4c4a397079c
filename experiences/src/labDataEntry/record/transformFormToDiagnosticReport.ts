import { compact } from '@zelto/utils/collections'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { findQuestionnaire } from '../questionnaires/QUESTIONNAIRES'
import { byLinkId } from './byLinkId'
import { type LabDataEntryState } from './LabDataEntryState'
import { readPanel } from './readPanel'

/** The record with which a report names the physician who ordered the tests. */
const createOrder = (physicianId: string) => ({
  resourceType: 'RequestGroup',
  status: 'completed',
  intent: 'order',
  author: { reference: `Practitioner/${physicianId}` },
})

/**
 * Makes a report from the content of the form. Staff may save it with `unansweredQuestions`, but not with `invalidQuestions`.
 *
 * Also works for a half filled form, whose report is compared with the stored one to find unsaved changes
 * (`hasUnsavedAnswers`).
 */
export const transformFormToDiagnosticReport = (entry: LabDataEntryState) => {
  const { collectionDate, vendor, orderingPhysician, files, base } = entry
  const storedPanels = byLinkId(base?.result)
  const panelsInForm = entry.panels.map(panel =>
    readPanel(panel, storedPanels.get(panel.questionnaire.item[0].linkId)),
  )
  // Stored panels for which the form has no fields stay unchanged. All others are only in the report if they are still checked
  // in the form.
  const panelsWithoutFields = [...storedPanels].flatMap(([linkId, panel]) =>
    findQuestionnaire(linkId) ? [] : panel,
  )

  const laboratory = vendor && {
    reference: vendor.id ? `/Organization/${vendor.id}` : undefined,
    display: vendor.name ?? undefined,
  }
  const diagnosticReport: DiagnosticReport = {
    // Midnight of the chosen day where staff are. `parseTranscribedDay` recognises this for all American time zones, so that
    // everybody sees the same day.
    effectiveDateTime: collectionDate?.toISOString(),
    performer: laboratory && [{ actor: laboratory }],
    contained: orderingPhysician?.id ? [createOrder(orderingPhysician.id)] : undefined,
    presentedForm: files,
    result: [...compact(panelsInForm.map(({ panel }) => panel)), ...panelsWithoutFields],
  }
  return {
    diagnosticReport,
    unansweredQuestions: panelsInForm.flatMap(({ unansweredQuestions }) => unansweredQuestions),
    invalidQuestions: panelsInForm.flatMap(({ invalidQuestions }) => invalidQuestions),
  }
}
