import { isEmpty, isSame } from '@zelto/utils/values'
import { type LabDataEntryState } from './LabDataEntryState'
import { mapDiagnosticReportToForm } from './mapDiagnosticReportToForm'

/** Whether staff have entered something that is stored nowhere yet. Only choosing a panel doesn't count. */
export const hasUnsavedAnswers = ({
  diagnosticReport: stored,
  collectionDate,
  typedDate,
  observationResponses,
  vendor,
  orderingPhysician,
  typedPhysician,
  presentedForm,
}: LabDataEntryState) => {
  if (typedDate || typedPhysician) return true
  const form = stored && mapDiagnosticReportToForm(stored)
  if (form)
    return !isSame(
      [collectionDate?.getTime(), observationResponses, vendor, orderingPhysician, presentedForm],
      [
        form.collectionDate?.getTime(),
        form.observationResponses,
        form.vendor,
        form.orderingPhysician,
        form.attachments,
      ],
    )
  const answers = observationResponses.flatMap(({ item }) => item?.[0]?.item ?? [])
  return !!collectionDate || ![answers, vendor, orderingPhysician, presentedForm].every(isEmpty)
}
