import { isSameReport } from './contentOf'
import { type LabDataEntryState } from './LabDataEntryState'
import { transformFormToDiagnosticReport } from './transformFormToDiagnosticReport'

/** Whether something would get lost with the form. A ticked panel without any values is nothing yet. */
export const hasUnsavedAnswers = (entry: LabDataEntryState) => {
  if (entry.unfinishedDate || entry.unfinishedPhysician) return true
  const { diagnosticReport, invalidQuestions } = transformFormToDiagnosticReport(entry)
  return invalidQuestions.length > 0 || !isSameReport(diagnosticReport, entry.base ?? {})
}
