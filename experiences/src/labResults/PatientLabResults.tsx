import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Heading4 } from '@zelto/components/text/textFamily'
import { useQuery } from '@zelto/utils/graphql'
import { type Patient } from '@zelto/wire/insurance'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { NotLoaded } from '../staffViews/NotLoaded'
import { SidewaysScroll } from '../staffViews/SidewaysScroll'
import { type FetchAttachment } from './attachments'
import { LabResultsHeader } from './LabResultsHeader'
import { initialDisplayValues, labResultsMessages, OTHER_PANEL_CHECKBOX_LABEL } from './labResultsMessages'
import { getSexAtBirthOrGenderStrForPatient } from './model/referenceRange'
import { DEFAULT_ISSUED_SINCE } from './model/yearOptions'
import { PanelDisplayChooser } from './PanelDisplayChooser'
import { GET_PATIENT_GENDER_SEX_AT_BIRTH } from './patientLabResultsQuery'
import { CellSizesProvider } from './table/CellSizes'
import { PanelDisplay } from './table/PanelDisplay'
import { useLabResults } from './useLabResults'
import { WarningNote } from './WarningNote'

const styles = StyleSheet.create({
  chooser: { marginTop: 20 },
  note: { marginTop: 5 },
  results: { marginTop: 10 },
})

interface Props {
  client?: RestClient
  /** Of the patient whose results are shown. */
  zeltoId?: string
  /** Takes the place of the tables while they are loaded. */
  loadingIndicator?: ReactNode
  /** Staff want to correct a report that was typed in. */
  onSelectDiagnosticReport?: (report: DiagnosticReport) => void
}

const LabResults = ({ client, zeltoId, loadingIndicator, onSelectDiagnosticReport }: Props) => {
  const [period, setPeriod] = useState(DEFAULT_ISSUED_SINCE)
  const [selections, setSelections] = useState(initialDisplayValues)
  const { results, isLoading, hasFailed, tryAgain } = useLabResults(client, zeltoId, period)
  const { data } = useQuery<{ patient: Patient | null }>(GET_PATIENT_GENDER_SEX_AT_BIRTH, {
    variables: { patientId: zeltoId },
    skip: !zeltoId,
  })
  if (hasFailed) return <NotLoaded message={labResultsMessages.loadingError} tryAgain={tryAgain} />

  const { genderName, sexAssignedAtBirth } = data?.patient ?? {}
  const sex = getSexAtBirthOrGenderStrForPatient(genderName, sexAssignedAtBirth)
  const { corePanels, otherPanels, reports } = results
  const hasResults = corePanels.length > 0 || otherPanels.length > 0
  const fetchAttachment: FetchAttachment = async id =>
    client!.get(`/labs/lab_result_attachment/${encodeURIComponent(id)}`)
  const shown = [
    ...corePanels.filter(({ name }) => selections[name]),
    ...(selections[OTHER_PANEL_CHECKBOX_LABEL] ? otherPanels : []),
  ]
  return (
    <View>
      <LabResultsHeader period={period} setPeriod={setPeriod} />
      <View style={styles.chooser}>
        <PanelDisplayChooser selections={selections} setSelections={setSelections} />
      </View>
      <View style={styles.note}>
        <WarningNote />
      </View>
      <View style={styles.results}>
        {isLoading && loadingIndicator ? (
          loadingIndicator
        ) : (
          <SidewaysScroll label={labResultsMessages.labResults.defaultMessage}>
            {!isLoading && !hasResults && <Heading4 message={labResultsMessages.noResultsFound} />}
            <CellSizesProvider>
              {shown.map(panel => (
                <PanelDisplay
                  // What a laboratory sends may have the name of a core panel.
                  key={`${panel.name} ${otherPanels.includes(panel)} ${period}`}
                  {...{ panel, fetchAttachment, sex }}
                  onEdit={onSelectDiagnosticReport && (id => onSelectDiagnosticReport(reports[id]!))}
                />
              ))}
            </CellSizesProvider>
          </SidewaysScroll>
        )}
      </View>
    </View>
  )
}

/** What laboratories found out about a patient over the years. For each patient it starts anew. */
export const InnerPatientLabResults = (props: Props) => <LabResults key={props.zeltoId} {...props} />

export const PatientLabResults = withZelto(InnerPatientLabResults)
