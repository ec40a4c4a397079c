import { type RestClient } from '@zelto/components/context/clients'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { compact } from '@zelto/utils/collections'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { initialState, type LabDataEntryState, type SetEntry } from '../record/LabDataEntryState'
import { transformFormToDiagnosticReport } from '../record/transformFormToDiagnosticReport'
import { validateDiagnosticReport } from '../record/validateDiagnosticReport'
import { saveReport } from '../saveReport'
import { type ToastContent } from '../ToastContent'
import { confirmMissingFields } from './confirmMissingFields'
import { type SaveOptions } from './FormButtons'
import { LabResultForm } from './LabResultForm'
import { readSaveError } from './readSaveError'

interface Props {
  client: RestClient
  /** The patient's id. */
  zeltoId: string
  entry: LabDataEntryState
  setEntry: SetEntry
  /** Called with true when a request starts, and with false when it has ended. */
  setSending: (isSending: boolean) => void
  showToast: (content: ToastContent) => void
  /** Leaves the form for the list of lab results. */
  showIndex: () => void
}

/** The form for a new or a stored report. Validates and saves it. */
export const EntryForm = ({ client, zeltoId, entry, setEntry, setSending, showToast, showIndex }: Props) => {
  const { run, isRunning: isSending } = useOneAtATime()
  const isUnmounted = useIsUnmounted()

  const closeForm = () => {
    setEntry(initialState)
    // During the request, staff may have opened another patient, who has an `entry` of their own. But `showIndex` changes the view
    // of the whole website, so that patient's form would be closed.
    if (!isUnmounted()) showIndex()
  }

  const sendReport = async (report: DiagnosticReport, { startsNew }: SaveOptions) => {
    const { base, sent } = entry
    setSending(true)
    try {
      const outcome = await saveReport({ client, zeltoId, base, mine: report, sent })
      // Staff didn't want to overwrite a colleague's changes. The form stays open.
      if (outcome === 'declined') return
    } catch (error) {
      const { errorDetails, mayBeStored } = readSaveError(error)
      // If a stored report weren't in `sent`, the next save would take it for a colleague's change, or store a new report twice.
      if (mayBeStored) setEntry(current => ({ ...current, sent: [...sent, report] }))
      // Beside the next patient's form, the toast has to say whom it is about.
      const patient = isUnmounted() && `Patient ${zeltoId}`
      const details = compact([patient, errorDetails]).join(', ')
      showToast({ type: 'error', message: messages.saveError, errorDetails: details })
      return
    } finally {
      setSending(false)
    }
    // The text names no patient: beside the form of the next one, it would be taken for theirs.
    if (!isUnmounted()) showToast({ type: 'success', message: messages.saveSuccess })
    if (startsNew) setEntry(initialState)
    else closeForm()
  }

  const validateAndSend = ({ startsNew }: SaveOptions) => {
    const { diagnosticReport, unansweredQuestions, invalidQuestions } = transformFormToDiagnosticReport(entry)
    const namesOf = (questions: typeof invalidQuestions) => compact(questions.map(({ text }) => text))

    const errors = [...validateDiagnosticReport(entry), ...namesOf(invalidQuestions)]
    const hasValues = !!diagnosticReport.result?.length
    if (errors.length || !hasValues) {
      const errorDetails = errors.length ? `Error(s): ${errors.join(',\n')}` : undefined
      showToast({ type: 'error', message: messages.invalidFormValuesError, errorDetails })
      return
    }

    // A stored report isn't asked about again: its missing fields were confirmed when it was created.
    const isNew = !entry.base
    const missingFields = namesOf(unansweredQuestions)
    if (isNew && missingFields.length && !confirmMissingFields(missingFields)) return

    void run(() => sendReport(diagnosticReport, { startsNew }))
  }

  return <LabResultForm {...{ entry, setEntry, isSending }} onSave={validateAndSend} onCancel={closeForm} />
}
