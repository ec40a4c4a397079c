import { currentStore } from '../store/currentStore'
import { errorStatus } from './apiError'
import { replacementFor } from './replacedTokens'
import { RequestFailure } from './RequestFailure'
import { handleTokenExpiration, renewTokens } from './tokenRefresh'

type Send<Answer> = (token: string | null | undefined) => Promise<Answer>

interface Attempt<Answer> {
  token: string
  send: Send<Answer>
  /** False after a renewal for this request: if the new token is refused as well, another one won't help. */
  mayRenew: boolean
}

/** Thrown in place of a 401 that doesn't mean the end of the session, because callers log the person out after a 401. */
const connectionLost = () => new RequestFailure({ networkProblem: 'connectionLost' })

const sendAndRetry = async <Answer>({ token, send, mayRenew }: Attempt<Answer>): Promise<Answer> => {
  try {
    return await send(token)
  } catch (failure) {
    if (errorStatus(failure) !== 401) throw failure
    const { token: currentToken, refreshToken } = currentStore().getState().auth

    if (token !== currentToken) {
      // Either another request has renewed the session's token in the meantime, or that session has ended. Then there is no newer
      // token, and the request isn't repeated, even if somebody else has logged in.
      const newerToken = replacementFor(token)
      if (newerToken) return sendAndRetry({ token: newerToken, send, mayRenew })
      throw connectionLost()
    }

    if (!mayRenew || !refreshToken) throw failure
    const renewal = await renewTokens(refreshToken)
    if (renewal.outcome === 'renewed') return sendAndRetry({ token: renewal.token, send, mayRenew: false })
    throw renewal.outcome === 'refused' ? failure : connectionLost()
  }
}

/**
 * Calls `send` with the session's access token, and again with a new one if it throws an error with the status 401. So a 401
 * that reaches the caller means that the session has ended.
 */
export const sendWithToken = async <Answer>(
  givenToken: string | null | undefined,
  send: Send<Answer>,
): Promise<Answer> => {
  const renewedToken = await handleTokenExpiration()
  // Outside of a session, as for a login, `renewedToken` is undefined, too, and the request has no token.
  if (!givenToken) return send(renewedToken)
  // `renewedToken` could be another person's, if somebody else has logged in since the caller has read its token.
  return sendAndRetry({ token: replacementFor(givenToken) ?? givenToken, send, mayRenew: true })
}
