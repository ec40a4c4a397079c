import { rememberFocus } from '@zelto/platform/keyboardFocus'
import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import { noop } from '@zelto/utils/noop'
import { useEffect, useRef, useState } from 'react'

interface Submission {
  /** The visit in which the page was submitted. */
  visit: number
  status: 'running' | 'accepted' | 'refused'
  /** The error with which the answers were refused. */
  reason?: unknown
}

/**
 * Submits the visible page by the function `send`, which rejects if the answers are refused. Further presses are ignored
 * meanwhile.
 *
 * The host may show the next page before `send` has ended, and the person may submit that one, too. So each visit to a page has a
 * submission of its own. `visit` is the number of the current visit (`useVisit`), and only its submission is returned.
 */
export const useSubmission = (visit: number, send: (values: any) => Promise<unknown>) => {
  const [latest, setLatest] = useState<Submission>()
  // The visits whose page is being submitted. A state would be too late: the second press may come before the next render.
  const busyVisits = useRef(new Set<number>())
  const returnFocus = useRef(noop)

  /** Returns true if the answers were accepted, and false if they were refused or if the call was ignored. */
  const submit = async (values: unknown) => {
    if (busyVisits.current.has(visit)) return false
    busyVisits.current.add(visit)
    setLatest({ visit, status: 'running' })
    // Browsers take the focus from the button when it becomes disabled. The effect below gives it back.
    returnFocus.current = rememberFocus()

    const outcome = await send(values).then(
      (): Submission => ({ visit, status: 'accepted' }),
      (reason: unknown): Submission => ({ visit, status: 'refused', reason }),
    )
    // If the next page was submitted meanwhile, its submission is the latest, and stays.
    setLatest(submission => (submission?.visit === visit ? outcome : submission))

    const isAccepted = outcome.status === 'accepted'
    const allowNextSubmit = () => busyVisits.current.delete(visit)
    // The host may need a moment to show the next page. The second press of a double press must not submit this one again.
    if (isAccepted) setTimeout(allowNextSubmit, DOUBLE_PRESS_MS)
    else allowNextSubmit()
    return isAccepted
  }

  const current = latest?.visit === visit ? latest : undefined
  const isSubmitting = current?.status === 'running'
  useEffect(() => {
    if (!isSubmitting) returnFocus.current()
  }, [isSubmitting])

  return {
    submit,
    isSubmitting,
    /** Has the `reason` if the last submit of the visible page was refused. */
    refusal: current?.status === 'refused' ? current : undefined,
  }
}
