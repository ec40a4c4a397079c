import { type Coverage } from '@zelto/wire/insurance'
import { useRef } from 'react'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { isOlder } from '../insurance/recordTimes'
import { type CheckProps } from './CheckProps'
import { type CheckStore, type Entry } from './checkState'
import { coverageValues } from './entryValues'
import { type Discrepancies } from './getDiscrepancies'
import { loadCoverages } from './loaders'
import { logged } from './logged'
import { mergeEntry } from './mergeEntry'
import { getPlanName, isStored } from './readers'
import { correctedCoverage, enteredCoverage, newCoverage, payorOf } from './requests'

export interface CoverageSaveOptions extends CheckStore {
  /** Finds the id of an insurer's organization in the programme's records. */
  organizationOf: (insurerName: string) => string | undefined
}

/** Saves the applicant's insurance. Staff may have changed it since the form started, so each save loads it again first. */
export const useSaveCoverage = (
  { client, zeltoId, structuredPayersEnabled, trackGenericEvent }: CheckProps,
  { state, setState, organizationOf }: CoverageSaveOptions,
) => {
  /** The insurance as the forms have shown it. An empty record if there was none. */
  const { coverage: shownCoverage } = state
  /**
   * True from the start of a request until it succeeds. After a failure, the portal may have saved the data anyway, and only
   * its reply was lost.
   */
  const isLastSaveUncertain = useRef(false)

  /** Resolves with an empty record if there is no insurance. */
  const loadStoredCoverage = async (): Promise<Coverage> => {
    const coverages = await loadCoverages(client)
    const sameRecord = coverages.find(({ id }) => id?.value === shownCoverage.id?.value)
    const stored = sameRecord ?? findCurrentCoverage(coverages)
    // The check has shown a stored insurance, so the list must be incomplete. A save would create a second record.
    if (!stored && isStored(shownCoverage)) throw new Error('The coverage is not in the list')
    return stored ?? {}
  }

  const send = async (request: Promise<Coverage>, logText: string) => {
    isLastSaveUncertain.current = true
    const reply = await logged(request, logText)
    // The portal may reply without the record.
    const saved = isStored(reply) ? reply : await loadStoredCoverage()
    if (!isStored(saved)) throw new Error('The coverage was not stored')
    isLastSaveUncertain.current = false
    setState(before => ({ ...before, coverage: saved }))
  }

  const create = (body: FormData) => send(client.post('/coverage', body), 'error creating coverage resource')
  const replace = (changed: Coverage) =>
    send(client.patch('/coverage', changed), 'error patching coverage resource')

  /** Keeps what staff have changed since the form started, in fields that the applicant hasn't changed. */
  const mergeWithStored = (entry: Entry, stored: Coverage): Entry => {
    // When the form started, there was no insurance yet.
    if (!isStored(shownCoverage)) return entry
    // After an uncertain save, nobody can tell whether a difference comes from that save or from staff. So nothing is merged.
    if (isLastSaveUncertain.current) return entry
    return mergeEntry({ base: coverageValues(shownCoverage), mine: entry, theirs: coverageValues(stored) })
  }

  return {
    saveCoverage: async (entry: Entry) => {
      const stored = await loadStoredCoverage()
      const values = mergeWithStored(entry, stored)
      const { plan } = values
      const organizationId = organizationOf(plan)
      if (organizationId) trackGenericEvent?.('Apply HH Insurance Structured Payer Selected')
      if (!isStored(stored)) return create(newCoverage(values, organizationId))

      // For the same plan, the payor stays: staff may have chosen another organization for it.
      const keepsPayor = plan === getPlanName(stored) && !!stored.payor?.[0]?.uri?.value
      const payor = structuredPayersEnabled && !keepsPayor ? payorOf(plan, organizationId) : undefined
      return replace(enteredCoverage(stored, values, { zeltoId, payor }))
    },

    /** Saves the insurer's plan, group and member id, where they differ. */
    correctCoverage: async (discrepancies: Discrepancies) => {
      const corrected = correctedCoverage(shownCoverage, discrepancies, zeltoId)
      if (!corrected) return
      // If somebody has changed the insurance since it was checked, the insurer's data are about an older version of it.
      if (isOlder(shownCoverage, await loadStoredCoverage())) return
      await replace(corrected)
    },
  }
}
