/*
 * Saves changes to a stored set of lab results. The form's state is converted with the id of the
 * opened report, and `rewriteSet` also gets that report and a callback that merges the entries
 * with a stored version.
 */
import { compact } from '@zelto/utils/collections'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { type LabDataEntryState } from '../record/LabDataEntryState'
import { mergeStored } from '../record/mergeStored'
import { transformFormToDiagnosticReport } from '../record/transformFormToDiagnosticReport'
import { findFieldErrors } from '../record/validateDiagnosticReport'
import { rewriteSet } from '../saveSets'
import { LabResultForm } from './LabResultForm'
import { type SavedFormProps, useSaving } from './useSaving'

/** A set that staff typed in before. */
export const EditForm = (props: SavedFormProps) => {
  const { client, zeltoId } = props
  const { form, save, refuse } = useSaving(props)
  const { labDataEntryState: state } = form
  const onSave = () => {
    const { removedAttachments, unconfirmed } = state
    const opened = state.diagnosticReport!
    // Converts the entered state and later the merged one, so both carry the id of the opened
    // report.
    const write = (entered: LabDataEntryState) =>
      transformFormToDiagnosticReport({ ...entered, zeltoId, diagnosticReportId: opened.id })
    const { diagnosticReport: set, invalidQuestions } = write(state)
    // Errors in fields and in answers are gathered first, so `refuse` gets them together.
    // Unanswered questions don't hold up the save here.
    const errors = compact([...findFieldErrors(state), ...invalidQuestions.map(({ text }) => text)])
    if (!set || errors.length) return refuse(errors)
    const mergeWith = (stored: DiagnosticReport) => {
      const { merged, isDisputed } = mergeStored(state, opened, stored)
      return { merged: write(merged).diagnosticReport, isDisputed }
    }
    return save(set, () =>
      rewriteSet({ client, zeltoId, set, opened, removedAttachments, unconfirmed, mergeWith }),
    )
  }
  return <LabResultForm {...form} onSave={onSave} />
}
