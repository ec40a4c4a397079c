import { stripTypename, useMutation } from '@zelto/utils/graphql'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { useRef, useState } from 'react'
import { getEligibilityExclusion } from '../coverageReaders'
import { type Saving } from '../eligibility/useEligibility'
import { type CoverageValues, mergeCoverage, valuesOf } from '../form/coverageValues'
import { CREATE_COVERAGE, UPDATE_COVERAGE, UPDATE_PATIENT } from '../patientCoverageQueries'
import { type Records, type useRecords } from '../records/useRecords'
import { coverageChange, newCoverage, patientChange } from './changes'
import { coverageEvents, patientEvents } from './coverageEvents'
import { isStoredCoverage, isStoredPatient } from './isStored'

interface Options extends Pick<ReturnType<typeof useRecords>, 'records' | 'isStale' | 'reload'> {
  patientId: string
  hasStructuredPayers: boolean
  logEvent: (name: string) => void
  /** Called when the changes are sent. */
  onSend: (saving: Saving) => void
  /** Called if not all of them could be stored, with whether there won't be a new answer. */
  onRefusal: (isInVain: boolean) => void
}

/** Stores what staff have corrected, one save at a time. */
export const useSave = ({
  patientId,
  hasStructuredPayers,
  records,
  isStale,
  reload,
  logEvent,
  onSend,
  onRefusal,
}: Options) => {
  const [updatePatient] = useMutation(UPDATE_PATIENT)
  const [updateCoverage] = useMutation(UPDATE_COVERAGE)
  const [createCoverage] = useMutation(CREATE_COVERAGE)
  const isBusy = useRef(false)
  const [isSaving, setSaving] = useState(false)

  const sendPatient = async (patient: Patient, values: CoverageValues) => {
    patientEvents(patient, values).forEach(logEvent)
    await updatePatient({ variables: patientChange(patient, values, patientId) })
  }
  const changeCoverage = async (coverage: Coverage, values: CoverageValues) => {
    const change = coverageChange(coverage, values, patientId)
    coverageEvents(coverage, change).forEach(logEvent)
    await updateCoverage({
      variables: {
        // What goes back as it came has names of types in it, which the back end refuses.
        coverage: stripTypename(change),
        coverageId: coverage.id?.value,
        versionId: coverage.meta?.versionId?.value,
      },
    })
  }
  const sendCoverage = async (coverage: Coverage | undefined, values: CoverageValues) => {
    if (coverage) return changeCoverage(coverage, values)
    logEvent('Patient Coverage: User created new coverage')
    await createCoverage({ variables: newCoverage(values, patientId, hasStructuredPayers) })
    const { eligibilityExclusion } = values
    if (eligibilityExclusion === getEligibilityExclusion(undefined)) return
    // A new coverage can't be excluded at once.
    const { patient, coverage: created } = await reload()
    if (created) await changeCoverage(created, { ...valuesOf(patient, created), eligibilityExclusion })
  }

  /** What is stored now. Without it a second coverage could be created, or a change refused. */
  const readFirst = async (shown: Records, typed: CoverageValues) => {
    if (shown.coverage && !isStale) return { ...shown, values: typed }
    const loaded = await reload()
    if (shown.coverage && shown.coverage.id?.value !== loaded.coverage?.id?.value)
      throw new Error('Another coverage counts now')
    const base = valuesOf(shown.patient, shown.coverage)
    const theirs = valuesOf(loaded.patient, loaded.coverage)
    return { ...loaded, values: mergeCoverage({ base, mine: typed, theirs }) }
  }

  /** Gives whether all was stored, and the load of what is stored now. */
  const store = async (typed: CoverageValues) => {
    const { values, patient, coverage } = await readFirst(records!, typed)
    const sending = Promise.allSettled([sendPatient(patient, values), sendCoverage(coverage, values)])
    const loading = sending.then(reload).catch(() => undefined)
    onSend(loading)
    const sent = await sending
    const isAnswered = sent.map(({ status }) => status === 'fulfilled')
    if (isAnswered.every(Boolean)) return { isStored: true, loading }
    // Only the answer may have got lost.
    const now = await loading
    const stored = [
      isAnswered[0] || (!!now && isStoredPatient(patient, now.patient, values)),
      isAnswered[1] || (!!now && isStoredCoverage(coverage, now.coverage, values)),
    ]
    const isStored = stored.every(Boolean)
    // Of somebody without a coverage an insurer is asked nothing.
    const hasNone = !!now && !now.coverage
    if (!isStored) onRefusal(hasNone || !stored.some(Boolean))
    return { isStored, loading }
  }

  return {
    /** Until the stored records have come back: the next save needs their versions. */
    isSaving,
    /** Gives whether all was stored. */
    submitCoverageAndPatient: async (typed: CoverageValues) => {
      if (isBusy.current) return false
      const hold = (isHeld: boolean) => {
        isBusy.current = isHeld
        setSaving(isHeld)
      }
      hold(true)
      try {
        const { isStored, loading } = await store(typed)
        void loading.then(() => hold(false))
        return isStored
      } catch {
        // Nothing was sent. An earlier save may still wait for its answer.
        onRefusal(false)
        hold(false)
        return false
      }
    },
  }
}
