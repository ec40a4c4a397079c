import { useMemo } from 'react'
import { createSharedValue } from './createSharedValue'

/** Calls to the enrollment portal ("EP"), by paths such as "/forms/eligibility". */
export interface Requests {
  epGet: (path: string) => Promise<any>
  epPost: (path: string, body?: unknown) => Promise<any>
  epPatch: (path: string, body?: unknown) => Promise<any>
}

/** A host's request rejects with it when the session has ended. */
export class UnauthenticatedRequestError extends Error {}

const sendNothing = async () => undefined

export const requestDefaults: Requests = { epGet: sendNothing, epPost: sendNothing, epPatch: sendNothing }

interface Host extends Requests {
  on401Exception: () => void
}

const useProvideRequests = ({ epGet, epPost, epPatch, on401Exception }: Host) =>
  useMemo((): Requests => {
    const untilLogout =
      <Args extends unknown[]>(send: (...args: Args) => Promise<any>) =>
      async (...args: Args) => {
        try {
          return await send(...args)
        } catch (error) {
          if (!(error instanceof UnauthenticatedRequestError)) throw error
          on401Exception()
        }
      }
    return { epGet: untilLogout(epGet), epPost: untilLogout(epPost), epPatch: untilLogout(epPatch) }
  }, [epGet, epPost, epPatch, on401Exception])

/** Once a session has ended, the requests give nothing. */
export const [RequestContext, RequestProvider, useRequestContext] = createSharedValue(
  requestDefaults,
  useProvideRequests,
)
