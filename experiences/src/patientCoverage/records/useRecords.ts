import { useQuery } from '@zelto/utils/graphql'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { useState } from 'react'
import { findCurrentCoverage } from '../../insurance/findCurrentCoverage'
import { GET_COVERAGES, GET_PATIENT } from '../patientCoverageQueries'
import { ALWAYS_SENT } from './alwaysSent'

export interface Records {
  patient: Patient
  /** The one that counts. Somebody may have none. */
  coverage: Coverage | undefined
}

interface PatientAnswer {
  patient: Patient | null
}
interface CoveragesAnswer {
  coverages: Coverage[] | null
}

/** Gives nothing until both answers are there. */
const readRecords = (one: PatientAnswer | undefined, all: CoveragesAnswer | undefined): Records | undefined =>
  one?.patient && all ? { patient: one.patient, coverage: findCurrentCoverage(all.coverages) } : undefined

/** The client also keeps what it has loaded earlier. A colleague may have changed that since. */
const FETCHING = { fetchPolicy: 'network-only', context: ALWAYS_SENT } as const

/**
 * One patient and their insurance: the editor begins anew for another patient. `records` are there once both are loaded. After
 * that only `reload` replaces them, both at once: if one of them still were as before a save, the form would show that again.
 */
export const useRecords = (patientId: string) => {
  const options = { variables: { patientId }, ...FETCHING }
  const patients = useQuery<PatientAnswer>(GET_PATIENT, options)
  const coverages = useQuery<CoveragesAnswer>(GET_COVERAGES, options)
  const [records, setRecords] = useState<Records>()
  const firstLoaded = records ? undefined : readRecords(patients.data, coverages.data)
  if (firstLoaded) setRecords(firstLoaded)
  return {
    patients,
    coverages,
    records,
    /** Whether the latest `reload` has failed. Then something else may be stored than `records`. */
    isStale: !!(patients.error || coverages.error),
    /** Rejects if one of them can't be loaded. Then `records` stay as they are. */
    reload: async (): Promise<Records> => {
      // A save may need them to its end, so they are also loaded if the editor goes away meanwhile.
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
