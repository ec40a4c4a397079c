import { type Coverage } from '@zelto/wire/insurance'
import { useState } from 'react'
import { type TypedVersions } from '../../staffViews/useStaffForm'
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
  const mergeWithStored = async (shown: Records, typed: TypedVersions<CoverageValues>) => {
    // An update can use the records that are shown: if they are out of date, the back end refuses it. But a new coverage could
    // be created twice, so that needs the latest records.
    const stored = shown.coverage && !isStale ? shown : await reload()
    if (shown.coverage && shown.coverage.id?.value !== stored.coverage?.id?.value)
      throw new Error('Another coverage has taken the place of the one in the form')
    return { before: stored, values: mergeCoverage({ ...typed, theirs: valuesOf(stored) }) }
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

  /** Saves what staff have changed in the form. Returns whether everything was stored. */
  const submitCoverageAndPatient = async (
    typed: TypedVersions<CoverageValues>,
    onInsurerAsked: OnInsurerAsked,
  ) => {
    if (!records) return false
    setSaving(true)
    const merged = await mergeWithStored(records, typed).catch(() => undefined)
    if (!merged) {
      // Nothing was sent.
      setSaving(false)
      onFailure()
      return false
    }

    const { before, values } = merged
    const [isPatientConfirmed, isCoverageConfirmed] = await Promise.all([
      isFulfilled(sendPatient(before.patient, values)),
      isFulfilled(sendCoverage(before.coverage, values)),
    ])
    const changes = { before, values, isPatientConfirmed, isCoverageConfirmed }
    const isStored = finishSave(changes, onInsurerAsked)

    // What the back end has confirmed is stored, whatever the reload in `finishSave` brings. The form has to know that before
    // the new records arrive: it would take its text for an unsaved change, and keep it in place of theirs.
    const isConfirmed = isPatientConfirmed && isCoverageConfirmed
    return isConfirmed || isStored
  }

  return {
    /** Stays true until the records are loaded again, because the next save needs their new versions. */
    isSaving,
    submitCoverageAndPatient,
  }
}
