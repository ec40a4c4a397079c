import { messages } from '@zelto/translations/messages'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { useReturnToTab } from '../staffViews/useReturnToTab'
import { type TypedVersions } from '../staffViews/useStaffForm'
import { editorMessages } from './editorMessages'
import { useEligibilityResponses } from './eligibility/useEligibilityResponses'
import { type CoverageValues } from './form/coverageValues'
import { type useRecords } from './records/useRecords'
import { useSave } from './save/useSave'
import { type Notice } from './useNotice'

interface Options {
  patientId: string
  /** The records that the form shows, and how to load them again. */
  loadedRecords: ReturnType<typeof useRecords>
  /** Whether staff choose the insurer from a list (`structuredPayersEnabled` of `PatientCoverage`). */
  hasStructuredPayers: boolean
  logEvent: (name: string) => void
  /** Shows the errors. */
  notice: Notice
}

/**
 * What the button "Update and Check Eligibility" does: `submit` saves the form. Then the back end asks the insurer about the
 * patient, and `eligibility` gets the response as soon as it comes.
 */
export const useUpdateAndCheck = ({
  patientId,
  loadedRecords,
  hasStructuredPayers,
  logEvent,
  notice,
}: Options) => {
  const { records, isStale, reload } = loadedRecords
  const { isSaving, submitCoverageAndPatient } = useSave({
    patientId,
    records,
    isStale,
    reload,
    hasStructuredPayers,
    logEvent,
    onFailure: () => notice.show(messages.apiError),
  })
  const eligibility = useEligibilityResponses({
    patientId,
    isSaving,
    onTimeout: () => notice.show(editorMessages.eligibilityResponseTimeout),
  })

  const [isOutdated, setOutdated] = useState(false)
  /**
   * Others may have changed the insurance since the page was opened. The responses are loaded after it: each is compared with
   * the insurance once, when it arrives.
   */
  const loadAgain = () => {
    // A save loads everything again by itself.
    if (isSaving) return
    void reload()
      .then(eligibility.reload)
      .then(
        () => setOutdated(false),
        () => setOutdated(true),
      )
  }
  useReturnToTab(loadAgain)

  // If the login has ended before the return, nothing could be loaded. Once staff have logged in again, the website repeats the
  // page's queries, among them that for the responses.
  const { loading: isQueryRunning } = eligibility.query
  const loadWhatHasFailed = useEffectEvent(() => {
    if (isStale || isOutdated) loadAgain()
  })
  useEffect(() => {
    if (!isQueryRunning) loadWhatHasFailed()
  }, [isQueryRunning])

  const submitRef = useLatest(async (typed: TypedVersions<CoverageValues>) => {
    if (isSaving) return false
    logEvent('Patient Coverage: User clicked "Update and Check Eligibility"')
    notice.close()
    setOutdated(false)
    const previousResponse = eligibility.responses?.[0]
    return submitCoverageAndPatient(typed, savedCoverage =>
      eligibility.pollAfterSave({ savedCoverage, previousResponse }),
    )
  })
  /**
   * Returns whether everything was stored. If not, or if an earlier save is still running, the form keeps its text as unsaved.
   * The function is the same in all renders, so that the memoized form doesn't render again for each new response.
   */
  const submit = useCallback((typed: TypedVersions<CoverageValues>) => submitRef.current(typed), [submitRef])

  return {
    isSaving,
    submit,
    eligibility,
    /** Whether the insurance or the responses couldn't be loaded at the last return to the tab. */
    isOutdated,
    loadAgain,
  }
}
