import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { useState } from 'react'

/**
 * Returns the message for a request that has failed. The host of a screen rejects with the message to show. An `Error`, such
 * as that of a lost connection, has no text for people, and gets a general one.
 */
export const toErrorMessage = (reason: unknown) =>
  reason instanceof Error ? messages.apiError : (reason as MessageDescriptor)

/**
 * Wraps an action of the host, such as a login. `attempt` resolves with whether the action has succeeded. If it hasn't,
 * `error` is the message to show until the next attempt, or until `clearError` is called.
 */
export const useAttempt = <Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) => {
  const [error, setError] = useState<MessageDescriptor>()
  const attempt = async (...args: Args) => {
    setError(undefined)
    try {
      await action(...args)
      return true
    } catch (reason) {
      setError(toErrorMessage(reason))
      return false
    }
  }
  return { error, attempt, clearError: () => setError(undefined) }
}
