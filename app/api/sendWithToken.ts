import { currentStore } from '../store/currentStore'
import { errorStatus } from './apiError'
import { RequestFailure } from './request'
import { handleTokenExpiration, renew, currentTokenFor } from './tokenRefresh'

type Token = string | null | undefined
type Send<Answer> = (token: Token) => Promise<Answer>

/** Has no status: a 401 would tell the caller that the session has ended. */
const connectionLost = () => new RequestFailure({ isConnectionLost: true })

const sendAndRepeat = async <Answer>(token: string, send: Send<Answer>, mayRenew = true): Promise<Answer> => {
  try {
    return await send(token)
  } catch (refusal) {
    if (errorStatus(refusal) !== 401) throw refusal
    const { token: current, refreshToken } = currentStore().getState().auth
    if (current !== token) {
      // Meanwhile the token was renewed, or the session has ended.
      const newer = currentTokenFor(token)
      if (newer) return sendAndRepeat(newer, send, mayRenew)
      throw connectionLost()
    }
    if (!mayRenew || !refreshToken) throw refusal
    const renewal = await renew(refreshToken)
    if (renewal.token) return sendAndRepeat(renewal.token, send, false)
    throw renewal.isRefused ? refusal : connectionLost()
  }
}

/**
 * Sends a request with the session's token. If `send` throws an error with the status 401, the token is renewed and the
 * request sent once more. So a 401 that reaches the caller means that the session has ended.
 */
export const sendWithToken = async <Answer>(givenToken: Token, send: Send<Answer>): Promise<Answer> => {
  const renewed = await handleTokenExpiration()
  return givenToken ? sendAndRepeat(currentTokenFor(givenToken) ?? givenToken, send) : send(renewed)
}
