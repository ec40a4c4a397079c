import { type RestClient } from '@zelto/components/context/clients'
import { confirmInBrowser } from '@zelto/platform/confirmation'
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
import { LabResultForm } from './LabResultForm'

/** More names than these stand in one line. */
const MOST_LINES = 20

const askForMissing = (names: string[]) =>
  `The following lab field(s) are missing for this patient. To continue saving, click "OK":\n\n${names.join(names.length > MOST_LINES ? ', ' : '\n')}`

/** What a request fails with. It has no status if there was no answer. */
interface Failure {
  status?: number
  statusText?: string
}

interface Props {
  client: RestClient
  zeltoId: string
  /** What was entered for this patient. Each patient has an entry of their own. */
  entry: LabDataEntryState
  setEntry: SetEntry
  /** Told when a report is sent, and when that has ended. */
  setSending: (isSending: boolean) => void
  showToast: (content: ToastContent) => void
  showIndex: () => void
}

/** The form for a new report or a stored one, and what its buttons do. */
export const EntryForm = ({ client, zeltoId, entry, setEntry, setSending, showToast, showIndex }: Props) => {
  const { run, isRunning: isSending } = useOneAtATime()
  const isUnmounted = useIsUnmounted()
  const close = () => {
    setEntry(initialState)
    // Staff may have gone to another patient while the report was sent, and would lose that one's page.
    if (!isUnmounted()) showIndex()
  }

  const send = async (mine: DiagnosticReport, startsNew: boolean) => {
    const { base, sent } = entry
    setSending(true)
    try {
      const outcome = await saveReport({ client, zeltoId, base, mine, sent })
      if (outcome === 'declined') return
    } catch (failure) {
      const { status, statusText } = (failure ?? {}) as Failure
      // After "504 Gateway Timeout", too, nobody knows whether the report was stored.
      const mayHaveArrived = !status || status >= 500
      if (mayHaveArrived) setEntry(current => ({ ...current, sent: [...sent, mine] }))
      const errorDetails = status ? `Error: ${compact([status, statusText]).join(' ')}` : undefined
      showToast({ type: 'error', message: messages.saveError, errorDetails })
      return
    } finally {
      setSending(false)
    }
    showToast({ type: 'success', message: messages.saveSuccess })
    if (startsNew) setEntry(initialState)
    else close()
  }

  const save = ({ startsNew }: { startsNew: boolean }) => {
    const { diagnosticReport, unansweredQuestions, invalidQuestions } = transformFormToDiagnosticReport(entry)
    const namesOf = (questions: typeof invalidQuestions) => compact(questions.map(({ text }) => text))
    const errors = [...validateDiagnosticReport(entry), ...namesOf(invalidQuestions)]
    if (errors.length || !diagnosticReport.result?.length) {
      const errorDetails = errors.length ? `Error(s): ${errors.join(',\n')}` : undefined
      showToast({ type: 'error', message: messages.invalidFormValuesError, errorDetails })
      return
    }
    const isNew = !entry.base
    const missing = namesOf(unansweredQuestions)
    if (isNew && missing.length && !confirmInBrowser(askForMissing(missing))) return
    void run(() => send(diagnosticReport, startsNew))
  }

  return <LabResultForm {...{ entry, setEntry, isSending }} onSave={save} onCancel={close} />
}
