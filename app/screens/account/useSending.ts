import { useState } from 'react'

/**
 * Sends a form, once at a time. It gives the error of the store only after an answer, since before that it may be left
 * from an earlier visit or attempt.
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
