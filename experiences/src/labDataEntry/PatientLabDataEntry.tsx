import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { useToast } from '@zelto/components/progress/useToast'
import { warnBeforeClose } from '@zelto/platform/closeWarning'
import { focusFirstField } from '@zelto/platform/firstField'
import { isFocusLost } from '@zelto/platform/keyboardFocus'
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
  const [isSending, setSending] = useState(false)
  const toast = useToast<ToastContent>()
  const hasUnsaved = hasUnsavedAnswers(entry)
  useEffect(() => (hasUnsaved ? warnBeforeClose() : undefined), [hasUnsaved])

  // A new report and a stored one have a form each. While a report is sent, its form stays, or somebody could send it twice.
  const entryForm = entry.base ? Edit : Create
  const isForm = client && zeltoId && (isSending || currentView === entryForm)
  const shownView = isForm ? entryForm : Index

  // The browser's "Back" may lead from a stored report to the form for a new one. With corrections staff see the index then,
  // which asks them before it drops anything. Without any the form opens, and has to be empty.
  const hasLeftStored = currentView === Create && entryForm === Edit && !isSending
  if (hasLeftStored && !hasUnsaved) setEntry(initialState)

  const page = useRef<View>(null)
  const lastView = useRef<LabDataView>(shownView)
  useEffect(() => {
    // The button that was pressed has gone with its view, and with it the focus.
    if (shownView !== lastView.current && isFocusLost()) focusFirstField(page.current)
    lastView.current = shownView
  }, [shownView])

  return (
    <View ref={page}>
      {isForm ? (
        <EntryForm
          key={shownView}
          {...{ client, zeltoId, entry, setEntry, setSending }}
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
