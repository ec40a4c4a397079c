import { type Coverage } from '@zelto/wire/insurance'
import { useRef } from 'react'
import { findCurrentCoverage } from '../insurance/findCurrentCoverage'
import { isOlder } from '../insurance/recordTimes'
import { type CheckProps, type NewerProps } from './CheckProps'
import { type ChangeState, type CheckState, type Entry } from './checkState'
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
  { user, coverage }: CheckState,
  change: ChangeState,
  { organizationOf }: ReturnType<typeof useInsurers>,
) => {
  // Set while a change may have been stored whose answer got lost. Then nobody knows from which version of the record the
  // entry differs, and it is saved as it is.
  const isUserUncertain = useRef(false)
  const isCoverageUncertain = useRef(false)

  const patchUser = async (changes: object) => {
    isUserUncertain.current = true
    await logged(client.patch('/users/self', changes), 'error patching EP patient')
    isUserUncertain.current = false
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
    isCoverageUncertain.current = true
    const answer = await logged(call, failure)
    // The portal may answer without the record.
    const stored = isStored(answer) ? answer : await readCoverage()
    if (!isStored(stored)) throw new Error('The coverage was not stored')
    isCoverageUncertain.current = false
    change(before => ({ ...before, coverage: stored }))
  }
  const patchCoverage = (changed: Coverage) =>
    storeCoverage(client.patch('/coverage', changed), 'error patching coverage resource')

  return {
    saveUser: async (entry: Entry) => {
      const entered = user && enteredUser(entry)
      if (!entered) return
      const changes = isUserUncertain.current
        ? entered
        : mergeEntry({ base: user, mine: entered, theirs: await loadUser(client) })
      await patchUser(changes)
      change(before => ({ ...before, user: { ...before.user, ...changes } }))
    },

    saveCoverage: async (entry: Entry) => {
      const stored = await readCoverage()
      const isBaseKnown = isStored(coverage) && !isCoverageUncertain.current
      const values = isBaseKnown
        ? mergeEntry({ base: coverageValues(coverage), mine: entry, theirs: coverageValues(stored) })
        : entry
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
      return patchCoverage(enteredCoverage(stored, values, zeltoId, payor))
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
