import { compact } from '@zelto/utils/collections'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { findQuestionnaire } from '../questionnaires/QUESTIONNAIRES'
import { byLinkId } from './byLinkId'
import { type LabDataEntryState } from './LabDataEntryState'
import { readPanel } from './readPanel'

const orderBy = (physicianId: string) => ({
  resourceType: 'RequestGroup',
  status: 'completed',
  intent: 'order',
  author: { reference: `Practitioner/${physicianId}` },
})

/**
 * Reads the form as a report, also while it is half filled in, to see what isn't stored yet. It can be saved once there are
 * no `invalidQuestions`. Stored panels and values that the form can't show are in it, too, unchanged.
 */
export const transformFormToDiagnosticReport = (entry: LabDataEntryState) => {
  const { collectionDate, vendor, orderingPhysician, files, base } = entry
  const storedPanels = byLinkId(base?.result)
  const panelsRead = entry.panels.map(panel =>
    readPanel(panel, storedPanels.get(panel.questionnaire.item[0].linkId)),
  )
  const panelsWithoutFields = [...storedPanels].flatMap(([linkId, panel]) =>
    findQuestionnaire(linkId) ? [] : panel,
  )

  const laboratory = vendor && {
    reference: vendor.id ? `/Organization/${vendor.id}` : undefined,
    display: vendor.name ?? undefined,
  }
  const diagnosticReport: DiagnosticReport = {
    effectiveDateTime: collectionDate?.toISOString(),
    performer: laboratory && [{ actor: laboratory }],
    contained: orderingPhysician?.id ? [orderBy(orderingPhysician.id)] : undefined,
    presentedForm: files,
    result: [...compact(panelsRead.map(({ panel }) => panel)), ...panelsWithoutFields],
  }
  return {
    diagnosticReport,
    unansweredQuestions: panelsRead.flatMap(({ unansweredQuestions }) => unansweredQuestions),
    invalidQuestions: panelsRead.flatMap(({ invalidQuestions }) => invalidQuestions),
  }
}
