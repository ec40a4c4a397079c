import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'

/** Keeps what the host throws as the error to show, until the next try. `attempt` gives whether it has worked. */
export const useAttempt = <Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) => {
  const [error, setError] = useState<MessageDescriptor>()
  const attempt = async (...args: Args) => {
    setError(undefined)
    try {
      await action(...args)
      return true
    } catch (thrown) {
      // A lost line, for example, has no words for people.
      setError(thrown instanceof Error ? messages.apiError : (thrown as MessageDescriptor))
      return false
    }
  }
  return { error, attempt }
}
