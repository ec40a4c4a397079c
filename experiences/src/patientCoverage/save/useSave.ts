import { trimTexts } from '@zelto/utils/texts'
import { type Coverage } from '@zelto/wire/insurance'
import { useState } from 'react'
import { type CoverageValues, mergeCoverage, valuesOf } from '../form/coverageValues'
import { type Records, type useRecords } from '../records/useRecords'
import { outcomeOf, type SentChanges } from './outcomeOf'
import { useSendChanges } from './useSendChanges'

interface Options extends Pick<ReturnType<typeof useRecords>, 'records' | 'isStale' | 'reload'> {
  patientId: string
  /** Whether staff choose the insurer from a list (`structuredPayersEnabled` of `PatientCoverage`). */
  hasStructuredPayers: boolean
  logEvent: (name: string) => void
  /** Called if the patient or the coverage couldn't be stored. */
  onFailure: () => void
}

/**
 * Called after a save if the back end asks the insurer about the stored data. `savedCoverage` is undefined if it couldn't be
 * loaded again.
 */
type OnInsurerAsked = (savedCoverage: Coverage | undefined) => void

const isFulfilled = (promise: Promise<unknown>) =>
  promise.then(
    () => true,
    () => false,
  )

/** Saves the coverage form: the patient and their insurance, each by a request of its own. */
export const useSave = ({ records, isStale, reload, onFailure, ...options }: Options) => {
  const { sendPatient, sendCoverage } = useSendChanges({ ...options, reload })
  const [isSaving, setSaving] = useState(false)

  /** Returns the stored records and the values to send, with what colleagues have changed while staff typed. */
  const mergeWithStored = async (shown: Records, typed: CoverageValues) => {
    // An update can use the records that are shown: if they are out of date, the back end refuses it. But a new coverage could
    // be created twice, so that needs the latest records.
    if (shown.coverage && !isStale) return { before: shown, values: typed }

    const stored = await reload()
    if (shown.coverage && shown.coverage.id?.value !== stored.coverage?.id?.value)
      throw new Error('Another coverage has taken the place of the one in the form')
    // `typed` is trimmed, so the base has to be, too. Otherwise a stored blank would look like a change by staff.
    const base = trimTexts(valuesOf(shown.patient, shown.coverage))
    const theirs = valuesOf(stored.patient, stored.coverage)
    return { before: stored, values: mergeCoverage({ base, mine: typed, theirs }) }
  }

  /** Loads the records after a save, and returns whether everything was stored. Never rejects. */
  const finishSave = async (changes: SentChanges, onInsurerAsked: OnInsurerAsked) => {
    const after = await reload().catch(() => undefined)
    const { isStored, isInsurerAsked } = outcomeOf(changes, after)
    setSaving(false)
    if (isInsurerAsked) onInsurerAsked(after?.coverage)
    if (!isStored) onFailure()
    return isStored
  }

  const save = async (shown: Records, typed: CoverageValues, onInsurerAsked: OnInsurerAsked) => {
    const { before, values } = await mergeWithStored(shown, typed)
    const [isPatientConfirmed, isCoverageConfirmed] = await Promise.all([
      isFulfilled(sendPatient(before.patient, values)),
      isFulfilled(sendCoverage(before.coverage, values)),
    ])

    const changes = { before, values, isPatientConfirmed, isCoverageConfirmed }
    const resultAfterReload = finishSave(changes, onInsurerAsked)
    // If both are confirmed, the form gets its result before the reload brings new records. Knowing that its text is saved, it
    // then shows these records. Otherwise it would take its text for an unsaved change, and keep it.
    const isConfirmed = isPatientConfirmed && isCoverageConfirmed
    return isConfirmed || resultAfterReload
  }

  /** Saves the form's values, and returns whether everything was stored. */
  const submitCoverageAndPatient = async (typed: CoverageValues, onInsurerAsked: OnInsurerAsked) => {
    if (!records) return false
    setSaving(true)
    try {
      return await save(records, typed, onInsurerAsked)
    } catch {
      // Only `mergeWithStored` can fail here, so nothing was sent.
      setSaving(false)
      onFailure()
      return false
    }
  }

  return {
    /** Stays true until the records are loaded again, because the next save needs their new versions. */
    isSaving,
    submitCoverageAndPatient,
  }
}
