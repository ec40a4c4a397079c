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
  // The same, but known at once: a second press may come before the page is drawn again.
  const latest = useRef(last)
  const returnFocus = useRef(noop)

  const change = (next: Progress) => {
    latest.current = next
    setLast(next)
  }

  /** Gives whether the answers were accepted. */
  const submit = async (values: unknown) => {
    if (latest.current?.visit === visit && latest.current.status !== 'refused') return false
    const running: Progress = { visit, status: 'running' }
    change(running)
    // A browser takes the focus from a button that can't be pressed.
    returnFocus.current = rememberFocus()

    const outcome = await send(values).then(
      (): Progress => ({ visit, status: 'accepted' }),
      (reason: unknown): Progress => ({ visit, status: 'refused', reason }),
    )
    const isAccepted = outcome.status === 'accepted'
    // Another page was submitted meanwhile.
    if (latest.current !== running) return isAccepted
    change(outcome)
    // The host may take a moment to go on. Until then, another press belongs to this one.
    if (isAccepted)
      setTimeout(() => {
        if (latest.current === outcome) latest.current = undefined
      }, DOUBLE_PRESS_MS)
    return isAccepted
  }

  const shown = last?.visit === visit ? last : undefined
  const isSubmitting = shown?.status === 'running'
  useEffect(() => {
    if (!isSubmitting) returnFocus.current()
  }, [isSubmitting])
  return { submit, isSubmitting, refusal: shown?.status === 'refused' ? shown : undefined }
}
