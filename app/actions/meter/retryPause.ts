// The pause between two retries of `ZeltoMeterAutoSync`, which sends the records that couldn't be sent after a sync.

const MAX_MINUTES = 30

let minutes = 1

export const retryPauseMinutes = () => minutes

/** To be called after any response of the back end, and when the internet is reachable again. */
export const resetRetryPause = () => {
  minutes = 1
}

/**
 * To be called after a retry without a response. A back end that is too slow to respond may have stored the readings all the
 * same, and would get them again with each retry.
 */
export const doubleRetryPause = () => {
  minutes = Math.min(2 * minutes, MAX_MINUTES)
}
