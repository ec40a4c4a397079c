import { isDeepEqual } from '@zelto/utils/values'
import { type Coverage } from '@zelto/wire/insurance'
import { useRef } from 'react'
import { toComparableMemberId } from '../insurance/toComparableMemberId'
import { type CheckOptions } from './CheckProps'
import { type CheckStore, type Entry, type Stage } from './checkState'
import { coverageValues } from './entryValues'
import { type Discrepancies } from './getDiscrepancies'
import { loadStoredCoverage } from './loadStoredCoverage'
import { logged } from './logged'
import { mergeEntry } from './mergeEntry'
import { getMemberId, isStored } from './readers'
import { changedPayor, correctedCoverage, enteredCoverage, newCoverage } from './requests'
import { useSaveTracker } from './useSaveTracker'

export interface CoverageSaveOptions extends CheckStore {
  /** Finds the id of an insurer's organization in the programme's records. */
  organizationOf: (insurerName: string) => string | undefined
}

/** Saves the applicant's insurance. Staff may have changed it since the form started, so each save loads it again first. */
export const useSaveCoverage = (
  { client, zeltoId, structuredPayersEnabled, trackGenericEvent }: CheckOptions,
  { state, setState, organizationOf }: CoverageSaveOptions,
) => {
  /** The insurance with which the form has started. An empty record if there was none. */
  const { coverage: shownCoverage } = state
  /** What the applicant had entered when the insurance was last saved, and in which form. */
  const lastSaved = useRef<{ form: Stage; entry: Entry }>(undefined)
  const { isLastSaveUncertain, trackSave } = useSaveTracker()

  const send = (request: Promise<Coverage>, logText: string) =>
    trackSave(async () => {
      const reply = await logged(request, logText)
      // The portal may reply without the record.
      const coverage = isStored(reply) ? reply : await loadStoredCoverage(client, shownCoverage)
      if (!isStored(coverage)) throw new Error('The coverage was not stored')
      setState(before => ({ ...before, coverage }))
    })

  const create = (body: FormData) => send(client.post('/coverage', body), 'error creating coverage resource')
  const replace = (changed: Coverage) =>
    send(client.patch('/coverage', changed), 'error patching coverage resource')

  /** Keeps what staff have changed since the form started, in fields that the applicant hasn't changed. */
  const mergeWithStored = (entry: Entry, stored: Coverage): Entry => {
    // Since an empty form was opened, staff may have stored an insurance. The group of another one doesn't belong to this one.
    const isSameInsurance =
      toComparableMemberId(entry.subscriberId) === toComparableMemberId(getMemberId(stored))
    if (!isStored(shownCoverage) && !isSameInsurance) return entry
    // A save without a reply may have stored its values all the same. They would look like changes by staff.
    if (isLastSaveUncertain()) return entry
    // The insurance as the form has shown it. If the consent couldn't be saved after the insurance, the same form is shown again
    // as it was entered (`state.entry`), without what staff have changed in `state.coverage`.
    const isShownAgain = state.entry && lastSaved.current?.form === state.stage
    const base = isShownAgain ? lastSaved.current!.entry : coverageValues(shownCoverage)
    return mergeEntry({ base, mine: entry, theirs: coverageValues(stored) })
  }

  return {
    /** Saves the insurance of a submitted form: changes the stored one, or creates one if there is none. */
    saveCoverage: async (entry: Entry) => {
      const stored = await loadStoredCoverage(client, shownCoverage)
      const values = mergeWithStored(entry, stored)
      const { plan } = values
      const organizationId = organizationOf(plan)
      if (organizationId) trackGenericEvent?.('Apply HH Insurance Structured Payer Selected')
      const payor = structuredPayersEnabled ? changedPayor(stored, plan, organizationId) : undefined
      await (isStored(stored)
        ? replace(enteredCoverage(stored, values, { zeltoId, payor }))
        : create(newCoverage(values, organizationId)))
      lastSaved.current = { form: state.stage, entry }
    },

    /**
     * Saves the insurer's plan, group and member id, where they differ. If staff have changed the insurance since the
     * insurer checked it, their data are newer: they stay, and the applicant continues as after a save.
     */
    correctCoverage: async (discrepancies: Discrepancies) => {
      const correct = (coverage: Coverage) => correctedCoverage(coverage, discrepancies, zeltoId)
      if (!correct(shownCoverage)) return

      const stored = await loadStoredCoverage(client, shownCoverage)
      // The time of the record says nothing: it also changes when staff only ask the insurer again.
      const isChangedByStaff = !isDeepEqual(coverageValues(stored), coverageValues(shownCoverage))
      const corrected = isChangedByStaff ? undefined : correct(stored)
      if (corrected) await replace(corrected)
    },
  }
}
