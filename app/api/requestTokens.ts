import { type RefreshAnswer, type RefreshRequest } from '@zelto/wire/session'
import { REFRESH_TOKEN_API_ENDPOINT } from './endpoints'
import { headers } from './headers'
import { sendFetch } from './sendFetch'
import { detectFastClock } from './tokenExpiration'

/**
 * Longer than for other requests: after a timeout the back end may have used up the refresh token, and would refuse it the next
 * time. That ends the session.
 */
const RENEWAL_TIMEOUT_MS = 60_000

/**
 * Asks the back end for a new access token and a new refresh token. The old ones may be invalid afterwards, so the caller has
 * to store the new ones. Rejects if the request fails.
 *
 * `credentials: 'omit'` sends no cookies. That is for a session that has ended on this phone, which may have the cookies of the
 * next person by now.
 */
export const requestTokens = async (
  websiteURL: string,
  refreshToken: string,
  credentials?: 'omit',
): Promise<RefreshAnswer> => {
  const body: RefreshRequest = { refresh_token: refreshToken }
  const answer = await sendFetch(
    websiteURL + REFRESH_TOKEN_API_ENDPOINT,
    { method: 'POST', credentials, headers: headers(), body: JSON.stringify(body) },
    // `sendFetch` only needs the website's address to report a login that times out.
    websiteURL,
    { timeoutMs: RENEWAL_TIMEOUT_MS },
  )
  const { token, refreshToken: nextRefreshToken, expiration } = (answer ?? {}) as Partial<RefreshAnswer>
  if (!token || !nextRefreshToken || !expiration) throw new Error('The answer to a refresh lacks a token')
  detectFastClock(expiration)
  return { token, refreshToken: nextRefreshToken, expiration }
}
