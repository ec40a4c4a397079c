import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { useToast } from '@zelto/components/progress/useToast'
import { warnBeforeClose } from '@zelto/platform/closeWarning'
import { focusFirstField } from '@zelto/platform/firstField'
import { isFocusLost } from '@zelto/platform/keyboardFocus'
import { useOneAtATime } from '@zelto/ui-kit/hooks/useOneAtATime'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { EntryForm } from './form/EntryForm'
import { LabDataExperienceType, type LabDataView } from './LabDataExperienceType'
import { LabResultsIndex } from './LabResultsIndex'
import { hasUnsavedAnswers } from './record/hasUnsavedAnswers'
import { initialState } from './record/LabDataEntryState'
import { SaveToast } from './SaveToast'
import { type ToastContent } from './ToastContent'

interface Props {
  /** One of `LabDataExperienceType`. Any other shows the index. */
  currentView?: string
  setCurrentView: (view: LabDataView) => void
  /** Takes the place of the results while they are loaded. */
  loadingIndicator?: ReactNode
  client?: RestClient
  /** Of the patient. */
  zeltoId?: string
}

const { Create, Edit, Index } = LabDataExperienceType

const Views = ({ currentView, setCurrentView, loadingIndicator, client, zeltoId }: Props) => {
  const [entry, setEntry] = useState(initialState)
  const { run: runSending, isRunning: isSending } = useOneAtATime()
  const toast = useToast<ToastContent>()
  const hasUnsaved = hasUnsavedAnswers(entry)
  useEffect(() => (hasUnsaved ? warnBeforeClose() : undefined), [hasUnsaved])

  // The browser's "Back" may lead from a stored report to the form for a new one, which has to be empty.
  const isStored = !!entry.base
  if (currentView === Create && isStored && !hasUnsaved && !isSending) setEntry(initialState)

  // What was entered belongs to one of the two forms. In place of the other one the index is shown, which asks before it
  // drops anything. While a report is sent, its form stays: otherwise "Back" and "Forward" would let staff send it again.
  const formView = isStored ? Edit : Create
  const isForm = client && zeltoId && (isSending || currentView === formView)
  const view = isForm ? formView : Index

  const page = useRef<View>(null)
  const lastView = useRef<LabDataView>(view)
  useEffect(() => {
    // What was pressed went with its view.
    if (view !== lastView.current && isFocusLost()) focusFirstField(page.current)
    lastView.current = view
  }, [view])

  return (
    <View ref={page}>
      {isForm ? (
        <EntryForm
          key={view}
          {...{ client, zeltoId, entry, setEntry, runSending, isSending }}
          showToast={toast.show}
          showIndex={() => setCurrentView(Index)}
        />
      ) : (
        <LabResultsIndex
          {...{ client, zeltoId, loadingIndicator, entry, hasUnsaved, setEntry, setCurrentView }}
        />
      )}
      <SaveToast key={toast.count} content={toast.content} close={toast.close} />
    </View>
  )
}

/** Where staff type in a laboratory's report, and correct it later. For each patient it starts anew. */
const InnerPatientLabDataEntry = (props: Props) => <Views key={props.zeltoId} {...props} />

export const PatientLabDataEntry = withZelto(InnerPatientLabDataEntry)
