import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage } from '@zelto/wire/insurance'
import { useRef } from 'react'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { isOlder } from '../insurance/recordTimes'
import { type CheckProps, type NewerProps } from './CheckProps'
import { type Check, type Entry } from './checkState'
import { coverageValues } from './entryValues'
import { type Discrepancies } from './getDiscrepancies'
import { loadCoverages, loadUser } from './loaders'
import { mergeEntry } from './mergeEntry'
import { getPlanName, isStored } from './readers'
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
import { type useInsurers } from './useInsurers'

/** Rejects as the call does, once the failure is in the log. */
const logged = async <Answer>(call: Promise<Answer>, failure: string) => {
  try {
    return await call
  } catch (error) {
    console.log(error, failure)
    throw error
  }
}

/** What the check saves. Each save reads first what is stored now, and rejects if it couldn't store its own. */
export const useSaves = (
  { client, zeltoId, epLocation, structuredPayersEnabled, trackGenericEvent }: CheckProps & NewerProps,
  { state, change }: Check,
  { organizationOf }: ReturnType<typeof useInsurers>,
) => {
  const { user, coverage } = state
  // Set while a change is on its way, and after its answer got lost. As it may have been stored then, nobody can tell what of
  // the next entry is new, so the whole entry counts.
  const isUserInDoubt = useRef(false)
  const isCoverageInDoubt = useRef(false)

  const patchUser = async (changes: ApplicantUser) => {
    isUserInDoubt.current = true
    await logged(client.patch('/users/self', changes), 'error patching EP patient')
    isUserInDoubt.current = false
  }

  /** The coverage as it is stored now. Gives an empty record if there is none. */
  const readCoverage = async () => {
    const coverages = await loadCoverages(client)
    const isSameRecord = ({ id }: Coverage) => id?.value === coverage.id?.value
    const stored = coverages.find(isSameRecord) ?? findCurrentCoverage(coverages)
    if (!stored && isStored(coverage)) throw new Error('The coverage is not in the list')
    return stored ?? {}
  }
  const storeCoverage = async (call: Promise<Coverage>, failure: string) => {
    isCoverageInDoubt.current = true
    const answer = await logged(call, failure)
    // The portal may answer without the record.
    const stored = isStored(answer) ? answer : await readCoverage()
    if (!isStored(stored)) throw new Error('The coverage was not stored')
    isCoverageInDoubt.current = false
    change(before => ({ ...before, coverage: stored }))
  }
  const patchCoverage = (changed: Coverage) =>
    storeCoverage(client.patch('/coverage', changed), 'error patching coverage resource')

  return {
    saveUser: async (entry: Entry) => {
      const mine = user && enteredUser(entry)
      if (!mine) return
      const merge = async () => mergeEntry({ base: user, mine, theirs: await loadUser(client) })
      const changes = isUserInDoubt.current ? mine : await merge()
      await patchUser(changes)
      change(before => ({ ...before, user: { ...before.user, ...changes } }))
    },

    saveCoverage: async (entry: Entry) => {
      const stored = await readCoverage()
      const merge = () =>
        mergeEntry({ base: coverageValues(coverage), mine: entry, theirs: coverageValues(stored) })
      const values = isStored(coverage) && !isCoverageInDoubt.current ? merge() : entry
      const { plan } = values
      const organizationId = organizationOf(plan)
      if (organizationId) trackGenericEvent?.('Apply HH Insurance Structured Payer Selected')
      if (!isStored(stored)) {
        const call = client.post('/coverage', newCoverage(values, organizationId))
        return storeCoverage(call, 'error creating coverage resource')
      }
      // Staff may have chosen another organization for the same plan.
      const hasPayor = plan === getPlanName(stored) && !!stored.payor?.[0]?.uri?.value
      const payor = structuredPayersEnabled && !hasPayor ? payorOf(plan, organizationId) : undefined
      return patchCoverage(enteredCoverage(stored, values, { zeltoId, payor }))
    },

    saveConsent: async ({ aobAccepted }: Entry) => {
      if (!aobAccepted) return
      const call = client.patch('/applicant_tasks/rovivi_history', consent(epLocation))
      await logged(call, 'error patching the consent')
    },

    /** Takes over what the insurer has on file. */
    saveCorrections: async (discrepancies: Discrepancies) => {
      const person = correctedUser(discrepancies)
      if (person) await patchUser(person)
      const corrected = correctedCoverage(coverage, discrepancies, zeltoId)
      // A coverage that was changed since isn't the one that the insurer speaks of, or has the corrections already.
      if (corrected && !isOlder(coverage, await readCoverage())) await patchCoverage(corrected)
    },

    saveImages: (front: File, back?: File): Promise<unknown> =>
      client.post('/document_reference', cardImages(front, back, coverage)),
  }
}
