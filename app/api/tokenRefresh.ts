import { captureException } from '@zelto/platform/crashReporter'
import { type RefreshAnswer, type RefreshRequest } from '@zelto/wire/session'
import { writeStoredCredentials } from '../storage/credentialEntries'
import { refreshFailure, refreshRequest, refreshSuccess } from '../store/creators/auth'
import { currentStore } from '../store/currentStore'
import { selectAuthToken, selectRefreshToken } from '../store/slices/auth'
import { selectWebsiteURL } from '../store/slices/config'
import { errorText } from './apiError'
import { REFRESH_TOKEN_API_ENDPOINT } from './endpoints'
import { headers } from './headers'
import { sendFetch } from './sendFetch'

/** The refresh that started last. It never rejects. */
let latest: Promise<string | undefined> | undefined
let started = 0
/** The token that the last refresh replaced, and the one that it brought. */
let replaced: { token: string | null; by: string } | undefined

const askForToken = async (refreshToken: string) => {
  const websiteURL = selectWebsiteURL(currentStore().getState())
  const answer = await sendFetch(
    websiteURL + REFRESH_TOKEN_API_ENDPOINT,
    {
      method: 'POST',
      headers: headers(),
      body: JSON.stringify({ refresh_token: refreshToken } satisfies RefreshRequest),
    },
    websiteURL,
  )
  const { token, refreshToken: next, expiration } = (answer ?? {}) as Partial<RefreshAnswer>
  if (!token || !next || !expiration) throw new Error('The answer to a refresh lacks a token')
  return { token, next, expiration }
}

/** A session that was saved for the next start of the app is saved again: its old tokens may be worth nothing now. */
const keepRenewed = async (secret: string, refreshToken: string, expiration: number) => {
  const { credentialsSaved, useBiometricAuth } = currentStore().getState().appPreferences
  if (credentialsSaved && !useBiometricAuth)
    await writeStoredCredentials({ secret, refreshToken, tokenExpiration: String(expiration) })
}

const refresh = async (refreshToken: string): Promise<string | undefined> => {
  const { dispatch, getState } = currentStore()
  const own = ++started
  let error = 'Another login took its place'
  dispatch(refreshRequest())
  try {
    const { token, next, expiration } = await askForToken(refreshToken)
    // Someone who has logged out meanwhile stays logged out.
    if (selectRefreshToken(getState()) === refreshToken) {
      replaced = { token: selectAuthToken(getState()), by: token }
      dispatch(refreshSuccess(token, expiration, next))
      keepRenewed(token, next, expiration).catch(captureException)
      return token
    }
  } catch (thrown) {
    captureException(thrown)
    error = errorText(thrown, 'The session could not be renewed')
  }
  // The flag may belong to a later refresh by now.
  if (own === started && getState().auth.isRefreshingToken) dispatch(refreshFailure(error))
  return undefined
}

/** Renews the access token when it has run out, or in any case when forced to. Gives the new one, if there is one. */
export const handleTokenExpiration = async (isForced = false): Promise<string | undefined> => {
  const { isRefreshingToken, refreshToken, tokenExpiration } = currentStore().getState().auth
  if (isRefreshingToken || !refreshToken || !tokenExpiration) return undefined
  if (!isForced && Math.floor(Date.now() / 1000) < tokenExpiration) return undefined
  latest = refresh(refreshToken)
  return latest
}

/**
 * For a call that was refused with 401: the token that a refresh has put in the place of the one that was sent, once a
 * refresh under way has ended. None when the session is another one or has no newer token.
 */
export const successorOf = async (sent: string | null | undefined): Promise<string | undefined> => {
  await latest
  const isCurrent = replaced?.by === selectAuthToken(currentStore().getState())
  return sent && isCurrent && replaced?.token === sent ? replaced.by : undefined
}
