import { isSameReport } from './contentOf'
import { type LabDataEntryState } from './LabDataEntryState'
import { transformFormToDiagnosticReport } from './transformFormToDiagnosticReport'

/** Whether staff would lose something if the form was closed now. A checked panel without any values doesn't count. */
export const hasUnsavedAnswers = (entry: LabDataEntryState) => {
  if (entry.unfinishedDate || entry.unfinishedPhysician) return true
  const { diagnosticReport, invalidQuestions } = transformFormToDiagnosticReport(entry)
  return invalidQuestions.length > 0 || !isSameReport(diagnosticReport, entry.base ?? {})
}
