import { Button } from '@zelto/components/buttons/Button'
import { type RestClient } from '@zelto/components/context/clients'
import { isConfirmed } from '@zelto/platform/confirmation'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { type ReactNode, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { InnerPatientLabResults } from '../labResults/PatientLabResults'
import { labDataEntryMessages as messages } from './labDataEntryMessages'
import { LabDataExperienceType, type LabDataView } from './LabDataExperienceType'
import { hasUnsavedAnswers } from './record/hasUnsavedAnswers'
import { LabDataEntryContext, RESET } from './record/LabDataEntryContext'
import { mapDiagnosticReportToForm } from './record/mapDiagnosticReportToForm'

const styles = StyleSheet.create({ view: { gap: 20 }, button: { alignItems: 'flex-end' } })

const DROP = `There is a lab result that wasn't saved. To drop what was entered, click "OK".`

interface Props {
  client?: RestClient
  zeltoId?: string
  loadingIndicator?: ReactNode
  setCurrentView: (view: LabDataView) => void
}

/** The lab results of a patient, from where staff add one or correct one. */
export const LabResultsIndex = ({ setCurrentView, ...results }: Props) => {
  const { labDataEntryState: state, dispatch } = useContext(LabDataEntryContext)
  // Whoever has come here by the browser's "Back" goes on with what they have entered.
  const mayReplace = () => !hasUnsavedAnswers(state) || isConfirmed(DROP)
  const add = () => {
    if (state.diagnosticReport) {
      if (!mayReplace()) return
      dispatch({ actionType: RESET })
    }
    setCurrentView(LabDataExperienceType.Create)
  }
  const open = (set: DiagnosticReport) => {
    const { attachments, ...form } = mapDiagnosticReportToForm(set)
    dispatch({ actionType: RESET })
    dispatch({ field: 'diagnosticReport', value: set })
    dispatch({ field: 'collectionDate', value: form.collectionDate })
    dispatch({ field: 'observationQuestionnaires', value: form.observationQuestionnaires })
    dispatch({ field: 'observationResponses', value: form.observationResponses })
    dispatch({ field: 'vendor', value: form.vendor })
    dispatch({ field: 'orderingPhysician', value: form.orderingPhysician })
    dispatch({ field: 'presentedForm', value: attachments })
  }
  const edit = (set: DiagnosticReport) => {
    const isGoingOn = state.diagnosticReport?.id === set.id && hasUnsavedAnswers(state)
    if (!isGoingOn) {
      if (!mayReplace()) return
      open(set)
    }
    // Only now: without a set there is nothing to edit.
    setCurrentView(LabDataExperienceType.Edit)
  }
  return (
    <View style={styles.view}>
      <View style={styles.button}>
        <Button testID="create" width={180} labelMessage={messages.createResult} onPress={add} />
      </View>
      <InnerPatientLabResults {...results} onSelectDiagnosticReport={edit} />
    </View>
  )
}
