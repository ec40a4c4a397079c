import { rememberFocus } from '@zelto/platform/keyboardFocus'
import { DOUBLE_PRESS_MS } from '@zelto/ui-kit/hooks/useSinglePress'
import { noop } from '@zelto/utils/noop'
import { useEffect, useRef, useState } from 'react'

interface Submission {
  /** The visit to a page that it belongs to. */
  visit: number
  isSubmitting: boolean
  /** Why the last submit was refused, until the next one. Whoever refuses may give no reason. */
  refusal?: { reason: unknown }
}

/**
 * Sends the answers of a page once at a time, whoever asks for it, and gives whether they were accepted. Each visit to a
 * page has a submission of its own: one that ends late tells nothing of the page that is shown by then.
 */
export const useSubmission = (visit: number, send: (values: any) => unknown) => {
  const [last, setLast] = useState<Submission>()
  const running = useRef<Submission>(undefined)
  const returnFocus = useRef(noop)
  const submit = async (values: unknown) => {
    if (running.current?.visit === visit) return false
    const own: Submission = { visit, isSubmitting: true }
    running.current = own
    // A browser takes the focus from a button that can't be pressed.
    returnFocus.current = rememberFocus()
    setLast(own)
    let refusal: Submission['refusal']
    try {
      await send(values)
    } catch (reason) {
      refusal = { reason }
    }
    if (running.current !== own) return !refusal
    const end = () => {
      if (running.current === own) running.current = undefined
    }
    // The host may take a moment to go on, and the second press of a double press is no wish to send it again.
    if (refusal) end()
    else setTimeout(end, DOUBLE_PRESS_MS)
    setLast({ visit, isSubmitting: false, refusal })
    return !refusal
  }
  const state = last?.visit === visit ? last : undefined
  const isSubmitting = !!state?.isSubmitting
  useEffect(() => {
    if (!isSubmitting) returnFocus.current()
  }, [isSubmitting])
  return { submit, isSubmitting, refusal: state?.refusal }
}
