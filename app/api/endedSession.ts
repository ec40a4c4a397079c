import { type AuthSliceState } from '../store/slices/auth'
import { errorStatus } from './apiError'
import { headers } from './headers'
import { sendFetch } from './sendFetch'
import { isExpired, lateTokens, requestTokens } from './tokenRefresh'

/** The phone's cookies may be those of the next person by now. */
const CREDENTIALS = 'omit'

/**
 * The patient API for a session that ends on this phone now, and later at the back end. Its tokens are kept in memory
 * only: stored, they would let somebody in.
 */
export const endedSessionApi = (
  websiteURL: string,
  { token, refreshToken, tokenExpiration: expiration }: AuthSliceState,
) => {
  let tokens = { token, refreshToken, expiration }
  const isReady = lateTokens(refreshToken).then(late => {
    tokens = late ?? tokens
  })
  const renew = async () => {
    if (tokens.refreshToken) tokens = await requestTokens(websiteURL, tokens.refreshToken, CREDENTIALS)
  }
  const send = (method: string) => async (path: string, body: object) => {
    const attempt = () =>
      sendFetch(
        websiteURL + path,
        { method, credentials: CREDENTIALS, headers: headers(tokens.token), body: JSON.stringify(body) },
        websiteURL,
      )
    await isReady
    if (tokens.expiration && isExpired(tokens.expiration)) await renew()
    try {
      return await attempt()
    } catch (thrown) {
      if (errorStatus(thrown) !== 401 || !tokens.refreshToken) throw thrown
      await renew()
      return attempt()
    }
  }
  return { post: send('POST'), delete: send('DELETE') }
}
