// Each renewal of a session replaces its access token. Screens and requests that were started earlier still have an old one.

import { currentStore } from '../store/currentStore'
import { selectAuthToken } from '../store/slices/auth'

/** The access token from the last renewal, and all earlier ones of the same session. */
let lastRenewal = { token: '', replacedTokens: [] as string[] }

/** Call this when a renewal has brought a new access token. */
export const recordRenewal = (oldToken: string, token: string) => {
  const isSameSession = lastRenewal.token === oldToken
  const earlierTokens = isSameSession ? lastRenewal.replacedTokens : []
  lastRenewal = { token, replacedTokens: [...earlierTokens, oldToken] }
}

/**
 * Returns the current access token if it has replaced the given one. Returns undefined if the given one is still current, or
 * if its session has ended, even if somebody else is logged in now.
 */
export const replacementFor = (token: string): string | undefined => {
  const currentToken = selectAuthToken(currentStore().getState())
  if (!currentToken || currentToken !== lastRenewal.token) return undefined
  return lastRenewal.replacedTokens.includes(token) ? currentToken : undefined
}
