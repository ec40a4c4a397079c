import { request } from '@zelto/app/api/request'
import { type RequestFailure } from '@zelto/app/api/RequestFailure'
import { type RestClient } from '@zelto/components/context/clients'
import { HttpError } from '@zelto/experiences/insurance/HttpError'
import { responseTimeout } from '@zelto/utils/fetchWithTimeout'
import { formatBody, formatResponse } from '@zelto/utils/keyCase'

interface Options {
  /** What comes before each path. */
  base: string
  /** The headers that say who is calling. */
  headers?: () => Record<string, string>
  /** Called when the login has ended. */
  onLoggedOut: () => void
}

/** Calls a portal's back end as its pages do: keys are in snake case on the way, and a failure names nobody. */
export const makeClient = ({ base, headers, onLoggedOut }: Options): RestClient => {
  const call = (method: string) => async (path: string, given?: unknown) => {
    const body = given === undefined ? undefined : formatBody(given)
    const type = typeof body === 'string' ? { 'Content-Type': 'application/json' } : undefined
    try {
      const answer = await request(
        base + path,
        { method, body, headers: { ...headers?.(), ...type } },
        { timeoutMs: responseTimeout(body) },
      )
      return formatResponse<any>(answer)
    } catch (failure) {
      const { status } = failure as RequestFailure
      if (status === 401) onLoggedOut()
      throw new HttpError(`${method} ${path}: ${status ?? 'no answer'}`)
    }
  }
  return { get: call('GET'), post: call('POST'), patch: call('PATCH') }
}
