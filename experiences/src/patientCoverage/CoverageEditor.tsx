import { StyleSheet, View } from 'react-native'
import { LoadingBox } from '../insurance/LoadingBox'
import { OutdatedNotice } from '../staffViews/OutdatedNotice'
import { QueriesNotLoaded } from '../staffViews/QueriesNotLoaded'
import { useCards } from './cards/useCards'
import { EditorNotice } from './EditorNotice'
import { CoverageInput } from './form/CoverageInput'
import { type PatientCoverageProps } from './PatientCoverage'
import { useRecords } from './records/useRecords'
import { EligibilityResponseTable } from './tables/EligibilityResponseTable'
import { EligibilityWarningTable } from './tables/EligibilityWarningTable'
import { HistoricalEligibilityResponseTable } from './tables/HistoricalEligibilityResponseTable'
import { useDeployments } from './useDeployments'
import { useNotice } from './useNotice'
import { useUpdateAndCheck } from './useUpdateAndCheck'

/**
 * The page on which staff correct a patient's insurance. It has the insurer's newest response and the insurance cards on one
 * side, and the form with all earlier responses on the other. Render it with the patient's id as its `key`.
 */
export const CoverageEditor = ({
  zeltoId: patientId,
  client,
  headerComponent,
  isEaUser: isEnrollmentAdvisor,
  structuredPayersEnabled = false,
  sendAmplitudeLogEvent,
}: PatientCoverageProps) => {
  const notice = useNotice()
  const logEvent = (name: string) => sendAmplitudeLogEvent?.(name, null, null, patientId)

  const loadedRecords = useRecords(patientId)
  const { records, patientQuery, coveragesQuery } = loadedRecords
  const { isSaving, submit, eligibility, isOutdated, loadAgain } = useUpdateAndCheck({
    patientId,
    loadedRecords,
    hasStructuredPayers: structuredPayersEnabled,
    logEvent,
    notice,
  })
  const newestResponse = eligibility.responses?.[0]

  const coverageId = records?.coverage?.id?.value ?? undefined
  const cards = useCards({ patientId, client, coverageId, logEvent, notice })

  const { deployments, carrierOptions, queries: deploymentQueries } = useDeployments(newestResponse)

  const queries = [patientQuery, coveragesQuery, eligibility.query, ...deploymentQueries]
  const isLoading = patientQuery.loading || coveragesQuery.loading
  return (
    <>
      {/* Offers to retry failed queries, and also appears if the patient doesn't exist. */}
      <QueriesNotLoaded queries={queries} />
      <EditorNotice notice={notice} />
      {!records && isLoading && <LoadingBox />}
      {records && (
        <>
          {headerComponent}
          {isOutdated && <OutdatedNotice tryAgain={loadAgain} />}
          <View style={styles.page}>
            <EligibilityResponseTable
              eligibilityResponse={newestResponse}
              pollInProgress={isSaving || eligibility.status === 'pending'}
              deployments={deployments}
              images={cards.images}
              documentReferences={cards.references}
              imageUpdateInProgress={cards.isUpdating}
              onAddCard={file => void cards.addCard(file)}
              onRemoveCard={id => void cards.removeCard(id)}
            />
            <View style={styles.formAndHistory}>
              <View style={styles.warningsAndForm}>
                {records.coverage && (
                  <EligibilityWarningTable
                    eligibilityResponse={newestResponse}
                    patient={records.patient}
                    coverage={records.coverage}
                    // Also if the response is about an earlier insurance: only the differences tell staff that nobody has
                    // checked this one.
                    checkDiscrepancies={eligibility.status !== 'pending'}
                  />
                )}
                <CoverageInput
                  patient={records.patient}
                  coverage={records.coverage}
                  isLoading={isSaving}
                  onSubmit={submit}
                  isEaUser={isEnrollmentAdvisor}
                  structuredPayersOptions={carrierOptions}
                  structuredPayersEnabled={structuredPayersEnabled}
                />
              </View>
              <HistoricalEligibilityResponseTable
                eligibilityResponses={eligibility.responses}
                deployments={deployments}
              />
            </View>
          </View>
        </>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  // On a narrow page, the tables and the form are stacked.
  page: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 24 },
  formAndHistory: { flexGrow: 1, flexShrink: 1, flexBasis: '50%', minWidth: 280, gap: 32 },
  warningsAndForm: { gap: 24 },
})
