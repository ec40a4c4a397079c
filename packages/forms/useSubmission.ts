import { rememberFocus } from '@zelto/platform/keyboardFocus'
import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import { noop } from '@zelto/utils/noop'
import { useEffect, useRef, useState } from 'react'

type Progress =
  | { visit: number; status: 'running' | 'accepted' }
  /** Whoever refuses may give no reason. */
  | { visit: number; status: 'refused'; reason: unknown }

/**
 * Sends the answers of a page, once at a time. `send` rejects to refuse them. Each visit to a page has a submission of its
 * own: one that ends late tells nothing of the page that is shown by then.
 */
export const useSubmission = (visit: number, send: (values: any) => Promise<unknown>) => {
  const [last, setLast] = useState<Progress>()
  // The submit to which another press belongs. Not in a state of React: that press may come before the page is drawn again.
  const ongoing = useRef<Progress>(undefined)
  const returnFocus = useRef(noop)

  /** Gives whether the answers were accepted. */
  const submit = async (values: unknown) => {
    if (ongoing.current?.visit === visit) return false
    const running: Progress = { visit, status: 'running' }
    ongoing.current = running
    setLast(running)
    // A browser takes the focus from a button that can't be pressed.
    returnFocus.current = rememberFocus()

    const outcome = await send(values).then(
      (): Progress => ({ visit, status: 'accepted' }),
      (reason: unknown): Progress => ({ visit, status: 'refused', reason }),
    )
    const isAccepted = outcome.status === 'accepted'
    const isOngoing = () => ongoing.current === running
    // Otherwise another page was submitted meanwhile.
    if (isOngoing()) setLast(outcome)

    const end = () => {
      if (isOngoing()) ongoing.current = undefined
    }
    // The host may take a moment to go on. Until then, another press belongs to this one.
    if (isAccepted) setTimeout(end, DOUBLE_PRESS_MS)
    else end()
    return isAccepted
  }

  const shown = last?.visit === visit ? last : undefined
  const isSubmitting = shown?.status === 'running'
  useEffect(() => {
    if (!isSubmitting) returnFocus.current()
  }, [isSubmitting])
  return { submit, isSubmitting, refusal: shown?.status === 'refused' ? shown : undefined }
}
