import { useMemo } from 'react'
import { createSharedValue } from './createSharedValue'

/**
 * Requests to the enrollment portal ("EP"), by paths such as "/forms/eligibility". A request that finds the session ended
 * resolves to undefined.
 */
export interface Requests {
  epGet: (path: string) => Promise<any>
  epPost: (path: string, body?: unknown) => Promise<any>
  epPatch: (path: string, body?: unknown) => Promise<any>
}

/** The requests that an app or website passes to the provider reject with this error when the session has ended. */
export class UnauthenticatedRequestError extends Error {}

const sendNothing = async () => undefined

export const requestDefaults: Requests = { epGet: sendNothing, epPost: sendNothing, epPatch: sendNothing }

interface ProviderProps extends Requests {
  /** Called when a request finds that the session has ended. */
  on401Exception: () => void
}

const useProvideRequests = ({ epGet, epPost, epPatch, on401Exception }: ProviderProps) =>
  useMemo((): Requests => {
    const handleEndOfSession =
      <Args extends unknown[]>(send: (...args: Args) => Promise<any>) =>
      async (...args: Args) => {
        try {
          return await send(...args)
        } catch (error) {
          if (!(error instanceof UnauthenticatedRequestError)) throw error
          on401Exception()
        }
      }
    return {
      epGet: handleEndOfSession(epGet),
      epPost: handleEndOfSession(epPost),
      epPatch: handleEndOfSession(epPatch),
    }
  }, [epGet, epPost, epPatch, on401Exception])

/** The requests with which the shared flows reach the enrollment portal. Without a provider, nothing is sent. */
export const [RequestContext, RequestProvider, useRequestContext] = createSharedValue(
  requestDefaults,
  useProvideRequests,
)
