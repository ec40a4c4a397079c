import { type Coverage } from '@zelto/wire/insurance'
import { useRef } from 'react'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { type CheckProps, type NewerProps } from './CheckProps'
import { COVERAGE_ENDPOINT, DOCUMENT_REFERENCE_ENDPOINT, ROVIVI_HISTORY_ENDPOINT } from './constants'
import { type CoverageValues, type EntryValues } from './entryValues'
import { type Discrepancies } from './getDiscrepancies'
import { fetchCoverages } from './loaders'
import { getOrganizationIdByName, isStored } from './readers'
import {
  cardImages,
  consent,
  correctedCoverage,
  correctedUser,
  enteredCoverage,
  enteredUser,
  newCoverage,
  payorOf,
} from './requests'
import { type useRecords } from './useRecords'
import { type Version } from './versions'

/** Rejects as the call does, once the failure is in the log. */
const logged = async <Answer>(call: Promise<Answer>, failure: string) => {
  try {
    return await call
  } catch (error) {
    console.log(error, failure)
    throw error
  }
}

/** The record in the answer to a save. Without one nobody knows what was stored. */
const storedIn = async (answer: Promise<Coverage>) => {
  const coverage = await answer
  if (!isStored(coverage)) throw new Error(`${COVERAGE_ENDPOINT}: not readable`)
  return coverage
}

/** What the check sends. Each of them rejects if it wasn't stored. */
export const useSaves = (
  { client, zeltoId, epLocation, structuredPayersEnabled, trackGenericEvent }: CheckProps & NewerProps,
  { user, coverage, hold, payors }: ReturnType<typeof useRecords>,
  { isSame }: Version,
) => {
  /** Set when a new coverage may have been stored although its answer got lost. */
  const isListOutdated = useRef(false)

  const patchUser = async (changes: object | undefined) => {
    if (changes) await logged(client.patch('/users/self', changes), 'error patching EP patient')
  }
  const patchCoverage = async (changed: Coverage) => {
    const answer = storedIn(client.patch(COVERAGE_ENDPOINT, changed))
    const stored = await logged(answer, 'error patching coverage resource')
    hold(stored)
    return stored
  }
  const createCoverage = async (form: FormData) => {
    isListOutdated.current = true
    const answer = storedIn(client.post(COVERAGE_ENDPOINT, form))
    const stored = await logged(answer, 'error creating coverage resource')
    isListOutdated.current = false
    hold(stored)
    return stored
  }
  /** The held coverage, or the one that was stored without an answer. */
  const findCoverage = async () => {
    if (!isListOutdated.current) return coverage
    const list = await new Promise<Coverage[]>((resolve, reject) => {
      // Without an answer it ends all the same.
      void fetchCoverages(client, resolve).then(reject)
    })
    isListOutdated.current = false
    return findCurrentCoverage(list) ?? coverage
  }

  return {
    saveUser: async (values: Partial<EntryValues>) => {
      if (user) await patchUser(enteredUser(values))
    },
    /** Gives the stored record. */
    saveCoverage: async (values: CoverageValues) => {
      const { plan } = values
      const organizationId = structuredPayersEnabled
        ? getOrganizationIdByName(payors, plan, isSame)
        : undefined
      if (organizationId) trackGenericEvent?.('Apply HH Insurance Structured Payer Selected')
      const held = await findCoverage()
      if (!isStored(held)) return createCoverage(newCoverage(values, organizationId))
      const payor = structuredPayersEnabled ? payorOf(plan, organizationId) : undefined
      return patchCoverage(enteredCoverage(held, values, zeltoId, payor))
    },
    saveConsent: async ({ aobAccepted }: CoverageValues) => {
      if (aobAccepted)
        await logged(client.patch(ROVIVI_HISTORY_ENDPOINT, consent(epLocation)), 'error patching the consent')
    },
    saveCorrections: async (discrepancies: Discrepancies) => {
      await patchUser(correctedUser(discrepancies))
      const corrected = correctedCoverage(coverage, discrepancies, zeltoId)
      if (corrected) await patchCoverage(corrected)
    },
    saveImages: (front: File, back?: File): Promise<unknown> =>
      client.post(DOCUMENT_REFERENCE_ENDPOINT, cardImages(front, back, coverage)),
  }
}
