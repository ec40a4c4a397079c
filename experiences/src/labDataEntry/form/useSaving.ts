import { type RestClient } from '@zelto/components/context/clients'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { compact } from '@zelto/utils/collections'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { type Dispatch, useContext } from 'react'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { LabDataExperienceType, type LabDataView } from '../LabDataExperienceType'
import { type LabDataEntryAction, LabDataEntryContext, RESET } from '../record/LabDataEntryContext'
import { type ToastContent } from '../ToastContent'

export interface SavedFormProps {
  client: RestClient
  zeltoId: string
  setCurrentView: (view: LabDataView) => void
  setToastContent: (content: ToastContent) => void
  /** Told when a set is sent, and when that has ended. */
  setSaving: (isSaving: boolean) => void
}

interface Failure {
  status?: number
  statusText?: string
}

/** Without an answer, or with one such as "504 Gateway Timeout", nobody knows whether the set was stored. */
const noteFailure = (
  failure: unknown,
  dispatch: Dispatch<LabDataEntryAction>,
  unconfirmed: DiagnosticReport[],
) => {
  const { status, statusText } = (failure ?? {}) as Failure
  if (!status || status >= 500) dispatch({ field: 'unconfirmed', value: unconfirmed })
  return status ? `Error: ${compact([status, statusText]).join(' ')}` : undefined
}

/** What the forms for a new set and for a stored one have in common. */
export const useSaving = ({ setCurrentView, setToastContent, setSaving }: SavedFormProps) => {
  const { labDataEntryState: state, dispatch } = useContext(LabDataEntryContext)
  const { run, isRunning } = useOneAtATime()
  const isUnmounted = useIsUnmounted()
  const leave = () => {
    dispatch({ actionType: RESET })
    setCurrentView(LabDataExperienceType.Index)
  }
  /** `store` gives false if staff would rather not. */
  const save = (set: DiagnosticReport, store: () => Promise<unknown>, startsNew = false) =>
    void run(async () => {
      setSaving(true)
      try {
        if ((await store()) === false) return
      } catch (failure) {
        const errorDetails = noteFailure(failure, dispatch, [...(state.unconfirmed ?? []), set])
        setToastContent({ type: 'error', message: messages.saveError, errorDetails })
        return
      } finally {
        setSaving(false)
      }
      setToastContent({ type: 'success', message: messages.saveSuccess })
      // Staff may have gone to another patient.
      if (startsNew || isUnmounted()) dispatch({ actionType: RESET })
      else leave()
    })
  return {
    form: { labDataEntryState: state, dispatch, isSubmitting: isRunning, onCancel: leave },
    save,
    refuse: (errors: string[]) =>
      setToastContent({
        type: 'error',
        message: messages.invalidFormValuesError,
        errorDetails: errors.length ? `Error(s): ${errors.join(',\n')}` : undefined,
      }),
  }
}
