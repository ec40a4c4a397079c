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

const styles = StyleSheet.create({ view: { gap: 20 }, button: { alignItems: 'flex-end' } })

const DROP = `There is a lab result that wasn't saved. To drop what was entered, click "OK".`

interface Props {
  client?: RestClient
  zeltoId?: string
  loadingIndicator?: ReactNode
  /** What was entered in a form that staff have left by the browser's "Back". */
  entry: LabDataEntryState
  /** Whether any of that isn't stored yet. */
  hasUnsaved: boolean
  setEntry: SetEntry
  setCurrentView: (view: LabDataView) => void
}

/** The lab results of a patient, from where staff add one or correct one. */
export const LabResultsIndex = ({ entry, hasUnsaved, setEntry, setCurrentView, ...results }: Props) => {
  /** Opens the form for a stored report, or for a new one. If `entry` is of the same report, staff go on with it. */
  const openForm = (report?: DiagnosticReport) => {
    const isContinued = hasUnsaved && entry.base?.id === report?.id
    if (!isContinued) {
      if (hasUnsaved && !confirmInBrowser(DROP)) return
      setEntry(report ? mapDiagnosticReportToForm(report) : initialState)
    }
    setCurrentView(report ? LabDataExperienceType.Edit : LabDataExperienceType.Create)
  }
  return (
    <View style={styles.view}>
      <View style={styles.button}>
        <Button testID="create" width={180} labelMessage={messages.createResult} onPress={() => openForm()} />
      </View>
      <InnerPatientLabResults {...results} onSelectDiagnosticReport={openForm} />
    </View>
  )
}
