// An access token expires at a time that the back end sends in whole seconds since the epoch.

/**
 * Whether the phone's clock is so fast that even a new token looks expired. Then expiration times say nothing, and only a 401
 * tells that a token has expired.
 */
let isClockFast = false

const hasPassed = (expiration: number) => Math.floor(Date.now() / 1000) >= expiration

/** Call this with the expiration time of each token that has just arrived, before any call of `isTokenExpired`. */
export const detectFastClock = (newExpiration: number) => {
  isClockFast = hasPassed(newExpiration)
}

export const isTokenExpired = (expiration: number) => !isClockFast && hasPassed(expiration)
