// Renews the access token of the current session, which expires after a while. `sendWithToken` calls these functions for each
// request. Only code that needs the token itself calls them directly.

import { captureException } from '@zelto/platform/crashReporter'
import { type RefreshAnswer } from '@zelto/wire/session'
import { writeStoredCredentials } from '../storage/credentialEntries'
import { refreshFailure, refreshRefusedLate, refreshRequest, refreshSuccess } from '../store/creators/auth'
import { currentStore } from '../store/currentStore'
import { selectAuthToken, selectRefreshToken } from '../store/slices/auth'
import { selectWebsiteURL } from '../store/slices/config'
import { errorText, isRefusal, reportProgramError } from './apiError'
import { recordRenewal } from './replacedTokens'
import { FETCH_TIMEOUT_MS } from './request'
import { requestTokens } from './requestTokens'
import { isTokenExpired } from './tokenExpiration'

type Renewal =
  | { outcome: 'renewed'; token: string }
  /** The back end doesn't renew this session, so the person has to log in again. */
  | { outcome: 'refused' }
  /** The request got no response yet, or a temporary error. The session goes on. */
  | { outcome: 'failed' }
  /** The session has ended on this phone during the request, as by a logout. `newTokens` are those that still came, if any. */
  | { outcome: 'sessionEnded'; newTokens?: RefreshAnswer }

/** The renewals whose requests are running, by the refresh token that each one sends. */
const runningRenewals = new Map<string, Promise<Renewal>>()

/**
 * Updates the login that is saved for the next start of the app, if the person wanted that. Behind a biometric check the saved
 * secret is the password instead, which stays valid.
 */
const updateSavedLogin = async ({ token, refreshToken, expiration }: RefreshAnswer) => {
  const { credentialsSaved, useBiometricAuth } = currentStore().getState().appPreferences
  if (credentialsSaved && !useBiometricAuth)
    await writeStoredCredentials({ secret: token, refreshToken, tokenExpiration: String(expiration) })
}

const requestRenewal = async (refreshToken: string): Promise<Renewal> => {
  const { dispatch, getState } = currentStore()
  const hasSessionEnded = () => selectRefreshToken(getState()) !== refreshToken
  dispatch(refreshRequest())
  try {
    const newTokens = await requestTokens(selectWebsiteURL(getState()), refreshToken)
    if (hasSessionEnded()) return { outcome: 'sessionEnded', newTokens }

    recordRenewal(selectAuthToken(getState()) ?? '', newTokens.token)
    dispatch(refreshSuccess(newTokens.token, newTokens.expiration, newTokens.refreshToken))
    updateSavedLogin(newTokens).catch(captureException)
    return { outcome: 'renewed', token: newTokens.token }
  } catch (thrown) {
    reportProgramError(thrown)
    if (hasSessionEnded()) return { outcome: 'sessionEnded' }
    dispatch(refreshFailure(errorText(thrown, 'The session could not be renewed')))
    return { outcome: isRefusal(thrown) ? 'refused' : 'failed' }
  }
}

const startRenewal = (refreshToken: string) => {
  const renewal = requestRenewal(refreshToken).finally(() => runningRenewals.delete(refreshToken))
  runningRenewals.set(refreshToken, renewal)
  return renewal
}

/**
 * Renews the session's tokens. Never rejects. A refresh token may be valid only once, so calls with the same one share a
 * request.
 *
 * That request may take a minute, but each call only waits for ten seconds, because a person may be waiting for it. The request goes
 * on, and the session gets the new tokens whenever they arrive. If the back end refuses them after that time, later calls learn of
 * it at once. Otherwise each of them would give up too early as well, and nobody would be told to log in again.
 */
export const renewTokens = async (refreshToken: string): Promise<Renewal> => {
  const { dispatch, getState } = currentStore()
  if (getState().auth.isRefreshRefused) return { outcome: 'refused' }

  const token = selectAuthToken(getState())
  const renewal = runningRenewals.get(refreshToken) ?? startRenewal(refreshToken)
  /** The session keeps the refusal for the next calls, unless it belongs to somebody who has logged in meanwhile. */
  const keepLateRefusal = ({ outcome }: Renewal) => {
    if (outcome === 'refused' && selectAuthToken(getState()) === token) dispatch(refreshRefusedLate())
  }
  let timer: ReturnType<typeof setTimeout>
  const timeout = new Promise<Renewal>(resolve => {
    timer = setTimeout(() => {
      resolve({ outcome: 'failed' })
      void renewal.then(keepLateRefusal)
    }, FETCH_TIMEOUT_MS)
  })
  return Promise.race([renewal, timeout]).finally(() => clearTimeout(timer))
}

/**
 * For a session that has just ended on this phone: if its tokens were being renewed, waits for the new ones. Returns undefined
 * if not, or if that fails.
 */
export const tokensOfRunningRenewal = async (refreshToken: string | null) => {
  const renewal = await runningRenewals.get(refreshToken ?? '')
  return renewal?.outcome === 'sessionEnded' ? renewal.newTokens : undefined
}

/**
 * Renews the access token before a request, but only if it has expired or `isForced` is set. Returns the new token, or undefined
 * if the request has to use the old one: because that is still valid, the renewal fails, or another one is already running. If the
 * back end refuses the old token, `sendWithToken` waits for the new one and repeats the request.
 */
export const handleTokenExpiration = async (isForced = false): Promise<string | undefined> => {
  const { refreshToken, tokenExpiration, isRefreshRefused } = currentStore().getState().auth
  if (!refreshToken || !tokenExpiration || isRefreshRefused || runningRenewals.has(refreshToken))
    return undefined
  if (!isForced && !isTokenExpired(tokenExpiration)) return undefined
  const renewal = await renewTokens(refreshToken)
  return renewal.outcome === 'renewed' ? renewal.token : undefined
}
