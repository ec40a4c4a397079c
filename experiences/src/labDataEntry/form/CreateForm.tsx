/*
 * Checks and saves a newly entered set of lab results. The form's state passes through validation,
 * conversion to a report and a question about unanswered fields, and only then does `save` get the
 * request, as a callback. A failure in the first two steps goes to `refuse`.
 */
import { isConfirmed } from '@zelto/platform/confirmation'
import { compact } from '@zelto/utils/collections'
import { transformFormToDiagnosticReport } from '../record/transformFormToDiagnosticReport'
import { validateDiagnosticReport } from '../record/validateDiagnosticReport'
import { createSet } from '../saveSets'
import { LabResultForm } from './LabResultForm'
import { type SavedFormProps, useSaving } from './useSaving'

/** More names than these stand in one line. */
const LINES = 20

const askForMissing = (names: string[]) =>
  `The following lab field(s) are missing for this patient. To continue saving, click "OK":\n\n${names.join(names.length > LINES ? ', ' : '\n')}`

/** A new set. */
export const CreateForm = (props: SavedFormProps) => {
  const { client, zeltoId } = props
  const { form, save, refuse } = useSaving(props)
  const { labDataEntryState: state } = form
  const onSave = (startsNew: boolean) => {
    const { isValid, errors } = validateDiagnosticReport(state)
    if (!isValid) return refuse(errors)
    const written = transformFormToDiagnosticReport({ ...state, zeltoId })
    const { diagnosticReport: set, unansweredQuestions, invalidQuestions } = written
    // An absent set is refused too, even if no question is invalid; the list of errors is then
    // empty.
    if (!set || invalidQuestions.length) return refuse(compact(invalidQuestions.map(({ text }) => text)))
    const missing = compact(unansweredQuestions.map(({ text }) => text))
    // Declining calls neither `save` nor `refuse`, so no set is created and no errors are
    // reported.
    if (missing.length && !isConfirmed(askForMissing(missing))) return undefined
    const { unconfirmed } = state
    return save(set, () => createSet({ client, zeltoId, set, unconfirmed }), startsNew)
  }
  return <LabResultForm {...form} onSave={onSave} showSaveAndStartNew />
}
