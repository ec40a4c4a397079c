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
  const toast = useToast<ToastContent>()
  const hasUnsaved = hasUnsavedAnswers(entry)
  useEffect(() => (hasUnsaved ? warnBeforeClose() : undefined), [hasUnsaved])

  // While a report is sent, its form stays, so that nobody can leave it and send the same report again.
  const [sendingView, setSendingView] = useState<LabDataView>()
  const wantedView = sendingView ?? currentView

  // The browser's "Back" may lead to the form for a new report while a stored one is open. Without corrections that one is
  // closed, so that the form is empty.
  const isStored = !!entry.base
  if (wantedView === Create && isStored && !hasUnsaved) setEntry(initialState)

  // A new report and a stored one have a form each. If the other form is asked for, staff see the index, which asks them
  // before it drops what they have entered.
  const formView = isStored ? Edit : Create
  const isForm = client && zeltoId && wantedView === formView
  const view = isForm ? formView : Index

  const page = useRef<View>(null)
  const lastView = useRef<LabDataView>(view)
  useEffect(() => {
    // The button that was pressed has gone with its view, and with it the focus.
    if (view !== lastView.current && isFocusLost()) focusFirstField(page.current)
    lastView.current = view
  }, [view])

  return (
    <View ref={page}>
      {isForm ? (
        <EntryForm
          key={view}
          {...{ client, zeltoId, entry, setEntry }}
          setSending={isSending => setSendingView(isSending ? formView : undefined)}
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
