import { type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Heading4 } from '@zelto/components/text/textFamily'
import { useQuery } from '@zelto/utils/graphql'
import { type Patient } from '@zelto/wire/insurance'
import { type DiagnosticReport } from '@zelto/wire/labResults'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { NotLoaded } from '../staffViews/NotLoaded'
import { OutdatedNotice } from '../staffViews/OutdatedNotice'
import { SidewaysScroll } from '../staffViews/SidewaysScroll'
import { type FetchAttachment } from './attachments'
import { LabResultsHeader } from './LabResultsHeader'
import { initialDisplayValues, labResultsMessages, OTHER_PANEL_CHECKBOX_LABEL } from './labResultsMessages'
import { type StructuredPanels } from './model/LabPanel'
import { getSexAtBirthOrGenderStrForPatient } from './model/referenceRange'
import { DEFAULT_ISSUED_SINCE } from './model/yearOptions'
import { PanelDisplayChooser } from './PanelDisplayChooser'
import { GET_PATIENT_GENDER_SEX_AT_BIRTH } from './patientLabResultsQuery'
import { CellSizesProvider } from './table/CellSizes'
import { PanelDisplay } from './table/PanelDisplay'
import { useLabResults } from './useLabResults'
import { WarningNote } from './WarningNote'

/**
 * Returns the panels that staff have selected, each with a key for React. The name alone wouldn't do as a key: a laboratory
 * may give one of the other panels the name of a core panel.
 */
const getSelectedPanels = (
  { corePanels, otherPanels }: StructuredPanels,
  selections: Record<string, boolean>,
) => [
  ...corePanels
    .filter(({ name }) => selections[name])
    .map(panel => ({ panel, panelKey: `core ${panel.name}` })),
  ...(selections[OTHER_PANEL_CHECKBOX_LABEL] ? otherPanels : []).map(panel => ({
    panel,
    panelKey: `other ${panel.name}`,
  })),
]

/** Returns the sex that decides about reference ranges, or undefined until it is loaded. */
const usePatientSex = (zeltoId: string | undefined) => {
  const { data } = useQuery<{ patient: Patient | null }>(GET_PATIENT_GENDER_SEX_AT_BIRTH, {
    variables: { patientId: zeltoId },
    skip: !zeltoId,
  })
  const { genderName, sexAssignedAtBirth } = data?.patient ?? {}
  return getSexAtBirthOrGenderStrForPatient(genderName, sexAssignedAtBirth)
}

interface Props {
  client?: RestClient
  /** The id of the patient whose results are shown. */
  zeltoId?: string
  /** Replaces the tables while results load. Without it, the earlier results stay visible. */
  loadingIndicator?: ReactNode
  /** Opens the form in which staff correct a report that they have typed in. */
  onSelectDiagnosticReport?: (report: DiagnosticReport) => void
}

const ResultsView = ({ client, zeltoId, loadingIndicator, onSelectDiagnosticReport }: Props) => {
  const [period, setPeriod] = useState(DEFAULT_ISSUED_SINCE)
  const [selections, setSelections] = useState(initialDisplayValues)
  const { results, isLoading, hasFailed, isOutdated, tryAgain } = useLabResults(client, zeltoId, period)
  const sex = usePatientSex(zeltoId)
  if (hasFailed) return <NotLoaded message={labResultsMessages.loadingError} tryAgain={tryAgain} />

  const hasResults = results.corePanels.length > 0 || results.otherPanels.length > 0
  const fetchAttachment: FetchAttachment = async id =>
    client?.get(`/labs/lab_result_attachment/${encodeURIComponent(id)}`)
  const onEdit = onSelectDiagnosticReport && ((id: string) => onSelectDiagnosticReport(results.reports[id]!))

  return (
    <View>
      <LabResultsHeader period={period} setPeriod={setPeriod} />
      <View style={styles.chooser}>
        <PanelDisplayChooser selections={selections} setSelections={setSelections} />
      </View>
      <View style={styles.note}>
        <WarningNote />
      </View>
      {isOutdated && <OutdatedNotice tryAgain={tryAgain} />}
      <View style={styles.results}>
        {isLoading && loadingIndicator ? (
          loadingIndicator
        ) : (
          <SidewaysScroll label={labResultsMessages.labResults.defaultMessage}>
            {!isLoading && !hasResults && <Heading4 message={labResultsMessages.noResultsFound} />}
            <CellSizesProvider>
              {getSelectedPanels(results, selections).map(({ panel, panelKey }) => (
                <PanelDisplay
                  // With the period in the key, each table starts at its first page after a change of the period.
                  key={`${panelKey} ${period}`}
                  {...{ panel, fetchAttachment, onEdit, sex }}
                />
              ))}
            </CellSizesProvider>
          </SidewaysScroll>
        )}
      </View>
    </View>
  )
}

/**
 * Shows staff the lab results of a patient, in a table for each panel. The caller passes the `client` and the `zeltoId`.
 * `PatientLabResults` gets them from the context.
 */
export const InnerPatientLabResults = (props: Props) => (
  // With the `key`, the period and the selected panels are reset when the page changes to another patient.
  <ResultsView key={props.zeltoId} {...props} />
)

export const PatientLabResults = withZelto(InnerPatientLabResults)

const styles = StyleSheet.create({
  chooser: { marginTop: 20 },
  note: { marginTop: 5 },
  results: { marginTop: 10 },
})
