import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { useToast } from '@zelto/components/progress/useToast'
import { warnBeforeClose } from '@zelto/platform/closeWarning'
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { View } from 'react-native'
import { EntryForm } from './form/EntryForm'
import { LabDataExperienceType, type LabDataView } from './LabDataExperienceType'
import { LabResultsIndex } from './LabResultsIndex'
import { hasUnsavedAnswers } from './record/hasUnsavedAnswers'
import { initialState } from './record/LabDataEntryState'
import { SaveToast } from './SaveToast'
import { type ToastContent } from './ToastContent'
import { useFocusAfterChange } from './useFocusAfterChange'

interface Props {
  /** The view that the website wants to show: one of `LabDataExperienceType`. Any other value shows the index. */
  currentView?: string
  /** Asks the website to pass another `currentView`. */
  setCurrentView: (view: LabDataView) => void
  /** Displayed in place of the results while they are loaded. */
  loadingIndicator?: ReactNode
  /** Without a client or a patient, there is only the index. */
  client?: RestClient
  /** The patient's id. */
  zeltoId?: string
}

interface ViewsProps extends Props {
  showToast: (content: ToastContent) => void
}

const { Create, Edit, Index } = LabDataExperienceType

/**
 * Shows the list of lab results (the index), or the form for one of them. The website chooses the view, but the browser's "Back"
 * and "Forward" may lead to one that doesn't fit the report in the form:
 *
 * | `currentView` | report in the form                 | shown                                                         |
 * | ------------- | ---------------------------------- | ------------------------------------------------------------- |
 * | any           | is being sent                      | its form, so that nobody sends the report twice               |
 * | `create`      | a new one                          | the form                                                      |
 * | `create`      | a stored one with unsaved changes  | the index, which asks before it discards them                 |
 * | `create`      | a stored one without changes       | an empty form                                                 |
 * | `edit`        | a stored one                       | the form                                                      |
 * | `edit`        | a new one                          | the index                                                     |
 * | other         | any                                | the index                                                     |
 */
const LabDataViews = ({
  currentView,
  setCurrentView,
  loadingIndicator,
  client,
  zeltoId,
  showToast,
}: ViewsProps) => {
  const [entry, setEntry] = useState(initialState)
  const [isSending, setSending] = useState(false)
  const hasUnsaved = hasUnsavedAnswers(entry)
  useEffect(() => (hasUnsaved ? warnBeforeClose() : undefined), [hasUnsaved])

  const isStoredReport = !!entry.base
  // The website wants a new report, but the form still has a stored one. Without unsaved changes, nothing gets lost with that.
  // React renders again at once with the empty form, so nobody sees the stored report in between.
  const canDiscardEntry = isStoredReport && !hasUnsaved && !isSending
  if (currentView === Create && canDiscardEntry) setEntry(initialState)

  const formView = isStoredReport ? Edit : Create
  const isFormShown = client && zeltoId && (isSending || currentView === formView)
  const shownView = isFormShown ? formView : Index

  const page = useRef<View>(null)
  useFocusAfterChange(page, shownView)
  return (
    <View ref={page}>
      {isFormShown ? (
        <EntryForm
          key={formView}
          {...{ client, zeltoId, entry, setEntry, setSending, showToast }}
          showIndex={() => setCurrentView(Index)}
        />
      ) : (
        <LabResultsIndex
          {...{ client, zeltoId, loadingIndicator, entry, hasUnsaved, setEntry, setCurrentView }}
        />
      )}
    </View>
  )
}

/** The page on which staff enter a patient's lab results from paper, and correct them later. Another patient starts it anew. */
const InnerPatientLabDataEntry = (props: Props) => {
  // Not a part of what starts anew: if a save fails after staff have opened another patient, they still have to hear of it.
  const toast = useToast<ToastContent>()
  const closeToast = useEffectEvent(toast.close)
  useEffect(() => closeToast(), [props.zeltoId])
  return (
    <View>
      <LabDataViews key={props.zeltoId} {...props} showToast={toast.show} />
      <SaveToast key={toast.count} content={toast.content} close={toast.close} />
    </View>
  )
}

/** The same with the properties from the website's `ZeltoContext`, such as `client`. */
export const PatientLabDataEntry = withZelto(InnerPatientLabDataEntry)
