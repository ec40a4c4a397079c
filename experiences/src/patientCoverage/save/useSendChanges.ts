import { stripTypename, useMutation } from '@zelto/utils/graphql'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { type CoverageValues, valuesOf } from '../form/coverageValues'
import { CREATE_COVERAGE, UPDATE_COVERAGE, UPDATE_PATIENT } from '../patientCoverageQueries'
import { NO_EXCLUSION } from '../readers/coverageReaders'
import { type Records } from '../records/useRecords'
import { coverageEvents, patientEvents } from './coverageEvents'
import { toCoverageUpdate } from './coverageUpdate'
import { toNewCoverage } from './newCoverage'
import { toPatientUpdate } from './patientUpdate'

interface Options {
  patientId: string
  /** Whether staff choose the insurer from a list (`structuredPayersEnabled` of `PatientCoverage`). */
  hasStructuredPayers: boolean
  logEvent: (name: string) => void
  /** Loads the stored records. */
  reload: () => Promise<Records>
}

/**
 * Returns functions that send the form's values to the back end. They reject if a change isn't confirmed. Before each request
 * they log which fields staff have changed.
 */
export const useSendChanges = ({ patientId, hasStructuredPayers, logEvent, reload }: Options) => {
  const [updatePatient] = useMutation(UPDATE_PATIENT)
  const [updateCoverage] = useMutation(UPDATE_COVERAGE)
  const [createCoverage] = useMutation(CREATE_COVERAGE)

  const sendPatient = async (patient: Patient, values: CoverageValues) => {
    patientEvents(patient, values).forEach(logEvent)
    await updatePatient({ variables: toPatientUpdate(patient, values, patientId) })
  }

  const sendCoverageUpdate = async (coverage: Coverage, values: CoverageValues) => {
    const update = toCoverageUpdate(coverage, values, patientId)
    coverageEvents(coverage, update).forEach(logEvent)
    await updateCoverage({
      variables: {
        // Apollo adds `__typename` to all records that it loads. The back end refuses it in an update.
        coverage: stripTypename(update),
        coverageId: coverage.id?.value,
        versionId: coverage.meta?.versionId?.value,
      },
    })
  }

  const sendNewCoverage = async (values: CoverageValues) => {
    logEvent('Patient Coverage: User created new coverage')
    await createCoverage({ variables: toNewCoverage(values, { patientId, hasStructuredPayers }) })

    const { eligibilityExclusion } = values
    if (eligibilityExclusion === NO_EXCLUSION) return
    // A new coverage can't be created with an exclusion, so that is sent as an update. If this fails, the coverage exists
    // already. The next save can't create a second one: `useSave` loads the stored coverage before it creates any.
    const { patient, coverage } = await reload()
    if (!coverage) throw new Error('The new coverage is missing in the response, so it has no exclusion')
    await sendCoverageUpdate(coverage, { ...valuesOf({ patient, coverage }), eligibilityExclusion })
  }

  const sendCoverage = (coverage: Coverage | undefined, values: CoverageValues) =>
    coverage ? sendCoverageUpdate(coverage, values) : sendNewCoverage(values)

  return { sendPatient, sendCoverage }
}
