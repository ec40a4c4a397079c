import { currentStore } from '../store/currentStore'
import { errorStatus } from './apiError'
import { RequestFailure } from './request'
import { handleTokenExpiration, renew, successorOf } from './tokenRefresh'

type Token = string | null | undefined
type Send<Answer> = (token: Token) => Promise<Answer>

/** As without a connection: it says nothing about the session. */
const noAnswer = () => new RequestFailure({ isConnectionLost: true })

const sendAndRepeat = async <Answer>(token: string, send: Send<Answer>, mayRenew = true): Promise<Answer> => {
  try {
    return await send(token)
  } catch (refusal) {
    if (errorStatus(refusal) !== 401) throw refusal
    const { token: current, refreshToken } = currentStore().getState().auth
    if (current !== token) {
      // The session was renewed while the call was under way, or it is another one by now.
      const newer = successorOf(token)
      if (newer) return sendAndRepeat(newer, send, mayRenew)
      throw noAnswer()
    }
    if (!mayRenew || !refreshToken) throw refusal
    const renewal = await renew(refreshToken)
    if (renewal.token) return sendAndRepeat(renewal.token, send, false)
    throw renewal.isRefused ? refusal : noAnswer()
  }
}

/**
 * Sends a call of a session. `send` throws what has a status when it is refused; with 401 it is sent once more with a
 * renewed token. So a call that fails with 401 in the end means that the session has ended.
 */
export const sendWithToken = async <Answer>(given: Token, send: Send<Answer>): Promise<Answer> => {
  const renewed = await handleTokenExpiration()
  return given ? sendAndRepeat(successorOf(given) ?? given, send) : send(renewed)
}
