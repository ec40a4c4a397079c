import { captureException } from '@zelto/platform/crashReporter'
import { type RefreshAnswer, type RefreshRequest } from '@zelto/wire/session'
import { writeStoredCredentials } from '../storage/credentialEntries'
import { refreshFailure, refreshRequest, refreshSuccess } from '../store/creators/auth'
import { currentStore } from '../store/currentStore'
import { selectAuthToken, selectRefreshToken } from '../store/slices/auth'
import { selectWebsiteURL } from '../store/slices/config'
import { errorText, isRefusal, reportProgramError } from './apiError'
import { REFRESH_TOKEN_API_ENDPOINT } from './endpoints'
import { headers } from './headers'
import { sendFetch } from './sendFetch'

interface Renewal {
  token?: string
  /** In place of `token`, if the session has ended on this phone meanwhile. */
  late?: RefreshAnswer
  /** The back end refuses to renew the session, so the person has to log in. Other failures may be temporary. */
  isRefused?: boolean
}

/** The running renewals, by the refresh token that they use up. */
const renewals = new Map<string, Promise<Renewal>>()

/** The access tokens that the latest session has had, the newest last. */
let sessionTokens: (string | null)[] = []

/** On a phone whose clock is hours fast, a new token looks expired. Then only a 401 tells that one has run out. */
let isClockFast = false

const hasPassed = (expiration: number) => Math.floor(Date.now() / 1000) >= expiration

/** To be called when a new token comes. */
export const checkClock = (expiration: number) => {
  isClockFast = hasPassed(expiration)
}

export const isExpired = (expiration: number) => !isClockFast && hasPassed(expiration)

/** Gives the tokens that take the place of the old ones, which may no longer be valid afterwards. */
export const requestTokens = async (
  websiteURL: string,
  refreshToken: string,
  credentials?: 'omit',
): Promise<RefreshAnswer> => {
  const body: RefreshRequest = { refresh_token: refreshToken }
  const answer = await sendFetch(
    websiteURL + REFRESH_TOKEN_API_ENDPOINT,
    { method: 'POST', credentials, headers: headers(), body: JSON.stringify(body) },
    websiteURL,
  )
  const { token, refreshToken: next, expiration } = (answer ?? {}) as Partial<RefreshAnswer>
  if (!token || !next || !expiration) throw new Error('The answer to a refresh lacks a token')
  checkClock(expiration)
  return { token, refreshToken: next, expiration }
}

/** Replaces the tokens that are saved for the next start of the app: the old ones may no longer be valid. */
const updateSavedTokens = async (secret: string, refreshToken: string, expiration: number) => {
  const { credentialsSaved, useBiometricAuth } = currentStore().getState().appPreferences
  if (credentialsSaved && !useBiometricAuth)
    await writeStoredCredentials({ secret, refreshToken, tokenExpiration: String(expiration) })
}

const refresh = async (refreshToken: string): Promise<Renewal> => {
  const { dispatch, getState } = currentStore()
  const isCurrent = () => selectRefreshToken(getState()) === refreshToken
  dispatch(refreshRequest())
  try {
    const answer = await requestTokens(selectWebsiteURL(getState()), refreshToken)
    if (!isCurrent()) return { late: answer }
    const { token, refreshToken: next, expiration } = answer
    const previousToken = selectAuthToken(getState())
    sessionTokens = [...(sessionTokens.at(-1) === previousToken ? sessionTokens : [previousToken]), token]
    dispatch(refreshSuccess(token, expiration, next))
    updateSavedTokens(token, next, expiration).catch(captureException)
    return { token }
  } catch (thrown) {
    reportProgramError(thrown)
    if (!isCurrent()) return {}
    dispatch(refreshFailure(errorText(thrown, 'The session could not be renewed')))
    return { isRefused: isRefusal(thrown) }
  }
}

/** Never rejects. Calls with the same refresh token share one request while it runs. */
export const renew = (refreshToken: string): Promise<Renewal> => {
  const underWay = renewals.get(refreshToken)
  if (underWay) return underWay
  const renewal = refresh(refreshToken).finally(() => renewals.delete(refreshToken))
  renewals.set(refreshToken, renewal)
  return renewal
}

/** The current access token, if the given one belongs to the same session. */
export const currentTokenFor = (token: string): string | undefined => {
  const current = selectAuthToken(currentStore().getState())
  return current && sessionTokens.at(-1) === current && sessionTokens.includes(token) ? current : undefined
}

/** For a session that has just ended on this phone: the tokens of a renewal that was still running. */
export const lateTokens = async (refreshToken: string | null) =>
  (await renewals.get(refreshToken ?? ''))?.late

/** Renews the access token if it has expired or `isForced` is set. Gives the new token, if there is one. */
export const handleTokenExpiration = async (isForced = false): Promise<string | undefined> => {
  const { refreshToken, tokenExpiration } = currentStore().getState().auth
  if (!refreshToken || !tokenExpiration || renewals.has(refreshToken)) return undefined
  if (!isForced && !isExpired(tokenExpiration)) return undefined
  return (await renew(refreshToken)).token
}
