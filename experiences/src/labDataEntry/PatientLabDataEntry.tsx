import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { useToast } from '@zelto/components/progress/useToast'
import { warnBeforeClose } from '@zelto/platform/closeWarning'
import { focusFirstField } from '@zelto/platform/firstField'
import { isFocusLost } from '@zelto/platform/keyboardFocus'
import { type ReactNode, useContext, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { CreateForm } from './form/CreateForm'
import { EditForm } from './form/EditForm'
import { LabDataExperienceType, type LabDataView } from './LabDataExperienceType'
import { LabResultsIndex } from './LabResultsIndex'
import { hasUnsavedAnswers } from './record/hasUnsavedAnswers'
import { LabDataEntryContext, LabDataEntryContextWrapper, RESET } from './record/LabDataEntryContext'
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
  const { labDataEntryState: state, dispatch } = useContext(LabDataEntryContext)
  const toast = useToast<ToastContent>()
  // A form stays until the answer is there: whoever left it by the browser's "Back" could send the same set again.
  const [savingView, setSavingView] = useState<string>()
  const wantedView = savingView ?? currentView
  const isEditing = !!state.diagnosticReport
  const hasUnsaved = hasUnsavedAnswers(state)
  useEffect(() => (hasUnsaved ? warnBeforeClose() : undefined), [hasUnsaved])
  // The browser's "Back" may lead from a stored set to the form for a new one. If there are corrections, the index is shown
  // in its place, which asks before it drops them.
  const isForeign = wantedView === Create && isEditing
  useEffect(() => {
    if (isForeign && !hasUnsaved) dispatch({ actionType: RESET })
  }, [isForeign, hasUnsaved, dispatch])
  const canCreate = wantedView === Create && !(isForeign && hasUnsaved)
  const isForm = client && zeltoId && (canCreate || (wantedView === Edit && isEditing))
  const view = isForm ? wantedView : Index
  const page = useRef<View>(null)
  const lastView = useRef(view)
  useEffect(() => {
    // What was pressed went with its view.
    if (view !== lastView.current && isFocusLost()) focusFirstField(page.current)
    lastView.current = view
  }, [view])

  const Form = view === Create ? CreateForm : EditForm
  const setSaving = (isSaving: boolean) => setSavingView(isSaving ? view : undefined)
  return (
    <View ref={page}>
      {isForm ? (
        !isForeign && (
          <Form {...{ client, zeltoId, setCurrentView, setSaving }} setToastContent={toast.show} />
        )
      ) : (
        <LabResultsIndex {...{ client, zeltoId, loadingIndicator, setCurrentView }} />
      )}
      <SaveToast key={toast.count} content={toast.content} close={toast.close} />
    </View>
  )
}

/** Where staff type in a laboratory's report, and correct it later. For each patient it starts anew. */
const InnerPatientLabDataEntry = (props: Props) => (
  <LabDataEntryContextWrapper key={props.zeltoId}>
    <Views {...props} />
  </LabDataEntryContextWrapper>
)

export const PatientLabDataEntry = withZelto(InnerPatientLabDataEntry)
