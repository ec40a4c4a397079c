import { type Coverage } from '@zelto/wire/insurance'
import { useRef } from 'react'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { isOlder } from '../insurance/recordTimes'
import { type CheckProps, type NewerProps } from './CheckProps'
import { type Check, type Entry } from './checkState'
import { coverageValues } from './entryValues'
import { type Discrepancies } from './getDiscrepancies'
import { loadCoverages } from './loaders'
import { logged } from './logged'
import { mergeEntry } from './mergeEntry'
import { getPlanName, isStored } from './readers'
import { correctedCoverage, enteredCoverage, newCoverage, payorOf } from './requests'
import { type useInsurers } from './useInsurers'

/** Saves the applicant's insurance. */
export const useSaveCoverage = (
  { client, zeltoId, structuredPayersEnabled, trackGenericEvent }: CheckProps & NewerProps,
  { state, change }: Check,
  { organizationOf }: ReturnType<typeof useInsurers>,
) => {
  const { coverage } = state
  /** Whether the portal hasn't confirmed the last save. It may have stored that all the same. */
  const isUnconfirmed = useRef(false)

  /** The coverage as it is stored now. Gives an empty record if there is none. */
  const readStored = async () => {
    const coverages = await loadCoverages(client)
    const isSameRecord = ({ id }: Coverage) => id?.value === coverage.id?.value
    const stored = coverages.find(isSameRecord) ?? findCurrentCoverage(coverages)
    if (!stored && isStored(coverage)) throw new Error('The coverage is not in the list')
    return stored ?? {}
  }

  const send = async (call: Promise<Coverage>, failure: string) => {
    isUnconfirmed.current = true
    const answer = await logged(call, failure)
    // The portal may answer without the record.
    const stored = isStored(answer) ? answer : await readStored()
    if (!isStored(stored)) throw new Error('The coverage was not stored')
    isUnconfirmed.current = false
    change(before => ({ ...before, coverage: stored }))
  }
  const add = (created: FormData) =>
    send(client.post('/coverage', created), 'error creating coverage resource')
  const replace = (changed: Coverage) =>
    send(client.patch('/coverage', changed), 'error patching coverage resource')

  /** Keeps what staff have changed meanwhile, where the applicant has changed nothing. */
  const merge = (entry: Entry, stored: Coverage): Entry => {
    // What is stored may come from the unconfirmed save or from staff. Nobody can tell, so the whole entry counts.
    if (isUnconfirmed.current || !isStored(coverage)) return entry
    return mergeEntry({ base: coverageValues(coverage), mine: entry, theirs: coverageValues(stored) })
  }

  return {
    saveCoverage: async (entry: Entry) => {
      const stored = await readStored()
      const values = merge(entry, stored)
      const { plan } = values
      const organizationId = organizationOf(plan)
      if (organizationId) trackGenericEvent?.('Apply HH Insurance Structured Payer Selected')
      if (!isStored(stored)) return add(newCoverage(values, organizationId))

      // Staff may have chosen another organization for the same plan.
      const hasPayor = plan === getPlanName(stored) && !!stored.payor?.[0]?.uri?.value
      const payor = structuredPayersEnabled && !hasPayor ? payorOf(plan, organizationId) : undefined
      return replace(enteredCoverage(stored, values, { zeltoId, payor }))
    },

    /** Takes over what the insurer has on file. */
    correctCoverage: async (discrepancies: Discrepancies) => {
      const corrected = correctedCoverage(coverage, discrepancies, zeltoId)
      if (!corrected) return
      // A coverage that was changed since isn't the one that the insurer speaks of, or has the corrections already.
      if (isOlder(coverage, await readStored())) return
      await replace(corrected)
    },
  }
}
