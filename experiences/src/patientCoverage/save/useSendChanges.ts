import { stripTypename, useMutation } from '@zelto/utils/graphql'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { getEligibilityExclusion } from '../coverageReaders'
import { type CoverageValues, valuesOf } from '../form/coverageValues'
import { CREATE_COVERAGE, UPDATE_COVERAGE, UPDATE_PATIENT } from '../patientCoverageQueries'
import { type Records } from '../records/useRecords'
import { coverageChange, newCoverage, patientChange } from './changes'
import { coverageEvents, patientEvents } from './coverageEvents'

interface Options {
  patientId: string
  hasStructuredPayers: boolean
  logEvent: (name: string) => void
  /** Gives what is stored now. */
  reload: () => Promise<Records>
}

/**
 * What sends the form's values to the back end. The events tell what staff have changed in the form, whether or not that can be
 * stored.
 */
export const useSendChanges = ({ patientId, hasStructuredPayers, logEvent, reload }: Options) => {
  const [updatePatient] = useMutation(UPDATE_PATIENT)
  const [updateCoverage] = useMutation(UPDATE_COVERAGE)
  const [createCoverage] = useMutation(CREATE_COVERAGE)

  const sendPatient = async (patient: Patient, values: CoverageValues) => {
    patientEvents(patient, values).forEach(logEvent)
    await updatePatient({ variables: patientChange(patient, values, patientId) })
  }

  const changeCoverage = async (coverage: Coverage, values: CoverageValues) => {
    const change = coverageChange(coverage, values, patientId)
    coverageEvents(coverage, change).forEach(logEvent)
    await updateCoverage({
      variables: {
        // What goes back as it came has names of types in it, which the back end refuses.
        coverage: stripTypename(change),
        coverageId: coverage.id?.value,
        versionId: coverage.meta?.versionId?.value,
      },
    })
  }

  const addCoverage = async (values: CoverageValues) => {
    logEvent('Patient Coverage: User created new coverage')
    await createCoverage({ variables: newCoverage(values, patientId, hasStructuredPayers) })
    const { eligibilityExclusion } = values
    if (eligibilityExclusion === getEligibilityExclusion(undefined)) return
    // The call that creates a coverage takes no exclusion, so that follows as a change.
    const { patient, coverage } = await reload()
    if (!coverage) throw new Error('The new coverage did not come, so it has no exclusion')
    await changeCoverage(coverage, { ...valuesOf(patient, coverage), eligibilityExclusion })
  }

  return {
    sendPatient,
    sendCoverage: (coverage: Coverage | undefined, values: CoverageValues) =>
      coverage ? changeCoverage(coverage, values) : addCoverage(values),
  }
}
