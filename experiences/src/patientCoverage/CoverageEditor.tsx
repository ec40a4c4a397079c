import { messages } from '@zelto/translations/messages'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useQuery } from '@zelto/utils/graphql'
import { type SfDeployment, type SfDeploymentPayor } from '@zelto/wire/insurance'
import { useCallback, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { LoadingBox } from '../insurance/LoadingBox'
import { isOlder } from '../insurance/recordTimes'
import { QueriesNotLoaded } from '../staffViews/QueriesNotLoaded'
import { useCards } from './cards/useCards'
import { getCarrierDropdownOptions, getResponseDeployment } from './coverageReaders'
import { editorMessages } from './editorMessages'
import { EditorNotice } from './EditorNotice'
import { useResponses } from './eligibility/useResponses'
import { CoverageInput } from './form/CoverageInput'
import { type CoverageValues } from './form/coverageValues'
import { type PatientCoverageProps } from './PatientCoverage'
import { GET_DEPLOYMENTS, GET_DEPLOYMENTS_PAYERS } from './patientCoverageQueries'
import { useRecords } from './records/useRecords'
import { useSave } from './save/useSave'
import { EligibilityResponseTable } from './tables/EligibilityResponseTable'
import { EligibilityWarningTable } from './tables/EligibilityWarningTable'
import { HistoricalEligibilityResponseTable } from './tables/HistoricalEligibilityResponseTable'
import { useNotice } from './useNotice'

const styles = StyleSheet.create({
  // On a narrow page the tables stand below each other.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 24 },
  area: { flexGrow: 1, flexShrink: 1, flexBasis: '50%', minWidth: 280, gap: 32 },
  column: { gap: 24 },
})

const SUBMITTED = 'Patient Coverage: User clicked "Update and Check Eligibility"'

/** The editor for one patient. */
export const CoverageEditor = ({
  zeltoId,
  client,
  headerComponent,
  isEaUser,
  structuredPayersEnabled = false,
  sendAmplitudeLogEvent,
}: PatientCoverageProps) => {
  const notice = useNotice()
  const logEvent = (name: string) => sendAmplitudeLogEvent?.(name, null, null, zeltoId)
  const { patients, coverages, records, isStale, reload } = useRecords(zeltoId)
  const deploymentsQuery = useQuery<{ sfDeployments: SfDeployment[] | null }>(GET_DEPLOYMENTS)
  const payersQuery = useQuery<{ sfDeploymentsPayors: SfDeploymentPayor[] | null }>(GET_DEPLOYMENTS_PAYERS)
  const deployments = deploymentsQuery.data?.sfDeployments ?? undefined
  const payers = payersQuery.data?.sfDeploymentsPayors ?? undefined

  const cards = useCards({
    patientId: zeltoId,
    client,
    coverageId: records?.coverage?.id?.value ?? undefined,
    logEvent,
    notice,
  })
  const { isSaving, submitCoverageAndPatient } = useSave({
    patientId: zeltoId,
    records,
    isStale,
    reload,
    hasStructuredPayers: structuredPayersEnabled,
    logEvent,
    onFailure: () => notice.show(messages.apiError),
  })
  const insurer = useResponses({
    patientId: zeltoId,
    isSaving,
    onTimeout: () => notice.show(editorMessages.eligibilityResponseTimeout),
  })
  const newest = insurer.responses?.[0]
  const latestSubmit = useLatest((values: CoverageValues) => {
    if (isSaving) return false
    logEvent(SUBMITTED)
    notice.close()
    const responseBefore = newest
    return submitCoverageAndPatient(values, coverage => insurer.askAgain(coverage, responseBefore))
  })
  // Always the same function, so that the form isn't drawn again whenever answers come.
  const submit = useCallback((values: CoverageValues) => latestSubmit.current(values), [latestSubmit])
  const carriers = useMemo(
    () => getCarrierDropdownOptions(payers, getResponseDeployment(newest, deployments)),
    [payers, newest, deployments],
  )
  const queries = [patients, coverages, insurer.query, deploymentsQuery, payersQuery]
  return (
    <>
      {/* Also says so if there is no such patient. */}
      <QueriesNotLoaded queries={queries} />
      <EditorNotice notice={notice} />
      {records ? (
        <>
          {headerComponent}
          <View style={styles.row}>
            <EligibilityResponseTable
              eligibilityResponse={newest}
              pollInProgress={isSaving || insurer.status === 'waiting'}
              deployments={deployments}
              images={cards.images}
              documentReferences={cards.references}
              imageUpdateInProgress={cards.isUpdating}
              onAddCard={file => void cards.add(file)}
              onRemoveCard={id => void cards.remove(id)}
            />
            <View style={styles.area}>
              <View style={styles.column}>
                {records.coverage && (
                  <EligibilityWarningTable
                    eligibilityResponse={newest}
                    patient={records.patient}
                    coverage={records.coverage}
                    checkDiscrepancies={insurer.status === 'answered' && !isOlder(newest, records.coverage)}
                  />
                )}
                <CoverageInput
                  patient={records.patient}
                  coverage={records.coverage}
                  isLoading={isSaving}
                  onSubmit={submit}
                  isEaUser={isEaUser}
                  structuredPayersOptions={carriers}
                  structuredPayersEnabled={structuredPayersEnabled}
                />
              </View>
              <HistoricalEligibilityResponseTable
                eligibilityResponses={insurer.responses}
                deployments={deployments}
              />
            </View>
          </View>
        </>
      ) : (
        (patients.loading || coverages.loading) && <LoadingBox />
      )}
    </>
  )
}
