import { useQuery } from '@zelto/utils/graphql'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { useState } from 'react'
import { findCurrentCoverage } from '../../insurance/findCurrentCoverage'
import { GET_COVERAGES, GET_PATIENT } from '../patientCoverageQueries'
import { ALWAYS_ASKED } from './alwaysAsked'

export interface Records {
  patient: Patient
  /** The one that counts. Somebody may have none. */
  coverage: Coverage | undefined
}

const readRecords = (
  one: { patient: Patient | null } | undefined,
  all: { coverages: Coverage[] | null } | undefined,
): Records | undefined =>
  one?.patient && all ? { patient: one.patient, coverage: findCurrentCoverage(all.coverages) } : undefined

/** Whatever is known from an earlier visit, a colleague may have changed since. */
const FETCHING = { fetchPolicy: 'network-only', context: ALWAYS_ASKED } as const

/**
 * The patient and the insurance. `records` are there once both are loaded, and stay when a later load fails. They change only
 * together: one that is new beside one from before a save would undo in the form what was saved.
 */
export const useRecords = (patientId: string) => {
  const options = { variables: { patientId }, ...FETCHING }
  const patients = useQuery<{ patient: Patient | null }>(GET_PATIENT, options)
  const coverages = useQuery<{ coverages: Coverage[] | null }>(GET_COVERAGES, options)
  const [records, setRecords] = useState<Records>()
  const loaded = readRecords(patients.data, coverages.data)
  if (!records && loaded) setRecords(loaded)
  return {
    patients,
    coverages,
    records,
    /** Whether they may have changed since, because the latest load has failed. */
    isStale: !!(patients.error || coverages.error),
    /** Rejects if one of them can't be loaded. */
    reload: async (): Promise<Records> => {
      // They are loaded to the end even if the editor goes away: a save may need them.
      const [one, all] = await Promise.all([
        patients.observable.refetch().retain(),
        coverages.observable.refetch().retain(),
      ])
      const stored = readRecords(one.data, all.data)
      if (!stored) throw new Error('The records did not come')
      setRecords(stored)
      return stored
    },
  }
}
