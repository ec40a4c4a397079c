import { type AuthSliceState } from '../store/slices/auth'
import { errorStatus } from './apiError'
import { headers } from './headers'
import { requestTokens } from './requestTokens'
import { sendFetch } from './sendFetch'
import { isTokenExpired } from './tokenExpiration'
import { tokensOfRunningRenewal } from './tokenRefresh'

/** Requests go without cookies: by now the phone may have those of the next person. */
const CREDENTIALS = 'omit'

/**
 * The patient API for a session that has just ended on this phone, and that the back end still has to be told about. `auth` is
 * the state from before the logout. Its tokens are kept in memory only: anybody could log in with stored ones.
 */
export const endedSessionApi = (websiteURL: string, auth: AuthSliceState) => {
  let tokens = { token: auth.token, refreshToken: auth.refreshToken, expiration: auth.tokenExpiration }
  // A refresh token may be valid only once. `logout` sends its requests one after the other, so no two of them renew at once.
  const renewTokens = async () => {
    if (tokens.refreshToken) tokens = await requestTokens(websiteURL, tokens.refreshToken, CREDENTIALS)
  }
  // If a renewal was still running at the logout, it replaces the tokens of `auth`. Asked for now and not by the first request:
  // `tokenRefresh` forgets a renewal as soon as it has ended.
  const runningRenewal = tokensOfRunningRenewal(auth.refreshToken).then(newTokens => {
    tokens = newTokens ?? tokens
  })

  const send = (method: string) => async (path: string, body: object) => {
    const sendOnce = () =>
      sendFetch(
        websiteURL + path,
        { method, credentials: CREDENTIALS, headers: headers(tokens.token), body: JSON.stringify(body) },
        websiteURL,
      )

    await runningRenewal
    if (tokens.expiration && isTokenExpired(tokens.expiration)) await renewTokens()
    try {
      return await sendOnce()
    } catch (thrown) {
      if (errorStatus(thrown) !== 401 || !tokens.refreshToken) throw thrown
      await renewTokens()
      return sendOnce()
    }
  }
  return { post: send('POST'), delete: send('DELETE') }
}
