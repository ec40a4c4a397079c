import { compact } from '@zelto/utils/collections'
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
    const { diagnosticReport: opened, removedAttachments, unconfirmed } = state
    const { diagnosticReport: set, invalidQuestions } = transformFormToDiagnosticReport({
      ...state,
      zeltoId,
      diagnosticReportId: opened!.id,
    })
    const errors = compact([...findFieldErrors(state), ...invalidQuestions.map(({ text }) => text)])
    if (!set || errors.length) return refuse(errors)
    return save(set, () =>
      rewriteSet({ client, zeltoId, set, opened: opened!, removedAttachments, unconfirmed }),
    )
  }
  return <LabResultForm {...form} onSave={onSave} />
}
