import { useState } from 'react'

/**
 * Tracks the submission of a form. `send` does nothing while an earlier request is running. `storedError` is the error in the
 * store. Until a request of this form has ended, it may come from an earlier visit, so `error` is null.
 */
export const useSending = (storedError: string | null) => {
  const [progress, setProgress] = useState<'unsent' | 'sending' | 'answered'>('unsent')
  const isSending = progress === 'sending'
  const send = async (request: () => Promise<void>) => {
    if (isSending) return
    setProgress('sending')
    await request()
    setProgress('answered')
  }
  return { isSending, error: progress === 'answered' ? storedError : null, send }
}
