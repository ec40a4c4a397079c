import { type Coverage } from '@zelto/wire/insurance'
import { useState } from 'react'
import { type CoverageValues, mergeCoverage, valuesOf } from '../form/coverageValues'
import { type Records, type useRecords } from '../records/useRecords'
import { outcomeOf } from './outcomeOf'
import { useSendChanges } from './useSendChanges'

interface Options extends Pick<ReturnType<typeof useRecords>, 'records' | 'isStale' | 'reload'> {
  patientId: string
  hasStructuredPayers: boolean
  logEvent: (name: string) => void
  /** Called if not everything could be stored. */
  onFailure: () => void
}

/** Called if the insurer is asked about what was stored. `coverage` is unset if that couldn't be loaded. */
type OnInsurerAsked = (coverage: Coverage | undefined) => void

const succeeds = (call: Promise<unknown>) =>
  call.then(
    () => true,
    () => false,
  )

/** Saves what staff have corrected: merges it with what is stored, sends it, and loads what is stored then. */
export const useSave = ({ records, isStale, reload, onFailure, ...options }: Options) => {
  const { sendPatient, sendCoverage } = useSendChanges({ ...options, reload })
  const [isSaving, setSaving] = useState(false)

  /** The back end refuses to change a record that isn't the newest version, but it would add a second coverage. */
  const merge = async (shown: Records, typed: CoverageValues) => {
    if (shown.coverage && !isStale) return { before: shown, values: typed }
    const stored = await reload()
    if (shown.coverage && shown.coverage.id?.value !== stored.coverage?.id?.value)
      throw new Error('Another coverage counts now')
    const base = valuesOf(shown.patient, shown.coverage)
    const theirs = valuesOf(stored.patient, stored.coverage)
    return { before: stored, values: mergeCoverage({ base, mine: typed, theirs }) }
  }

  /** Gives whether everything was stored. */
  const save = async (shown: Records, typed: CoverageValues, onInsurerAsked: OnInsurerAsked) => {
    const { before, values } = await merge(shown, typed)
    const [isPatientConfirmed, isCoverageConfirmed] = await Promise.all([
      succeeds(sendPatient(before.patient, values)),
      succeeds(sendCoverage(before.coverage, values)),
    ])

    const loadOutcome = async () => {
      const now = await reload().catch(() => undefined)
      const change = { before, values, isPatientConfirmed, isCoverageConfirmed }
      const { isStored, isInsurerAsked } = outcomeOf(change, now)
      setSaving(false)
      if (isInsurerAsked) onInsurerAsked(now?.coverage)
      if (!isStored) onFailure()
      return isStored
    }
    const outcome = loadOutcome()
    // What the back end has confirmed is stored, whatever comes back. The form is told before that: the records come without
    // the blanks that somebody has typed, which would look like a colleague's change.
    if (isPatientConfirmed && isCoverageConfirmed) return true
    return outcome
  }

  return {
    /** Until the stored records have come back: the next save needs their versions. */
    isSaving,
    /** Gives whether everything was stored. */
    submitCoverageAndPatient: async (typed: CoverageValues, onInsurerAsked: OnInsurerAsked) => {
      if (!records) return false
      setSaving(true)
      try {
        return await save(records, typed, onInsurerAsked)
      } catch {
        // Nothing was sent.
        setSaving(false)
        onFailure()
        return false
      }
    },
  }
}
