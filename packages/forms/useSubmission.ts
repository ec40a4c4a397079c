import { rememberFocus } from '@zelto/platform/keyboardFocus'
import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import { noop } from '@zelto/utils/noop'
import { useEffect, useRef, useState } from 'react'

type Outcome =
  | { status: 'accepted' }
  /** The host may refuse answers without a reason. */
  | { status: 'refused'; reason: unknown }

type Submission = { visit: number } & ({ status: 'running' } | Outcome)

/**
 * Submits a page with the function `send`, which rejects if the answers are refused. While that runs, further presses are ignored.
 *
 * `visit` is the number of the visit to the page. The next page may appear before `send` has ended, and can be submitted at once. What
 * becomes of the previous page is then no longer shown.
 */
export const useSubmission = (visit: number, send: (values: any) => Promise<unknown>) => {
  const [latest, setLatest] = useState<Submission>()
  // The visit whose submit is under way. State would be too late: a second press may come before the next render.
  const busyVisit = useRef<number>(undefined)
  const returnFocus = useRef(noop)

  /** Returns whether the answers were accepted. */
  const submit = async (values: unknown) => {
    if (busyVisit.current === visit) return false
    busyVisit.current = visit
    // Browsers take the focus from the button when it becomes disabled.
    returnFocus.current = rememberFocus()
    setLatest({ visit, status: 'running' })

    const outcome = await send(values).then(
      (): Outcome => ({ status: 'accepted' }),
      (reason: unknown): Outcome => ({ status: 'refused', reason }),
    )
    const isAccepted = outcome.status === 'accepted'
    const allowNextSubmit = () => {
      if (busyVisit.current === visit) busyVisit.current = undefined
    }

    const isLatest = busyVisit.current === visit
    if (isLatest) setLatest({ visit, ...outcome })
    // The host may need a moment to show the next page. Meanwhile the second press of a double press must not submit this one again.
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
    /** Has the `reason` if the last submit of this page was refused. */
    refusal: current?.status === 'refused' ? current : undefined,
  }
}
