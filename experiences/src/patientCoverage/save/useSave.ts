import { trimTexts } from '@zelto/utils/texts'
import { type Coverage } from '@zelto/wire/insurance'
import { useState } from 'react'
import { type CoverageValues, mergeCoverage, valuesOf } from '../form/coverageValues'
import { type Records, type useRecords } from '../records/useRecords'
import { type Change, outcomeOf } from './outcomeOf'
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

/** Whether the back end has confirmed a change. */
const succeeds = (call: Promise<unknown>) =>
  call.then(
    () => true,
    () => false,
  )

/** Saves what staff have corrected. */
export const useSave = ({ records, isStale, reload, onFailure, ...options }: Options) => {
  const { sendPatient, sendCoverage } = useSendChanges({ ...options, reload })
  const [isSaving, setSaving] = useState(false)

  /** Gives the stored records, and what they are to become. Colleagues may have changed them while somebody typed. */
  const merge = async (shown: Records, typed: CoverageValues) => {
    // The back end refuses to change a record that isn't the newest version. But it would add a second coverage.
    if (shown.coverage && !isStale) return { before: shown, values: typed }
    const stored = await reload()
    if (shown.coverage && shown.coverage.id?.value !== stored.coverage?.id?.value)
      throw new Error('Another coverage counts now')
    // The form gives its texts without blanks at their ends. That alone is no change.
    const base = trimTexts(valuesOf(shown.patient, shown.coverage))
    const theirs = valuesOf(stored.patient, stored.coverage)
    return { before: stored, values: mergeCoverage({ base, mine: typed, theirs }) }
  }

  /** Loads the records after a save. They show what was stored if an answer got lost. */
  const finish = async (change: Change, onInsurerAsked: OnInsurerAsked) => {
    const now = await reload().catch(() => undefined)
    const { isStored, isInsurerAsked } = outcomeOf(change, now)
    setSaving(false)
    if (isInsurerAsked) onInsurerAsked(now?.coverage)
    if (!isStored) onFailure()
    return isStored
  }

  const save = async (shown: Records, typed: CoverageValues, onInsurerAsked: OnInsurerAsked) => {
    const { before, values } = await merge(shown, typed)
    const [isPatientConfirmed, isCoverageConfirmed] = await Promise.all([
      succeeds(sendPatient(before.patient, values)),
      succeeds(sendCoverage(before.coverage, values)),
    ])

    const isStored = finish({ before, values, isPatientConfirmed, isCoverageConfirmed }, onInsurerAsked)
    // With both confirmations, the answer needn't wait for the records.
    return isPatientConfirmed && isCoverageConfirmed ? true : isStored
  }

  return {
    /** Until the stored records have come back: the next save needs their versions. */
    isSaving,
    /** Gives whether everything was stored, as soon as that is known: the form hears it before it gets the new records. */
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
