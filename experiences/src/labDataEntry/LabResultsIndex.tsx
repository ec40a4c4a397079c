import { Button } from '@zelto/components/buttons/Button'
import { type RestClient } from '@zelto/components/context/clients'
import { confirmInBrowser } from '@zelto/platform/confirmation'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { InnerPatientLabResults } from '../labResults/PatientLabResults'
import { labDataEntryMessages as messages } from './labDataEntryMessages'
import { LabDataExperienceType, type LabDataView } from './LabDataExperienceType'
import { initialState, type LabDataEntryState, type SetEntry } from './record/LabDataEntryState'
import { mapDiagnosticReportToForm } from './record/mapDiagnosticReportToForm'

/** Only in English, like all texts for staff. */
const CONFIRM_DISCARD = `There is a lab result that wasn't saved. To drop what was entered, click "OK".`

interface Props {
  client?: RestClient
  /** The patient's id. */
  zeltoId?: string
  /** Displayed in place of the results while they are loaded. */
  loadingIndicator?: ReactNode
  /** The content of the form. It may have unsaved changes, if staff have left the form by the browser's "Back". */
  entry: LabDataEntryState
  hasUnsaved: boolean
  setEntry: SetEntry
  setCurrentView: (view: LabDataView) => void
}

/** The patient's lab results, from which staff open the form to add a report or to correct one. */
export const LabResultsIndex = ({ entry, hasUnsaved, setEntry, setCurrentView, ...resultsProps }: Props) => {
  /** Opens the form for a stored report, or for a new one if there is no `report`. */
  const openForm = (report?: DiagnosticReport) => {
    const hasUnsavedChangesOfReport = hasUnsaved && entry.base?.id === report?.id
    if (!hasUnsavedChangesOfReport) {
      if (hasUnsaved && !confirmInBrowser(CONFIRM_DISCARD)) return
      setEntry(report ? mapDiagnosticReportToForm(report) : initialState)
    }
    setCurrentView(report ? LabDataExperienceType.Edit : LabDataExperienceType.Create)
  }
  return (
    <View style={styles.view}>
      <View style={styles.button}>
        <Button
          intent="secondary"
          testID="create"
          width={180}
          labelMessage={messages.createResult}
          onPress={() => openForm()}
        />
      </View>
      <InnerPatientLabResults {...resultsProps} onSelectDiagnosticReport={openForm} />
    </View>
  )
}

const styles = StyleSheet.create({ view: { gap: 20 }, button: { alignItems: 'flex-end' } })
