import { useQuery } from '@zelto/utils/graphql'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { useRef, useState } from 'react'
import { findCurrentCoverage } from '../../insurance/findCurrentCoverage'
import { GET_COVERAGES, GET_PATIENT } from '../patientCoverageQueries'
import { WITHOUT_DEDUPLICATION } from './withoutDeduplication'

export interface Records {
  patient: Patient
  /** The coverage that staff see and edit. Undefined for a patient without insurance. */
  coverage: Coverage | undefined
}

interface PatientResult {
  patient: Patient | null
}
interface CoveragesResult {
  coverages: Coverage[] | null
}

/** Returns undefined unless both queries have a result, and the patient exists. */
const readRecords = (
  patientResult: PatientResult | undefined,
  coveragesResult: CoveragesResult | undefined,
): Records | undefined =>
  patientResult?.patient && coveragesResult
    ? { patient: patientResult.patient, coverage: findCurrentCoverage(coveragesResult.coverages) }
    : undefined

/** Apollo's cache may be out of date, since colleagues edit the same records. */
const UNCACHED = { fetchPolicy: 'network-only', context: WITHOUT_DEDUPLICATION } as const

/**
 * Loads a patient and their insurance for the coverage editor. `records` are undefined until both are loaded. Later results are
 * only adopted through `reload`, and both together. Otherwise the form could get a mix of old and new records after a save.
 *
 * `patientId` must not change: render the editor with the id as its `key`.
 */
export const useRecords = (patientId: string) => {
  const options = { variables: { patientId }, ...UNCACHED }
  const patientQuery = useQuery<PatientResult>(GET_PATIENT, options)
  const coveragesQuery = useQuery<CoveragesResult>(GET_COVERAGES, options)

  const [records, setRecords] = useState<Records>()
  const initialRecords = records ? undefined : readRecords(patientQuery.data, coveragesQuery.data)
  if (initialRecords) setRecords(initialRecords)

  const [isStale, setStale] = useState(false)
  const reloadCount = useRef(0)
  const reload = async (): Promise<Records> => {
    const reloadNumber = ++reloadCount.current
    // If the new records can't be loaded, the current ones stay stale until another `reload` succeeds.
    setStale(true)
    // By default, Apollo cancels a request when its component disappears. `retain` keeps it running: a save that has several
    // steps needs the result even after staff have left the page.
    const [patientResult, coveragesResult] = await Promise.all([
      patientQuery.observable.refetch().retain(),
      coveragesQuery.observable.refetch().retain(),
    ])
    const latest = readRecords(patientResult.data, coveragesResult.data)
    if (!latest) throw new Error('The patient or the coverages are missing in the response')
    // A slow reload may end after a later one, which has loaded what was saved in the meantime.
    if (reloadNumber === reloadCount.current) {
      setRecords(latest)
      setStale(false)
    }
    return latest
  }

  return {
    patientQuery,
    coveragesQuery,
    records,
    /** Whether the last `reload` has failed or is still running. The stored records may then be newer than `records`. */
    isStale,
    /** Loads the records again. If that fails, the promise rejects, and `records` stay as they are. */
    reload,
  }
}
